import { settleWithin } from '@quillon/time/settleWithin'

import { reverseGeocode } from '../api/places'

/** The rider waits for the names. After this time the places go without them. */
const longestLookupMilliseconds = 5000

type Place = { latitude: number; longitude: number }

/**
 * What lies where a link leads. What the link itself calls its places may be a lie. Where no address is found,
 * the coordinates are shown instead.
 */
export async function nameLinkedPlaces(places: readonly Place[]): Promise<string[]> {
  const found = await settleWithin(
    longestLookupMilliseconds,
    () => Promise.all(places.map(reverseGeocode)),
    [],
  )
  return places.map(
    ({ latitude, longitude }, index) => found[index]?.address || `${longitude} ${latitude}`,
  )
}
