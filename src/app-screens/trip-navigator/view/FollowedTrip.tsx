import { Portal } from '@gorhom/portal'

import { JourneyMap, type JourneyMapProps } from '@/map/layers/journey/JourneyMap'
import { LayerBoundary } from '@/map/layers/LayerBoundary'
import { PortalHosts } from '@/map/layout/portalHosts'

type Props = Pick<
  JourneyMapProps,
  'selectedJourney' | 'isRequestProcessing' | 'onVehicleAnimationEnd'
>

/** A trip on the shared map, with its vehicle and the streets that this will take. */
export const FollowedTrip = (trip: Props) => (
  <Portal hostName={PortalHosts.Map}>
    <LayerBoundary name="trip">
      <JourneyMap {...trip} showDetailedDriverPolyline shouldFetchVehicleLocation />
    </LayerBoundary>
  </Portal>
)
