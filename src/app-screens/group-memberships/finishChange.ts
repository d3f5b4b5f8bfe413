import { routeBack } from '@/app-core/routing/navigation'
import { ServiceStore } from '@/app-screens/plan-trip/stores/ServiceStore'
import { showConfirmation } from '@/design-system/confirmation/showConfirmation'

/** After a rider has joined or left a group, which may open or close zones. */
export async function finishChange(text: string, leadOn: (lead: () => void) => void) {
  await Promise.all([showConfirmation({ text }), ServiceStore.updateZones()])
  leadOn(routeBack)
}
