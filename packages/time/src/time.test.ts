import {
  DAY,
  DateUtils,
  HOUR,
  Time,
  TimeExportHelper,
  TimestampUtils,
  TimezoneHelper,
  TimezoneLookup,
  toMilliseconds,
  toSeconds,
  withExecutionTime,
} from './index'

const toronto = 'America/Toronto'
const ts = (iso: string) => Time.convertIso8601ToTs(iso)

afterEach(() => jest.useRealTimers())

test.each([
  [toMilliseconds(5, 'minutes'), 300000],
  [toMilliseconds(1.5), 1500],
  [toSeconds(90000, 'milliseconds'), 90],
  [toSeconds(1, 'fortnights'), NaN],
  [Time.convertIso8601ToTs('soon'), NaN],
  [Time.toTs(undefined), undefined],
  [Time.toTs(new Date(1999)), 1],
  [Time.convertTsToIso8601(0), '1970-01-01T00:00:00.000Z'],
  [Time.convertIso8601DurationToSeconds('PT1H0.5S'), 3600.5],
  [Time.convertIso8601DurationToSeconds(Time.convertSecondsToIso8601Duration(DAY + 61)), DAY + 61],
])('conversion %#: %s', (result, expected) => {
  expect(result).toBe(expected)
})

test.each([
  [TimestampUtils.secondsSinceMidnightToTimeString(3725), '01:02:05'],
  [TimestampUtils.secondsSinceMidnightToTimeString(90000), '25:00:00'],
  [TimestampUtils.secondsSinceMidnightToHHMM(3725), '01:02'],
  [TimestampUtils.timeStringToSecondsSinceMidnight('08:30'), 30600],
  [TimestampUtils.timeStringToSecondsSinceMidnight('08:30:15'), 30615],
  [TimestampUtils.formatTimeString12Hour('00:05'), '12:05 AM'],
  [TimestampUtils.formatTimeString12Hour('09:45'), '9:45 AM'],
  [TimestampUtils.formatTimeString12Hour('12:30'), '12:30 PM'],
  [TimestampUtils.formatTimeString12Hour('13:10'), '1:10 PM'],
  [TimestampUtils.formatTimeString12Hour('24:10'), '12:10 AM'],
  [TimestampUtils.roundToZerothSecond(125), 120],
  [TimestampUtils.roundToFiftyNinthSecond(125), 179],
])('time of day %#: %s', (result, expected) => {
  expect(result).toBe(expected)
})

test('hours are compared around midnight, in local time', () => {
  const evening = ts('2026-01-10T23:59:00-05:00')
  const night = ts('2026-01-11T01:00:00-05:00')
  expect(TimestampUtils.absoluteHourOfDayDifference(evening, night, toronto)).toBe(2)
})

test('a calendar day later is the same time on the wall, also when the clocks change', () => {
  const morning = ts('2026-03-07T09:00:00-05:00')
  expect(TimezoneHelper.addDaysToTs(morning, 1, toronto) - morning).toBe(23 * HOUR)
  expect(TimezoneHelper.addDaysToTs(morning, -1, toronto) - morning).toBe(-DAY)
  expect(TimezoneHelper.addMonthsToTs(morning, 1, toronto)).toBe(ts('2026-04-07T09:00:00-04:00'))
  expect(TimezoneHelper.addDaysToDate('2026-03-07', 2, toronto)).toBe(
    ts('2026-03-09T00:00:00-04:00'),
  )
})

test.each([
  ['2026-03-08', 3 * HOUR, '2026-03-08T03:00:00-04:00'],
  ['2026-03-08', 90000, '2026-03-09T01:00:00-04:00'],
  ['2026-11-01', 8 * HOUR + 65, '2026-11-01T08:01:05-05:00'],
])('%s, %i s after midnight is %s', (date, seconds, expected) => {
  expect(TimezoneHelper.buildTimestamp(date, seconds, toronto)).toBe(ts(expected))
})

test('an instant is read in its zone', () => {
  const instant = ts('2026-01-01T03:30:00Z')
  expect(TimezoneHelper.parseDate(instant, toronto)).toBe('2025-12-31')
  expect(TimezoneHelper.getHour(instant, toronto)).toBe(22)
  expect(TimezoneHelper.getDayOfWeek(instant, toronto)).toBe(3)
  expect(TimezoneHelper.getMonth(instant, toronto)).toBe(11)
  expect(TimezoneHelper.getYear(instant, toronto)).toBe(2025)
  expect(TimezoneHelper.startOf(instant, 'month', toronto)).toBe(ts('2025-12-01T00:00:00-05:00'))
})

test.each([
  ['2026-06-07T09:59:00Z', undefined],
  ['2026-06-07T10:00:00Z', '2026-06-08'],
  ['2026-06-08T09:59:00Z', '2026-06-08'],
  ['2026-06-08T11:00:00Z', undefined],
  ['2026-06-09T11:59:00Z', '2026-06-08'],
  ['2026-06-09T12:00:00Z', undefined],
])('at %s it is Monday %s somewhere', (now, monday) => {
  jest.useFakeTimers({ now: new Date(now) })
  expect(TimezoneHelper.findMondaySomewhereOnEarth()).toBe(monday)
})

test('dates are counted by the calendar', () => {
  expect(DateUtils.enumerateDates('2024-02-28', '2024-03-01')).toEqual([
    '2024-02-28',
    '2024-02-29',
    '2024-03-01',
  ])
  expect(DateUtils.enumerateDates('31.12.2025', '01.01.2026', 'DD.MM.YYYY')).toEqual([
    '31.12.2025',
    '01.01.2026',
  ])
  expect(DateUtils.enumerateDates('2024-03-02', '2024-03-01')).toEqual([])
  expect(DateUtils.enumerateDates('2024-03-01', 'never')).toEqual([])
  expect(DateUtils.getDayOfWeek('2026-06-07', toronto)).toBe(0)

  jest.useFakeTimers({ now: new Date('2026-01-01T03:30:00Z') })
  expect(DateUtils.getNextNDaysInTimezone(2, toronto)).toEqual(['2025-12-31', '2026-01-01'])
  expect(DateUtils.getNextNDaysInTimezone(-1, toronto)).toEqual([])
})

test('exported times are written for their place and read back', () => {
  const instant = ts('2026-01-01T03:30:15Z')
  const helper = new TimeExportHelper(toronto, 'en')
  expect(helper.tsToTime(instant)).toBe('December 31, 2025 10:30 PM')
  expect(helper.dateToTimeWithSeconds(new Date(instant * 1000 + 999))).toBe(
    'December 31, 2025 10:30:15 PM',
  )
  expect(new TimeExportHelper(toronto, 'en', 'HH:mm').tsToTimeWithSeconds(instant)).toBe('22:30')
  expect(helper.parseLocalIsoStringToDate('2025-12-31T22:30:15')).toEqual(new Date(instant * 1000))
  expect(helper.parseLocalIsoStringToDate('')).toBeUndefined()
  expect(helper.parseLocalIsoStringToDate('tonight')).toBeUndefined()
})

test('a place has a time zone, and a wrong place says so', () => {
  const corner = [-79.4, 43.7]
  const area = { type: 'Polygon' as const, coordinates: [[corner, [13.4, 52.5], [0, 0], corner]] }
  expect(TimezoneLookup.getTimeZoneForArea(area)).toBe(toronto)
  expect(() => TimezoneLookup.getTimezone({ type: 'Point', coordinates: [200, 10] })).toThrow(
    'The provided coordinates (longitude 200, latitude 10) are invalid',
  )
})

test('a run is measured by the clock', async () => {
  jest.useFakeTimers()
  const run = withExecutionTime(() => {
    jest.advanceTimersByTime(250)
    return 'done'
  })
  expect(await run).toEqual({ result: 'done', executionTimeMs: 250 })
})
