import type { FavoriteLocationType } from '@quillon/api-client/vocabulary/favoriteLocation'
import type { Point } from '@quillon/geometry/geoJson'
import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

export const SuggestionType = defineEnum([
  'setLocationOnMap',
  'placesPrediction',
  'currentLocation',
  'location',
  'stop',
  'favorite',
  'place',
  'geocode',
  'recent',
])
export type SuggestionType = EnumValue<typeof SuggestionType>

/** A place that the rider can choose as an end of the trip. */
export type LocationSuggestion = {
  type: SuggestionType
  /** Tells it from the others of its list; a prediction's is the place's id. */
  key: string
  name: string
  /** Shows instead of the name. */
  displayName?: string
  address?: string | null
  description?: string | null
  /** Unknown until a prediction or a text has been looked up. */
  location?: Point | null
  favoriteType?: FavoriteLocationType
  /** For the driver: a favourite brings them, and an end of the trip keeps its own. */
  locationNotes?: string | null
  /** What the trip calls this end. A place that is chosen anew has no such name. */
  endName?: string
}
