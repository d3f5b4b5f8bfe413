import { buffer } from './buffer'
import { buildBoundaryFromCoordinates } from './buildBoundaryFromCoordinates'
import * as containment from './containment'
import * as conversions from './conversions'
import * as equality from './equality'
import { geohash } from './geohash'
import { lineSlice, nearestPointOnLine, nearestPointOnLineRaw } from './lines'
import { logger } from './logger'
import * as measures from './measures'
import * as polygons from './polygons'
import * as shapes from './shapes'
import * as validity from './validity'

/**
 * Every operation on geometries under one name. It weighs 350 KB, so an app takes the few
 * operations that it needs from their own modules, as in `@quillon/geometry/measures`.
 */
export const Geography = {
  logger,
  geohash,
  ...measures,
  ...containment,
  ...validity,
  ...equality,
  ...conversions,
  ...shapes,
  ...polygons,
  buffer,
  buildBoundaryFromCoordinates,
  lineSlice,
  nearestPointOnLine,
  nearestPointOnLineRaw,
}
