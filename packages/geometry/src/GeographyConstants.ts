import { buildPolygon } from './buildPolygon'

export const GeographyConstants = {
  /** The usable globe, one degree short of the antimeridian and of each pole. */
  GLOBAL_POLYGON: buildPolygon([
    [
      [-179, 89],
      [179, 89],
      [179, -89],
      [-179, -89],
      [-179, 89],
    ],
  ]),
}
