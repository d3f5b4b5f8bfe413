import type { EstimateService } from '@quillon/api-client/records/estimate'
import { RiderAppAccountListItem } from '@quillon/api-client/vocabulary/riderAppSettings'

import { routeTo } from '@/app-core/routing/navigation'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { useGetAppSettings } from '@/app-core/session/useGetAppSettings'
import { useFocusCallback } from '@/design-system/accessibility/useFocusCallback'

import { useListUserFleetAgreements } from '../queries/useListUserFleetAgreements'
import { FleetAgreementHelper } from '../rules/FleetAgreementHelper'
import { PlanTripStore } from '../stores/PlanTripStore'

/** Asks once in each planning about the outside fleets that could carry the rider. */
export function useFleetAgreementPrompt(services: readonly EstimateService[] = []) {
  const { data: settings } = useGetAppSettings(AuthenticatorHelper.organization?.id)
  const isHidden = settings?.accountListBlacklist?.includes(
    RiderAppAccountListItem.SettingsFleetAgreements,
  )
  const { data: agreements } = useListUserFleetAgreements(
    { userId: AuthenticatorHelper.rider?.id },
    { enabled: !isHidden },
  )

  // Not over another step that the rider has opened meanwhile.
  useFocusCallback(() => {
    if (isHidden || !agreements || PlanTripStore.fleetPromptShown) return
    const fleets = FleetAgreementHelper.getRestrictedFleets(services, agreements)
    if (fleets.size === 0) return
    PlanTripStore.setFleetAgreementData(fleets)
    routeTo('PlanTripFleetAgreement')
  }, [services, agreements, isHidden])
}
