import { memo, useMemo } from 'react'

import { PolylineUtils } from '@quillon/geometry/PolylineUtils'

import { getRouteColor } from '@/design-system/realtime/routeColors'

import { lineStringToCoords } from '../../camera/conversions'
import { BorderedPolyline } from '../../lines/BorderedPolyline'

type Props = {
  routeId: string
  /** With or without "#", as feeds have it. */
  routeColor?: string | null
  /** Encoded. */
  polylines: readonly string[]
  borderColor?: string
  opacity?: number
}

/** The line of a fixed route in its colour, without its stops: home needs no more for its start. */
export const RouteLines = memo(function RouteLines({
  routeId,
  routeColor,
  polylines,
  borderColor,
  opacity = 1,
}: Props) {
  const lines = useMemo(
    () => polylines.map((polyline) => lineStringToCoords(PolylineUtils.decodePolyline(polyline))),
    [polylines],
  )
  return lines.map((coordinates, index) => (
    <BorderedPolyline
      key={`${routeId}-${index}`}
      coordinates={coordinates}
      strokeWidth={2}
      strokeColor={getRouteColor(routeColor)}
      borderColor={borderColor}
      opacity={opacity}
      borderOpacity={1}
    />
  ))
})
