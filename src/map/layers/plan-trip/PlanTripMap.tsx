import { useMemo } from 'react'

import { buildPoint } from '@quillon/geometry/geoJson'

import type { PartialPlanTripParams } from '@/app-core/routing/planTripParams'
import type { TripOptionRecord } from '@/app-screens/plan-trip/rules/TripOptionRecord'

import { MapEstimateMarkers } from './MapEstimateMarkers'
import { MapJourneyMarkers } from './MapJourneyMarkers'
import { MapPickupDropoffMarkers } from './MapPickupDropoffMarkers'
import { MapServiceAreas } from '../../service-areas/MapServiceAreas'
import { LayerBoundary } from '../LayerBoundary'

type Props = {
  params: PartialPlanTripParams
  option?: TripOptionRecord | null
  /** Without them the layer shows where one can ride, and leaves the camera alone. */
  showMarkers?: boolean
}

/** What is being planned: the ends of the trip, or the option that the rider looks at. */
export const PlanTripMap = ({ params, option, showMarkers = true }: Props) => (
  <>
    <LayerBoundary name="service areas">
      <MapServiceAreas />
    </LayerBoundary>
    {showMarkers && (option ? <Option option={option} /> : <Ends params={params} />)}
  </>
)

function Option({ option: { estimate, journeyOption } }: { option: TripOptionRecord }) {
  if (estimate) return <MapEstimateMarkers estimate={estimate} />
  return journeyOption ? (
    <LayerBoundary key={journeyOption.id} name="journey">
      <MapJourneyMarkers journeyOption={journeyOption} />
    </LayerBoundary>
  ) : null
}

function Ends({ params: { pickupLat, pickupLng, dropoffLat, dropoffLng } }: Pick<Props, 'params'>) {
  const ends = useMemo(
    () =>
      pickupLat && pickupLng && dropoffLat && dropoffLng
        ? {
            pickupLocation: buildPoint(pickupLng, pickupLat),
            dropoffLocation: buildPoint(dropoffLng, dropoffLat),
          }
        : undefined,
    [pickupLat, pickupLng, dropoffLat, dropoffLng],
  )
  return ends && <MapPickupDropoffMarkers {...ends} />
}
