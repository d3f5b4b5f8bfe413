import type { TimelineJourney } from './TimelineJourney'
import { isCancellable } from './tripChanges'

const nowTs = 1_800_000_000

beforeAll(() => jest.useFakeTimers({ now: nowTs * 1000 }))
afterAll(() => jest.useRealTimers())

const walk = { mode: 'walk' }
const ride = (status: string) => ({ mode: 'onDemand', status })
const busIn = (minutes: number) => ({ mode: 'bus', startTs: nowTs + minutes * 60 })

test.each([
  ['a late ride', [ride('accepted')], true],
  ['a ride with the rider on board', [ride('inProgress')], false],
  ['a journey whose bus is yet to come', [ride('completed'), busIn(5)], true],
  ['a journey on whose bus the rider sits', [ride('completed'), busIn(-5)], false],
  ['a bus that has left', [busIn(-20), walk], false],
])('%s, can it be cancelled?', (_case, legs, answer) => {
  const trip = { legs, cancelledTs: null } as unknown as TimelineJourney
  expect(isCancellable(trip)).toBe(answer)
  expect(isCancellable({ ...trip, cancelledTs: nowTs })).toBe(false)
})
