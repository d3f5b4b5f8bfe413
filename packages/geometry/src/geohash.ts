import { encode } from 'ngeohash'

import type { Point } from './geoJson'

const CHARACTERS = 9

/** Names the cell of about 5 by 5 metres in which the point lies. */
export function geohash({ coordinates: [longitude, latitude] }: Point): string {
  return encode(latitude, longitude, CHARACTERS)
}
