import { runInAction } from 'mobx'

import type { Organization } from '@quillon/api-client/records/organization'
import { DateUtils } from '@quillon/time/DateUtils'
import { moment } from '@quillon/time/moment'
import { TimezoneHelper } from '@quillon/time/TimezoneHelper'

import { getDeviceClock } from '@/device/clock'
import { getDeviceLanguageCode } from '@/device/locale'
import { LanguageHelper } from '@/locales/LanguageHelper'

import {
  formatDateForPlatform,
  getFullDateWithTime,
  parseDateForPicker,
  parseDateTimeString,
} from './dateFields'
import { getMonthDate, timeToString, timeToStringWithFlexibility } from './dayAndTime'
import { getMinutesUntilDeparture, secondsToMinutes } from './durations'
import {
  formatDateAccordingToOrg,
  formatTimeAccordingToOrg,
  formatTimeRangeAccordingToOrg,
  formatTimeSpanAccordingToOrg,
} from './organizationTime'
import {
  getDateFormatted,
  getMonthDateFromString,
  getShortDay,
  timeRangeToString,
} from './relativeDay'
import { timeFromTs } from './timeOfDay'
import { AuthenticatorHelper } from '../session/AuthenticatorHelper'

jest.mock('@/device/clock')
jest.mock('@/device/locale')

const toronto = 'America/Toronto'
const inToronto = (text: string) => moment.tz(text, toronto).unix()

function travel({
  organization = toronto,
  device = toronto as string | null,
  language = 'en',
  uses24hourClock = false,
} = {}) {
  const record = organization ? ({ timezone: organization } as Organization) : null
  runInAction(() => (AuthenticatorHelper.organization = record))
  jest.mocked(getDeviceClock).mockReturnValue({ timeZone: device, uses24hourClock })
  jest.mocked(getDeviceLanguageCode).mockReturnValue(language)
}

const winter = inToronto('2026-01-15 15:05')
const summer = inToronto('2026-07-15 15:05')

test.each([
  ['a rider at home', winter, {}, '3:05 PM'],
  ['another zone with the same name', winter, { device: 'America/New_York' }, '3:05 PM'],
  ['a rider abroad', winter, { device: 'Europe/Paris' }, '3:05 PM (EST)'],
  ['a rider abroad in summer', summer, { device: 'Europe/Paris' }, '3:05 PM (EDT)'],
  ['a 24-hour clock', winter, { device: 'Europe/Paris', uses24hourClock: true }, '15:05 (EST)'],
  ['Japanese', winter, { device: 'Asia/Tokyo', language: 'ja' }, '3:05 PM'],
  ['a device that names no zone', winter, { device: null }, '3:05 PM (EST)'],
  ['no organisation', winter, { organization: '', device: 'Europe/Paris' }, '9:05 PM'],
  ['a zone that nobody knows', winter, { organization: 'Mars/Base', device: toronto }, '3:05 PM'],
])('%s', (_case, value, where, text) => {
  travel(where)
  expect(formatTimeAccordingToOrg({ value })).toBe(text)
})

test('a date has no zone', () => {
  travel({ device: 'Europe/Paris' })
  expect(formatDateAccordingToOrg(winter)).toBe('Thu, January 15, 2026')
  expect(formatDateAccordingToOrg(winter, { showDayOfWeek: false })).toBe('January 15, 2026')
})

test.each([
  ['09:00', '09:30', false, '9:00', '9:30 AM'],
  ['11:30', '12:15', false, '11:30 AM', '12:15 PM'],
  ['11:30', '12:15', true, '11:30', '12:15'],
])('from %s to %s', (from, to, uses24hourClock, startTime, endTime) => {
  travel({ uses24hourClock })
  const range = { min: inToronto(`2026-01-15 ${from}`), max: inToronto(`2026-01-15 ${to}`) }
  expect(formatTimeRangeAccordingToOrg(range)).toEqual({ startTime, endTime })
})

describe('in other languages', () => {
  afterEach(() => moment.locale('en'))

  async function speak(language: string) {
    travel({ language })
    await LanguageHelper.setupDateLocale()
  }

  test.each([
    ['ja', ['午前 0:05', '午後 0:00', '午後 0:10 - 0:40'], '2月3日'],
    ['hi', ['रात 12:05', 'दोपहर 12:00', 'दोपहर 12:10 - 12:40'], '3 फ़र.'],
    ['sv', ['12:05 AM', '12:00 PM', '12:10 - 12:40 PM'], '3 feb'],
  ])('noon, midnight and a day further on in %s', async (language, times, day) => {
    await speak(language)
    const at = (time: string) => inToronto(`2026-02-03 ${time}`)
    expect([
      formatTimeAccordingToOrg({ value: at('00:05') }),
      formatTimeAccordingToOrg({ value: at('12:00') }),
      formatTimeSpanAccordingToOrg(at('12:10'), at('12:40')),
    ]).toEqual(times)
    expect(getShortDay(at('12:00'))).toBe(day)
  })

  test.each([
    ['ja', '2026年1月15日 (木)', '1月15日 (木) 午後 3:05', '午前 9:00 - 9:30', '木曜日'],
    ['ko', '2026년 1월 15일 (목)', '1월 15일 (목) 오후 3:05', '오전 9:00 - 9:30', '목요일'],
    ['zh', '2026年1月15日 (周四)', '1月15日 (周四) 下午 3:05', '上午 9:00 - 9:30', '周四'],
    ['hi', 'गुरू, 15 जनवरी 2026', 'गुरू, 15 जन., दोपहर 3:05', 'सुबह 9:00 - 9:30', 'गुरू'],
    ['hy', 'հնգ, 15 հունվարի 2026 թ.', 'հնգ, 15 հնվ, ցերեկվա 3:05', 'առավոտվա 9:00 - 9:30', 'հնգ'],
    ['am', 'ሐሙስ፣ 15 ጃንዋሪ 2026', 'ሐሙስ፣ 15 ጃን፣ 3:05 PM', '9:00 - 9:30 AM', 'ሐሙስ'],
  ])('%s: %s', async (language, date, dateAndTime, range, weekday) => {
    await speak(language)
    jest.useFakeTimers({ now: inToronto('2026-01-12 12:00') * 1000 })
    expect(formatDateAccordingToOrg(winter)).toBe(date)
    expect(getFullDateWithTime(moment('2026-01-15 15:05').unix())).toBe(dateAndTime)
    const morning = ['09:00', '09:30'].map((time) => inToronto(`2026-01-15 ${time}`))
    expect(formatTimeSpanAccordingToOrg(morning[0]!, morning[1]!)).toBe(range)
    expect(getDateFormatted(winter)).toBe(weekday)
    jest.useRealTimers()
  })
})

describe('seen from a Thursday evening', () => {
  beforeEach(() => jest.useFakeTimers({ now: inToronto('2026-01-15 21:00') * 1000 }))
  afterEach(() => jest.useRealTimers())

  test.each([
    ['2026-01-08', '01/08/2026'],
    ['2026-01-09', 'Last Fri'],
    ['2026-01-14', 'yesterday'],
    ['2026-01-15', 'today'],
    ['2026-01-16', 'tomorrow'],
    ['2026-01-17', 'Sat'],
    ['2026-01-21', 'Wed'],
    ['2026-01-22', '01/22/2026'],
  ])('%s is %s, wherever the rider is', (day, label) => {
    // In Paris it is Friday already.
    travel({ device: 'Europe/Paris' })
    expect(getDateFormatted(inToronto(`${day} 00:30`))).toBe(label)
  })

  test('a range names its day and both times', () => {
    travel()
    const range = [inToronto('2026-01-16 00:30'), inToronto('2026-01-16 01:00')] as const
    expect(timeRangeToString(range)).toBe('tomorrow 12:30 AM - 1:00 AM')
  })

  test('a day comes with its time, or its date without the year', () => {
    travel()
    const ts = inToronto('2026-01-16 00:30')
    expect(timeToString(ts)).toBe('tomorrow at 12:30 AM')
    expect(timeToStringWithFlexibility(ts, 900)).toBe('tomorrow 12:30 AM - 12:45 AM')
    expect(getMonthDate(ts)).toBe('01/16')
  })

  test.each([
    ['01/22/2026', '01/22'],
    ['2026/01/22', '01/22'],
    ['22.01.2026', '22.01.'],
    ['today', 'today'],
  ])('%s without the year is %s', (text, short) => {
    travel()
    expect(getMonthDateFromString(text)).toBe(short)
  })

  test('minutes until a departure are cut, towards now', () => {
    const now = Date.now() / 1000
    expect([90, 45, -90].map((delay) => getMinutesUntilDeparture(delay, now))).toEqual([1, 0, -1])
  })
})

test('a ride takes at least a minute', () => {
  expect([-5, 0, 29, 90, 149].map(secondsToMinutes)).toEqual([1, 1, 1, 2, 2])
})

test('a date field takes real days only, and gives back the day that it took', () => {
  expect(['', '2026-02-30', '2026-2-3', '2026-02-03x'].map(parseDateTimeString)).toEqual(
    Array(4).fill(undefined),
  )
  expect(formatDateForPlatform(parseDateForPicker('2026-02-03')!)).toBe('2026-02-03')
})

test('machines get the digits that they read, whatever the rider reads', () => {
  jest.requireActual('moment/locale/mr')
  moment.locale('mr')
  travel()
  expect(moment('2026-02-03').format('D')).toBe('३')
  expect(formatDateForPlatform(parseDateForPicker('2026-02-03')!)).toBe('2026-02-03')
  expect(TimezoneHelper.parseDate(winter, toronto)).toBe('2026-01-15')
  expect(DateUtils.enumerateDates('2026-02-03', '2026-02-03')).toEqual(['2026-02-03'])
  moment.locale('en')
})

test('the time of day is what clocks show, also after they have changed', () => {
  expect(timeFromTs(inToronto('2026-03-08 15:05'), toronto)).toBe(15 * 3600 + 5 * 60)
})
