import { memo, useMemo } from 'react'

import { getRouteColor } from '@/design-system/realtime/routeColors'

import type { MapLeg } from './journeyRoute'
import { getTransitPolylineCoordinates } from './legLines'
import { BorderedPolyline } from '../../lines/BorderedPolyline'
import { getPolylineStrokeWidth } from '../../lines/getPolylineStrokeWidth'
import { MapMarker } from '../../markers/MapMarker'
import { MarkerTypes } from '../../markers/MarkerTypes'
import { LayerBoundary } from '../LayerBoundary'
import { RouteShapePolyline, RouteShapeType } from '../route-shapes/RouteShapePolyline'
import { useDirectionShape } from '../route-shapes/useDirectionShape'

/** The part of a bus's or train's way that the rider travels. */
export const TransitPolyline = memo(function TransitPolyline({
  transitLeg,
}: {
  transitLeg: MapLeg
}) {
  const coordinates = useMemo(() => getTransitPolylineCoordinates(transitLeg), [transitLeg])
  return (
    <BorderedPolyline
      coordinates={coordinates}
      strokeWidth={getPolylineStrokeWidth()}
      strokeColor={getRouteColor(transitLeg.routeColor)}
    />
  )
})

type Props = { leg: MapLeg; showEntireFixedRoutePolyline: boolean }

/** A leg by bus or train, over the whole way of its vehicle when that is wanted and known. */
export function FixedRouteLeg({ leg, showEntireFixedRoutePolyline }: Props) {
  const { data, isFetching } = useDirectionShape({
    tripGtfsId: leg.tripGtfsId,
    enabled: showEntireFixedRoutePolyline,
  })
  const shape = isFetching ? null : data
  return (
    <>
      {shape && (
        <LayerBoundary name="direction shape">
          <RouteShapePolyline
            routeId={shape.route.routeId}
            routeColor={shape.route.color ?? shape.route.routeColor}
            stops={shape.stops}
            polylines={shape.polylines}
            shapeType={RouteShapeType.DirectionRoute}
            activeLegPolyline={leg.polyline}
          />
        </LayerBoundary>
      )}
      {/* What is drawn last lies on top, so that this line must follow the one of the whole way. */}
      <LayerBoundary key={shape ? 'over shape' : 'alone'} name="transit line">
        <TransitPolyline transitLeg={leg} />
      </LayerBoundary>
      {[leg.pickupLocation, leg.dropoffLocation].map(
        (location, index) =>
          location && (
            <LayerBoundary key={index} name="transit stop">
              <MapMarker
                location={location}
                markerType={MarkerTypes.FixedLegMarker}
                style={{ zIndex: 1 }}
              />
            </LayerBoundary>
          ),
      )}
    </>
  )
}
