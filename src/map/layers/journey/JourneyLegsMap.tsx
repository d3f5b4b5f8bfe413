import { LegMode } from '@quillon/api-client/vocabulary/journey'

import { FixedRouteLeg } from './FixedRouteLeg'
import type { MapJourney, MapLeg, SimpleJourneyRoute } from './journeyRoute'
import { mapWalkingLegToWalkingInfo } from './legLines'
import { OnDemandLeg } from './OnDemandLeg'
import { WalkingPolyline } from '../../lines/WalkingPolyline'
import { MapMarker } from '../../markers/MapMarker'
import { MarkerTypes } from '../../markers/MarkerTypes'
import { LayerBoundary } from '../LayerBoundary'

type Look = {
  /** Streets in place of an arc for the ride that the rider waits for or sits in. */
  showDetailedDriverPolyline?: boolean
  /** The whole way of each bus and train, not only the rider's part. */
  showEntireFixedRoutePolyline?: boolean
}

type Props = Look & {
  simpleJourneyRoute: SimpleJourneyRoute
  selectedJourney?: Pick<MapJourney, 'legs'> | null
  /** No vehicle is found yet, so that only the ends are certain. */
  isRequestProcessing?: boolean
}

function Leg({
  leg,
  showDetailedDriverPolyline = false,
  showEntireFixedRoutePolyline = false,
}: Look & { leg: MapLeg }) {
  if (leg.mode === LegMode.Walk) {
    return (
      <LayerBoundary name="walk">
        <WalkingLeg leg={leg} />
      </LayerBoundary>
    )
  }
  return leg.mode === LegMode.OnDemand ? (
    <OnDemandLeg {...{ leg, showDetailedDriverPolyline }} />
  ) : (
    <FixedRouteLeg {...{ leg, showEntireFixedRoutePolyline }} />
  )
}

// A broken line must fail inside the leg's own boundary.
const WalkingLeg = ({ leg }: { leg: MapLeg }) => (
  <WalkingPolyline walkingInfo={mapWalkingLegToWalkingInfo(leg)} />
)

/** All legs of a trip, booked or not, between the pins of its start and its end. */
export function JourneyLegsMap({
  simpleJourneyRoute: { requestedPickupLocation, requestedDropoffLocation },
  selectedJourney,
  isRequestProcessing = false,
  ...look
}: Props) {
  const pins = [
    [MarkerTypes.StartMarker, requestedPickupLocation],
    [MarkerTypes.EndMarker, requestedDropoffLocation],
  ] as const
  return (
    <>
      {!isRequestProcessing &&
        selectedJourney?.legs.map((leg, index) => (
          <Leg key={[index, leg.routeShortName, leg.initialStartTs].join()} leg={leg} {...look} />
        ))}
      {pins.map(([markerType, location]) => (
        <LayerBoundary key={markerType} name={markerType}>
          <MapMarker location={location} markerType={markerType} style={{ zIndex: 2 }} />
        </LayerBoundary>
      ))}
    </>
  )
}
