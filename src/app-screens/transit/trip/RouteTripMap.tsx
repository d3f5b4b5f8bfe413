import { useMemo } from 'react'

import { buildPoint } from '@quillon/geometry/geoJson'
import type { GtfsTrip } from '@quillon/gtfs-client/schemas'

import { getTransitModeIcon } from '@/design-system/realtime/getTransitModeIcon'
import { RouteShapePolyline } from '@/map/layers/route-shapes/RouteShapePolyline'
import { TripVehicles } from '@/map/layers/transit-vehicles/TripVehicles'
import { smallPinOffset } from '@/map/markers/FocusableMarker'
import { Marker } from '@/map/markers/Marker'
import { MarkerTypes } from '@/map/markers/MarkerTypes'
import { SelectionPin, SelectionPinVariant } from '@/map/markers/SelectionPin'

/** A trip's way with its stops, the rider's one among them, and where its vehicle is. */
export function RouteTripMap({ trip, stopId }: { trip: GtfsTrip; stopId: string }) {
  const { polyline, routeMode } = trip
  const own = trip.stops.find(({ id, gtfsId }) => id === stopId || gtfsId === stopId)
  const polylines = useMemo(() => (polyline ? [polyline] : []), [polyline])
  const stops = useMemo(
    () =>
      trip.stops.map(({ gtfsId, latitude, longitude }) => ({
        id: gtfsId,
        stopLat: latitude,
        stopLon: longitude,
      })),
    [trip.stops],
  )
  return (
    <>
      {polyline && (
        <RouteShapePolyline
          routeId={trip.id}
          routeColor={trip.routeColor}
          stops={stops}
          polylines={polylines}
        />
      )}
      {own && (
        <Marker
          key={`${own.id} ${routeMode}`}
          name={MarkerTypes.StopMarker}
          testID={MarkerTypes.StopMarker}
          coordinate={buildPoint(own.longitude, own.latitude)}
          centerOffset={smallPinOffset}
          zIndex={3}
        >
          <SelectionPin variant={SelectionPinVariant.Small} icon={getTransitModeIcon(routeMode)} />
        </Marker>
      )}
      <TripVehicles tripId={trip.gtfsId} mode={routeMode ?? 'BUS'} />
    </>
  )
}
