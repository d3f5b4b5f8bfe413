import { Logger } from '@/app-core/logging/Logger'
import { dismissTo } from '@/app-core/routing/navigation'
import { TripType } from '@/app-core/routing/tripVocabulary'
import { useGetTrip } from '@/app-screens/booked-trips/queries/useGetTrip'
import { getFirstDemandLeg } from '@/app-screens/plan-trip/rules/journeyModes'
import { UnloadedTrip } from '@/app-screens/trip-timeline'
import { useFocusCallback } from '@/design-system/accessibility/useFocusCallback'
import { LargeTitleScrollView } from '@/design-system/scroll-screens/LargeTitleScrollView'
import { st } from '@/locales'

import { CreateRecurringTripForm } from './CreateRecurringTripForm'

type Props = { type: TripType; id: string }

/** Repeats a booked ride every week. */
export function CreateRecurringTripScreen({ type, id }: Props) {
  const trip = useGetTrip(type, id)
  const leg = trip.data && getFirstDemandLeg(trip.data)
  const canRepeat = type === TripType.Request && leg !== undefined
  const isRefused = trip.data !== undefined && !canRepeat
  useFocusCallback(() => {
    if (!isRefused) return
    Logger.error(
      'Unable to open recurring trip screen: Provided trip is not a request or no on-demand legs found',
      { extra: { type, id } },
    )
    dismissTo('MyTripsList')
  }, [isRefused, type, id])

  return (
    <LargeTitleScrollView title={st.screens.recurringRequest.title()} isDismissible showCloseButton>
      {!trip.data && <UnloadedTrip query={trip} />}
      {trip.data && canRepeat && <CreateRecurringTripForm journey={trip.data} onDemandLeg={leg} />}
    </LargeTitleScrollView>
  )
}
