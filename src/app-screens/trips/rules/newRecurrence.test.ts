import { getSecondsFromMidnight } from './newRecurrence'

test.each([
  ['17:30', '2026-12-23T22:30:00Z', 17.5],
  ['9:00 on a day whose night was an hour shorter', '2026-03-08T13:00:00Z', 9],
])('the clock of the organisation says %s', (_case, time, hours) => {
  const ts = Date.parse(time) / 1000
  expect(getSecondsFromMidnight(ts, 'America/Toronto')).toBe(hours * 3600)
})
