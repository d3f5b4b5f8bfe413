import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

import { routeTo } from '@/app-core/routing/navigation'
import { isBeingAdded } from '@/app-screens/favorites/rules/favoriteLists'
import type { MapPointSelection } from '@/map/layers/home/HomeLayers'

/** What stands at a point of the map that isn't a plain place. */
export const PointOfInterestType = defineEnum(['stop', 'station', 'favorite'])
export type PointOfInterestType = EnumValue<typeof PointOfInterestType>

export function getPointType({ stopId, stationId, favoriteId }: MapPointSelection) {
  if (stopId) return PointOfInterestType.Stop
  if (stationId) return PointOfInterestType.Station
  return favoriteId ? PointOfInterestType.Favorite : undefined
}

/** The platform doesn't know a favourite that is still being added: for now it is a plain place. */
export function asKnown({ favoriteId, ...point }: MapPointSelection): MapPointSelection {
  return favoriteId && !isBeingAdded({ id: favoriteId }) ? { ...point, favoriteId } : point
}

/** Opens the screen about what the rider has selected on the map. */
export function openPoint(
  { coordinates: [latitude, longitude], stopId, stationId, favoriteId }: MapPointSelection,
  { replace = false } = {},
) {
  if (stationId) routeTo('PointOfInterestStation', { params: { id: stationId }, replace })
  else if (stopId) routeTo('PointOfInterestStop', { params: { id: stopId }, replace })
  else if (favoriteId) routeTo('PointOfInterestFavorite', { params: { id: favoriteId }, replace })
  else routeTo('PointOfInterest', { params: { latitude, longitude }, replace })
}
