import { useMemo } from 'react'

import { buildPoint } from '@quillon/geometry/geoJson'
import { PolylineUtils } from '@quillon/geometry/PolylineUtils'
import type { ShapeStop } from '@quillon/gtfs-client/records'

import { findNearest } from './snapStops'
import { useSnappedStops } from './useSnappedStops'
import { MapMarker } from '../../markers/MapMarker'
import type { MarkerTypes } from '../../markers/MarkerTypes'

export type StopLook = { opacity: number; markerType: MarkerTypes }

type Props = {
  routeId: string
  stops: readonly ShapeStop[]
  polylines: readonly string[]
  look: StopLook
  /** The part that the rider travels, encoded, and how its stops look. */
  activeLegPolyline?: string | null
  activeLook: StopLook
}

/** Metres that a stop may be off the rider's part of the way to count as one of its stops. */
const reach = 10

const toPoint = ({ stopLon, stopLat }: ShapeStop) => buildPoint(stopLon, stopLat)

/** The stops of a route's shape, on its line. */
export function ShapeStops({
  routeId,
  stops,
  polylines,
  look,
  activeLegPolyline,
  activeLook,
}: Props) {
  const { data: snapped } = useSnappedStops({ stops, polylines })
  const active = useMemo(() => {
    if (!activeLegPolyline) return []
    const leg = PolylineUtils.decodePolyline(activeLegPolyline)
    return snapped?.filter(
      (stop) => (findNearest(leg, toPoint(stop))?.distance ?? Infinity) <= reach,
    )
  }, [activeLegPolyline, snapped])

  return snapped?.map((stop, position) => {
    const { markerType, opacity } = active?.includes(stop) ? activeLook : look
    return (
      <MapMarker
        // A round trip serves a stop twice.
        key={`${routeId}-${stop.id}-${position}`}
        location={toPoint(stop)}
        markerType={markerType}
        markerSize={8}
        markerStyle={{ opacity }}
      />
    )
  })
}
