import { Portal } from '@gorhom/portal'
import { observer } from 'mobx-react-lite'

import { dismissTo } from '@/app-core/routing/navigation'
import type { BookedTripType } from '@/app-core/routing/tripVocabulary'
import { UnloadedTrip } from '@/app-screens/trip-timeline'
import { useFocusCallback } from '@/design-system/accessibility/useFocusCallback'
import { PortalHosts } from '@/map/layout/portalHosts'

import { LiveTrip } from './LiveTrip'
import { useTrip, useTripQuery } from './queries/useTrip'
import { useWayToValidation } from './validation/useWayToValidation'
import { JourneyNavigatorShimmer } from './view/JourneyNavigatorShimmer'
import { TripNavigatorHeaderActions } from './view/TripNavigatorHeaderActions'
import { TripSheet, useTripSheet } from './view/TripSheet'

type Props = { type: BookedTripType; id: string }

/** Leads the rider through a booked trip, leg by leg. */
export const TripNavigatorScreen = observer(function TripNavigatorScreen({ type, id }: Props) {
  const { journey, isOutdated } = useTrip(type, id)
  const legs = journey?.legs
  const isUnconfirmed = useWayToValidation(type, id)
  const hasNoLegs = legs?.length === 0
  useFocusCallback(() => {
    if (hasNoLegs) dismissTo('Home')
  }, [hasNoLegs])

  return (
    <>
      <Portal hostName={PortalHosts.MapHeader}>
        <TripNavigatorHeaderActions legs={legs} />
      </Portal>
      {journey && legs?.length && !isUnconfirmed ? (
        // A trip that gets other legs is opened anew, on the one that counts by then.
        <LiveTrip key={legs.length} {...{ type, id, journey, isOutdated }} />
      ) : (
        <EmptySheet type={type} id={id} />
      )}
    </>
  )
})

function EmptySheet({ type, id }: Props) {
  const query = useTripQuery(type, id)
  useTripSheet(null)
  return (
    <TripSheet isPadded>
      <UnloadedTrip query={query} placeholder={<JourneyNavigatorShimmer />} />
    </TripSheet>
  )
}
