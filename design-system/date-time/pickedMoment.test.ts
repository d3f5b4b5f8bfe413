/*
 * Checks that a picked day or time is merged into a value on a zone's clock, and that limits pull
 * a value to the nearer bound.
 */
import { moment } from '@quillon/time/moment'

import { withDay, withinLimits, withTime } from './pickedMoment'

const vancouver = 'America/Vancouver'
const at = (text: string, zone = vancouver) => moment.tz(text, zone)

// In the last case the clocks jump from 02:00 to 03:00, so 02:30 does not exist and moment reads
// it as 03:30.
test.each([
  // Late in Vancouver it is the next day for a rider in Toronto.
  ['a day near midnight', withDay, '2026-03-05 23:30', '2026-03-20 00:00', '2026-03-20 23:30'],
  ['a day of a shorter month', withDay, '2026-01-31 08:00', '2026-02-28 00:00', '2026-02-28 08:00'],
  ['a time', withTime, '2026-03-05 23:30', '2026-03-05 14:00', '2026-03-05 14:00'],
  [
    'a time that the clocks skip',
    withTime,
    '2026-03-08 12:00',
    '2026-03-08 02:30',
    '2026-03-08 03:30',
  ],
])('%s is picked on the clock of the zone', (_case, merge, value, picked, expected) => {
  // The 17 seconds must vanish, as both merges set seconds and milliseconds to zero.
  const result = merge(at(value).add(17, 'seconds'), at(picked).toDate(), vancouver)
  expect(result.toISOString()).toBe(at(expected).toISOString())
  expect(result.isLocal()).toBe(true)
})

test.each([
  ['2026-03-05', undefined, undefined, '2026-03-05'],
  ['2026-03-05', '2026-03-10', undefined, '2026-03-10'],
  ['2026-03-05', undefined, '2026-03-01', '2026-03-01'],
  ['2026-03-05', '2026-03-01', '2026-03-10', '2026-03-05'],
])('%s between %s and %s becomes %s', (value, min, max, expected) => {
  // A bound left undefined leaves that side open.
  const result = withinLimits(at(value), min ? at(min) : undefined, max ? at(max) : undefined)
  expect(result.format('YYYY-MM-DD')).toBe(expected)
})
