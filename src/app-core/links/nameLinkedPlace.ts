import { settleWithin } from '@quillon/time/settleWithin'

import { reverseGeocode } from '../api/places'

/** The rider waits for the name. After this time the place goes without it. */
const longestLookupMilliseconds = 5000

/**
 * What lies where a link leads. What the link itself calls its places may be a lie. Where no address is found,
 * the coordinates are shown instead.
 */
export async function nameLinkedPlace(place: {
  latitude: number
  longitude: number
}): Promise<string> {
  const lookUp = () => reverseGeocode(place)
  const found = await settleWithin(longestLookupMilliseconds, lookUp, undefined)
  return found?.address || `${place.longitude} ${place.latitude}`
}
