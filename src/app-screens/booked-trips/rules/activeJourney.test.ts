import { isActiveJourney } from './activeJourney'

const nowTs = 1_800_000_000

test.each([
  ['begins in 15 minutes', 900, 5000, true],
  ['begins a second later', 901, 5000, false],
  ['ends now', -5000, 0, true],
  ['has ended', -5000, -1, false],
])('a journey that %s', (_case, start, end, isActive) => {
  const journey = { initialScheduledMinStartTs: nowTs, initialScheduledMaxEndTs: nowTs }
  const times = { scheduledMinStartTs: nowTs + start, scheduledMaxEndTs: nowTs + end }
  expect(isActiveJourney({ ...journey, ...times }, nowTs)).toBe(isActive)
})
