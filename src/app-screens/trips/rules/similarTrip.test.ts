import { getNewPickupTime } from './similarTrip'

const at = (hour: number, minute = 0) => new Date(2026, 5, 10, hour, minute).getTime() / 1000
const yesterday = 24 * 3600
const trip = { scheduledStartTs: at(8, 15) - yesterday, scheduledEndTs: at(10) }

test.each([
  ['again, before its time of day', false, at(7), at(8, 15)],
  ['again, after it', false, at(9, 30), at(9, 30)],
  ['back, before the arrival', true, at(9), at(11)],
  ['back, long after it', true, at(11, 30), at(11, 30)],
])('%s', (_case, isReturn, nowTs, pickupTs) => {
  expect(getNewPickupTime(trip, isReturn, nowTs)).toBe(pickupTs)
})
