import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

import { routeTo } from '@/app-core/routing/navigation'
import { isBeingAdded } from '@/app-screens/favorites/rules/favoriteLists'
import type { MapPointSelection } from '@/map/layers/home/HomeLayers'

/** What stands at a point of the map that isn't a plain place. */
export const PointOfInterestType = defineEnum(['stop', 'station', 'favorite'])
export type PointOfInterestType = EnumValue<typeof PointOfInterestType>

export type PointObject = { type: PointOfInterestType; objectId: string }

/** Nothing at a plain place. A favourite counts as one until the platform has confirmed it. */
export function getObjectAt(point: MapPointSelection): PointObject | undefined {
  const { stopId, stationId, favoriteId } = point
  if (stopId) return { type: PointOfInterestType.Stop, objectId: stopId }
  if (stationId) return { type: PointOfInterestType.Station, objectId: stationId }
  if (!favoriteId || isBeingAdded({ id: favoriteId })) return undefined
  return { type: PointOfInterestType.Favorite, objectId: favoriteId }
}

const routes = {
  [PointOfInterestType.Stop]: 'PointOfInterestStop',
  [PointOfInterestType.Station]: 'PointOfInterestStation',
  [PointOfInterestType.Favorite]: 'PointOfInterestFavorite',
} as const

/** Opens the screen about what the rider has selected on the map. */
export function openPoint(point: MapPointSelection, { replace = false } = {}) {
  const object = getObjectAt(point)
  const [latitude, longitude] = point.coordinates
  if (object) routeTo(routes[object.type], { params: { id: object.objectId }, replace })
  else routeTo('PointOfInterest', { params: { latitude, longitude }, replace })
}
