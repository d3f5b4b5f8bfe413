import type { Point } from './geoJson'

const SIMILAR_DEGREES = 5

/** A compass direction: 0 is north, 90 east, 180 south, -90 west. */
export class Bearing {
  /** Above -180 and up to 180. */
  readonly angleDegrees: number

  constructor(angle: number) {
    this.angleDegrees = Bearing.normalize(angle)
  }

  static fromAngleDegrees(angle: number): Bearing {
    return new Bearing(angle)
  }

  /** As seen on a flat map of degrees, not on the globe. */
  static fromPoints(a: Point, b: Point): Bearing {
    const [fromLongitude, fromLatitude] = a.coordinates
    const [toLongitude, toLatitude] = b.coordinates
    const radians = Math.atan2(toLatitude - fromLatitude, toLongitude - fromLongitude)
    return new Bearing(90 - (radians * 180) / Math.PI)
  }

  /** How far to turn to get from one direction to the other, clockwise when positive. */
  static getRelativeBearing(from: Bearing, to: Bearing): Bearing {
    return new Bearing(to.angleDegrees - from.angleDegrees)
  }

  static areSimilar(a: number, b: number, tolerance = SIMILAR_DEGREES): boolean {
    const turn = Bearing.getRelativeBearing(new Bearing(a), new Bearing(b))
    return Math.abs(turn.angleDegrees) <= tolerance
  }

  static normalize(angle: number): number {
    const rest = angle % 360
    if (rest > 180) return rest - 360
    if (rest <= -180) return rest + 360
    return rest
  }
}
