import { queryOptions } from '@tanstack/react-query'

import { buildPoint, type Point } from '@quillon/geometry/geoJson'
import { settleWithin } from '@quillon/time/settleWithin'
import { TimeUnits, toMilliseconds } from '@quillon/time/units'

import { isExact } from '@/app-core/location/isExact'
import { LocationStore } from '@/app-core/location/LocationStore'
import { queryClient } from '@/app-core/queries/queryClient'

import {
  FavoritesSuggestionBuilder,
  FixedSuggestionBuilder,
  PlacesSuggestionBuilder,
  RecentAddressSuggestionBuilder,
  type SuggestionContext,
} from './suggestionBuilders'
import type { LocationSuggestion } from '../rules/LocationSuggestion'

/** Without a reference point, places near the rider come first. */
type SuggestionSearch = Omit<SuggestionContext, 'userLocation'> & {
  /** The key of the trip's other end, which isn't offered again. */
  otherEndKey?: string
}

const seconds = (count: number) => toMilliseconds(count, TimeUnits.Seconds)

const builders = [
  FixedSuggestionBuilder,
  FavoritesSuggestionBuilder,
  RecentAddressSuggestionBuilder,
  PlacesSuggestionBuilder,
]

/** A position that takes long to find isn't looked for with every letter. */
const userPositionQuery = queryOptions({
  queryKey: ['userPosition'],
  queryFn: () =>
    settleWithin(seconds(2), () => LocationStore.getCurrentLocationWithPermission(), null),
  staleTime: seconds(15),
  networkMode: 'always',
})

/** Finds places for one end of a trip, in the order in which a rider is likely to want them. */
export const LocationSuggester = {
  /** `mustBeExact` asks for a place to be picked up at. */
  async getUserLocation({ mustBeExact = false } = {}): Promise<Point | null> {
    const position =
      LocationStore.presentLocation ?? (await queryClient.fetchQuery(userPositionQuery))
    if (!position || (mustBeExact && !isExact(position))) return null
    return buildPoint(position.coords.longitude, position.coords.latitude)
  },

  /** Fails when the platform's search for places does. */
  async getSuggestions({ otherEndKey, ...search }: SuggestionSearch) {
    const roughly = await LocationSuggester.getUserLocation()
    const userLocation = await LocationSuggester.getUserLocation({ mustBeExact: true })
    const context = { ...search, referencePoint: search.referencePoint ?? roughly, userLocation }
    const suggestions = await Promise.all(builders.map((builder) => builder.build(context)))
    return withoutRepeated(suggestions.flat(), otherEndKey)
  },
}

/** The first of each key, and none that is the trip's other end already. */
function withoutRepeated(suggestions: LocationSuggestion[], otherEndKey: string | undefined) {
  const taken = new Set([otherEndKey])
  return suggestions.filter(({ key }) => !taken.has(key) && taken.add(key))
}
