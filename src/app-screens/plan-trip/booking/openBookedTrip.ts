import { dismissTo, routeTo } from '@/app-core/routing/navigation'
import type { BookedTripType } from '@/app-core/routing/tripVocabulary'
import { showConfirmation } from '@/design-system/confirmation/showConfirmation'
import { st } from '@/locales'

type Booked = {
  type: BookedTripType
  id: string
  /** It is under way or about to begin. */
  isActive: boolean
}

export const tellThatItIsBooked = () =>
  void showConfirmation({ text: st.screens.returnTrip.title() })

/** Where a rider goes on whose trip is certain: to the live trip, or to the one that is booked for later. */
export function openBookedTrip({ type, id, isActive }: Booked) {
  dismissTo('Home')
  if (isActive) return routeTo('TripNavigator', { params: { type, id } })
  tellThatItIsBooked()
  routeTo('MyTrip', { params: { type, id } })
}
