/*
 * Checks which line is chosen at each stage of a ride. The points have latitudes from 1 to 4, one
 * for each of the four lines, so an expected result tells which lines it was taken from.
 */
import { getActivePolylineSegment } from './getActivePolylineSegment'

const at = (latitude: number) => ({ latitude, longitude: 0 })
const walk = (latitude: number, walkingDuration = 60) => ({
  startLocation: { type: 'Point' as const, coordinates: [0, 0] as [number, number] },
  endLocation: { type: 'Point' as const, coordinates: [0, 0] as [number, number] },
  walkingDuration,
  walkingPolyline: [at(latitude)],
  hasRadius: false,
})
const [toPickup, toDropoff] = [[at(1)], [at(2)]]

// The drop-off cases leave out the fifth argument and so rely on its default of false. The last
// one has a line but a duration of 0.
test.each([
  ['route and walk to the pickup', [toPickup, toDropoff, walk(3), walk(4), true], [at(1), at(3)]],
  ['route to the pickup', [toPickup, null, null, null, true], [at(1)]],
  ['walk to the pickup', [[], toDropoff, walk(3), null, true], [at(3)]],
  ['route to the drop-off', [toPickup, toDropoff, walk(3), walk(4)], [at(2)]],
  ['walk to the destination', [null, [], walk(3), walk(4)], [at(4)]],
  ['nothing, as nobody walks', [null, null, walk(3), walk(4, 0)], undefined],
] as [string, Parameters<typeof getActivePolylineSegment>, object | undefined][])(
  'ahead lies: %s',
  (_, given, segment) => expect(getActivePolylineSegment(...given)).toEqual(segment),
)
