import { memo } from 'react'

import type { ShapeStop } from '@quillon/gtfs-client/records'
import type { EnumValue } from '@quillon/schema/defineEnum'

import { ThemeColors } from '@/design-system/theme/ThemeColors'

import { RouteLines } from './RouteLines'
import { ShapeStops, type StopLook } from './ShapeStops'
import { MarkerTypes } from '../../markers/MarkerTypes'

/** All of a route, or its way in the direction that the rider travels. */
export const RouteShapeType = { FullRoute: 'fullRoute', DirectionRoute: 'directionRoute' } as const
export type RouteShapeType = EnumValue<typeof RouteShapeType>

type Props = {
  routeId: string
  /** With or without "#", as feeds have it. */
  routeColor?: string | null
  /** Encoded. */
  polylines: readonly string[]
  stops?: readonly ShapeStop[]
  shapeType?: RouteShapeType
  /** The part that the rider travels, encoded: its stops stand out. */
  activeLegPolyline?: string | null
  activeLegMarkerOptions?: StopLook
}

type Style = { borderColor?: string; opacity: number; stopMarker: MarkerTypes }

const styles: Readonly<Record<RouteShapeType, Style>> = {
  fullRoute: { opacity: 1, stopMarker: MarkerTypes.FixedLegMarker },
  directionRoute: {
    borderColor: ThemeColors.contentInvertedPrimary,
    opacity: 0.4,
    stopMarker: MarkerTypes.TransparentMarker,
  },
}
const activeLook: StopLook = { opacity: 1, markerType: MarkerTypes.FixedLegMarker }

/** The line of a fixed route in its colour, with its stops. */
export const RouteShapePolyline = memo(function RouteShapePolyline({
  routeId,
  routeColor,
  polylines,
  stops,
  shapeType = RouteShapeType.FullRoute,
  activeLegPolyline,
  activeLegMarkerOptions = activeLook,
}: Props) {
  const { borderColor, opacity, stopMarker } = styles[shapeType]
  return (
    <>
      <RouteLines
        routeId={routeId}
        routeColor={routeColor}
        polylines={polylines}
        borderColor={borderColor}
        opacity={opacity}
      />
      {stops && stops.length > 0 && (
        <ShapeStops
          routeId={routeId}
          stops={stops}
          polylines={polylines}
          look={{ opacity, markerType: stopMarker }}
          activeLegPolyline={activeLegPolyline}
          activeLook={activeLegMarkerOptions}
        />
      )}
    </>
  )
})
