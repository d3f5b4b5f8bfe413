import type { Position } from './geoJson'

/* Longitudes end at 180 degrees and go on from -180. */

export const wrapLongitude = (longitude: number) =>
  Math.abs(longitude) > 180 ? longitude - 360 * Math.round(longitude / 360) : longitude

/** In degrees. A shorter edge is meant as it stands, such as those of an area of half the earth. */
const shortestJump = 358

/**
 * The rings of a polygon without the jump where they cross the 180th meridian, as on a map that goes
 * on there. An edge of 360 degrees is none: it bounds an area that goes all around the earth.
 */
export function unroll(rings: readonly Position[][]): Position[][] {
  let [west, east] = [-Infinity, Infinity]
  return rings.map((ring, index) => {
    // A hole lies within the outline.
    const start = ring[0]?.[0] ?? 0
    let turn = start < west ? 360 : start > east ? -360 : 0
    const unrolled = ring.map(([longitude, latitude], corner): Position => {
      const step = longitude - (ring[corner - 1]?.[0] ?? start)
      if (Math.abs(step) > shortestJump && Math.abs(step) < 360) turn -= 360 * Math.sign(step)
      return [longitude + turn, latitude]
    })
    if (index === 0) {
      west = unrolled.reduce((least, [longitude]) => Math.min(least, longitude), Infinity)
      east = unrolled.reduce((most, [longitude]) => Math.max(most, longitude), -Infinity)
    }
    return unrolled
  })
}
