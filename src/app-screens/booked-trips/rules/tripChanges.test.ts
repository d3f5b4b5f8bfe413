import type { TimelineJourney } from './TimelineJourney'
import { isCancellable } from './tripChanges'

const nowTs = 1_800_000_000

beforeAll(() => jest.useFakeTimers({ now: nowTs * 1000 }))
afterAll(() => jest.useRealTimers())

const walk = { mode: 'walk' }
const ride = (status: string) => ({ mode: 'onDemand', status })
const bus = { mode: 'bus' }

test.each([
  ['a late ride', -5, [ride('accepted')], true],
  ['a ride whose vehicle broke down', 20, [ride('serviceDisruption')], true],
  ['a ride with the rider on board', 20, [ride('inProgress')], false],
  ['a ride that is over before its time', 5, [ride('completed')], false],
  ['a bus after a ride', 20, [ride('completed'), bus], true],
  ['a ride after a bus, with the rider at the door', 20, [bus, ride('completed'), walk], false],
  ['a bus whose last ride found no vehicle', 20, [bus, ride('noDriversAvailable')], true],
  ['a ride after a bus', 20, [ride('completed'), bus, ride('accepted')], true],
  ['a walk', 20, [walk], true],
  ['a walk that is done', -1, [walk], false],
  ['a bus that has arrived', -1, [ride('completed'), bus, walk], false],
])('%s, can it be cancelled?', (_case, minutesLeft, legs, answer) => {
  const scheduledMaxEndTs = nowTs + minutesLeft * 60
  const trip = { legs, scheduledMaxEndTs, cancelledTs: null } as unknown as TimelineJourney
  expect(isCancellable(trip)).toBe(answer)
  expect(isCancellable({ ...trip, cancelledTs: nowTs })).toBe(false)
})
