import type { Point } from '@quillon/geometry/geoJson'
import { settleWithin } from '@quillon/time/settleWithin'
import { TimeUnits, toMilliseconds } from '@quillon/time/units'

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

/** Finds places for one end of a trip, in the order in which a rider is likely to want them. */
export const LocationSuggester = {
  /** A position that takes long to find isn't looked for with every letter. */
  getUserLocation: (demands?: { mustBeExact: boolean }): Promise<Point | null> =>
    queryClient.fetchQuery({
      queryKey: ['userLocation', demands],
      queryFn: () =>
        settleWithin(
          seconds(2),
          () => LocationStore.getCurrentLocationPointWithPermission(demands),
          null,
        ),
      staleTime: seconds(15),
      networkMode: 'always',
    }),

  /** Fails when the platform's search for places does. */
  async getSuggestions({ otherEndKey, ...search }: SuggestionSearch) {
    const [roughly, userLocation] = await Promise.all([
      LocationSuggester.getUserLocation(),
      LocationSuggester.getUserLocation({ mustBeExact: true }),
    ])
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
