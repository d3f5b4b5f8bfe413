import type { FavoriteLocation } from '@quillon/api-client/records/favoriteLocation'

import type { SearchLocationType } from '@/app-core/routing/tripVocabulary'
import { routeToStartPlanTrip } from '@/app-screens/plan-trip/stores/routeToStartPlanTrip'
import { writeEnd } from '@/app-screens/search/rules/tripEnds'

import { toCoordinateText } from '../rules/coordinateText'

/** What a trip remembers of one of its ends; without an address it would count as missing. */
export type EndPlace = {
  name?: string
  address: string
  latitude: number
  longitude: number
  notes?: string
}

export function readFavorite({
  name,
  address,
  location,
  locationNotes,
}: FavoriteLocation): EndPlace {
  const [longitude, latitude] = location.coordinates
  return {
    name: name || undefined,
    address: address || toCoordinateText(latitude, longitude),
    latitude,
    longitude,
    notes: locationNotes || undefined,
  }
}

/** Starts to plan a trip from or to a place. */
export const planTripWith = (end: SearchLocationType, place: EndPlace) =>
  routeToStartPlanTrip(writeEnd(end, place))
