import type { Point } from '@quillon/geometry/geoJson'
import { bearing, distance } from '@quillon/geometry/measures'

import type { MapCoordinate, MapRegion } from '@/device/map-view/types'

import { coordinatesToLineString } from './conversions'
import { LabelPosition } from './mapConstants'

/** In fractions of a label's size, or in points beside a marker. */
type Offset = { x: number; y: number }

/** Draws a label towards the middle of the map. */
export function calculateLabelPosition(
  { coordinates: [longitude, latitude] }: Point,
  region: MapRegion,
  _width?: number,
  _height?: number,
): { position: LabelPosition; offset: Offset } {
  const east = longitude - region.longitude
  const north = latitude - region.latitude
  if (east > 0 && north > 0) {
    return { position: LabelPosition.BottomLeft, offset: { x: 1.05, y: 0.05 } }
  }
  if (east < 0 && north > 0) {
    return { position: LabelPosition.BottomRight, offset: { x: -0.05, y: -0.05 } }
  }
  if (east > 0 && north < 0) {
    return { position: LabelPosition.TopLeft, offset: { x: 1.05, y: 1.05 } }
  }
  return { position: LabelPosition.TopRight, offset: { x: -0.05, y: 1.05 } }
}

const mainDirections = ['N', 'E', 'S', 'W'] as const
const exactDirections = [
  ...['N', 'NNE', 'NE', 'ENE', 'E', 'ESE', 'SE', 'SSE'],
  ...['S', 'SSW', 'SW', 'WSW', 'W', 'WNW', 'NW', 'NNW'],
]

const toPoint = (coordinate: MapCoordinate): Point => ({
  type: 'Point',
  coordinates: coordinatesToLineString([coordinate]).coordinates[0]!,
})

/** Sorts `others` from the nearest to the farthest and tells where the nearest lies. */
export function compassDirectionToClosestLocation(origin: MapCoordinate, others: MapCoordinate[]) {
  const from = toPoint(origin)
  const away = (other: MapCoordinate) => distance(from, toPoint(other), { round: false })
  others.sort((a, b) => away(a) - away(b))
  const closest = others[0]
  const angle = ((closest && bearing(from, toPoint(closest))) ?? 0) + 360
  return {
    rough: mainDirections[Math.round(angle / 90) % 4]!,
    exact: exactDirections[Math.round(angle / 22.5) % 16]!,
    bearing: angle % 360,
  }
}

type Quadrant = 'north' | 'east' | 'south' | 'west'

/** Where a marker's nearest neighbour lies. One without neighbours counts as having it in the north. */
function quadrantOfNearest(markers: readonly MapCoordinate[], marker: Point): Quadrant {
  const [longitude, latitude] = marker.coordinates
  const others = markers.filter(
    (other) => other.latitude !== latitude || other.longitude !== longitude,
  )
  if (others.length === 0) return 'north'
  const { bearing: angle } = compassDirectionToClosestLocation({ latitude, longitude }, others)
  return (['east', 'south', 'west', 'north'] as const)[Math.floor(angle / 90)]!
}

/** Keeps a marker's label off its nearest neighbour, where labels are placed by an anchor. */
export function getAnchorForMarker(
  markers: readonly MapCoordinate[],
  marker: Point,
  labelWidth: number,
): Offset {
  const gap = 6.4 / labelWidth
  return {
    east: { x: 1 + gap, y: -0.3 },
    south: { x: 1 + gap, y: 1.3 },
    west: { x: -gap, y: 1.3 },
    north: { x: -gap, y: -0.3 },
  }[quadrantOfNearest(markers, marker)]
}

/** The same where they are placed by an offset. */
export function getCenterOffsetForMarker(
  markers: readonly MapCoordinate[],
  marker: Point,
  x: number,
): Offset {
  return {
    east: { x: -x, y: 35 },
    south: { x: -x, y: -35 },
    west: { x, y: -35 },
    north: { x, y: 35 },
  }[quadrantOfNearest(markers, marker)]
}
