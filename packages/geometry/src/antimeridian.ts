import type { Position } from './geoJson'

/* Longitudes end at 180 degrees and go on from -180. */

export const wrapLongitude = (longitude: number) =>
  Math.abs(longitude) > 180 ? longitude - 360 * Math.round(longitude / 360) : longitude

/**
 * The rings of a polygon without the jump where they cross the 180th meridian, as on a map that goes
 * on there. An edge of 360 degrees is none: it bounds an area that goes all around the earth.
 */
export function unroll(rings: readonly Position[][]): Position[][] {
  const start = rings[0]?.[0]?.[0] ?? 0
  return rings.map((ring) => {
    let turn = 0
    return ring.map(([longitude, latitude], index): Position => {
      const step = longitude - (ring[index - 1]?.[0] ?? start)
      if (Math.abs(step) > 180 && Math.abs(step) < 360) turn -= 360 * Math.sign(step)
      return [longitude + turn, latitude]
    })
  })
}
