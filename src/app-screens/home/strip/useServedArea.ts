import { useMemo } from 'react'

import { PolylineUtils } from '@quillon/geometry/PolylineUtils'

import { useObserverSelector } from '@/app-core/observing/useObserverSelector'
import { ServiceStore } from '@/app-screens/plan-trip/stores/ServiceStore'
import type { MapCoordinate } from '@/device/map-view/types'
import { geoJsonPolygonToCoordList, lineStringToCoords } from '@/map/camera/conversions'
import { useRouteShapeList } from '@/map/layers/route-shapes/useRouteShapeList'
import { getMergedBounds } from '@/map/service-areas/getMergedBounds'

/** What the map has to show for the rider to see wherever the organisation's vehicles go. */
export function useServedArea(): readonly MapCoordinate[] {
  const zonesMap = useObserverSelector(() => ServiceStore.zonesMap)
  const { data: routeShapes } = useRouteShapeList()

  return useMemo(() => {
    const zonePoints = [...zonesMap.values()].flatMap(
      ({ area }) => (area && geoJsonPolygonToCoordList(area)) ?? [],
    )
    if (!routeShapes?.length) return zonePoints
    const shapePoints = routeShapes.flatMap(({ polylines }) =>
      polylines.flatMap((line) => lineStringToCoords(PolylineUtils.decodePolyline(line))),
    )
    return getMergedBounds(zonePoints, shapePoints)
  }, [zonesMap, routeShapes])
}
