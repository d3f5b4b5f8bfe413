/**
 * A compass reading after the device has turned. The sensor counts turns to the left, seen from above,
 * in degrees.
 */
export function turnHeading(compass: number, turnedLeft: number): number {
  'worklet'
  const heading = compass - turnedLeft
  if (heading < 0) return Math.round(heading + 360)
  return Math.round(heading >= 360 ? heading - 360 : heading)
}
