import { Language } from '@quillon/localization/languages'

import { LanguageHelper } from '@/locales/LanguageHelper'

import { getTimeFormat } from './clockFormat'
import { getTimezones, toMoment, type TimeValue } from './timezones'

type TimeOptions = {
  value: TimeValue
  showDate?: boolean
  dateFormat?: string
  showTime?: boolean
  timeFormat?: string
}

/** A time on the organisation's clock, with its zone if the rider's device is in another one. */
export function formatTimeAccordingToOrg({
  value,
  showDate = false,
  dateFormat = 'LL',
  showTime = true,
  timeFormat = getTimeFormat(),
}: TimeOptions): string {
  const zones = getTimezones(value)
  const pattern = `${showDate ? dateFormat : ''} ${showTime ? timeFormat : ''}`.trim()
  const text = toMoment(value).tz(zones.default).format(pattern)
  return `${text} ${showTime ? zones.displayAbbr : ''}`.trim()
}

export function formatDateAccordingToOrg(ts: number, { showDayOfWeek = true } = {}): string {
  const language: string = LanguageHelper.getCurrentLanguageCode()
  const dateFormat =
    language === Language.Japanese || language === Language.Chinese
      ? `YYYY年M月D日${showDayOfWeek ? ' (ddd)' : ''}`
      : `${showDayOfWeek ? 'ddd, ' : ''}LL`
  return formatTimeAccordingToOrg({ value: ts, showDate: true, showTime: false, dateFormat })
}

/** The start names its half of the day only when the end is in the other one. */
export function formatTimeRangeAccordingToOrg({ min, max }: { min: number; max: number }) {
  const zone = getTimezones(min).default
  const start = toMoment(min).tz(zone)
  const end = toMoment(max).tz(zone)
  const isSameHalf = start.format('A') === end.format('A')
  return {
    startTime: start.format(getTimeFormat(!isSameHalf)),
    endTime: end.format(getTimeFormat()),
  }
}

/** "9:10 - 9:25 AM": from a time until another. */
export const formatTimeSpanAccordingToOrg = (min: number, max: number) =>
  `${formatTimeRangeAccordingToOrg({ min, max }).startTime} - ${formatTimeAccordingToOrg({ value: max })}`

/** When a vehicle of the timetable really comes; both in seconds. */
export const getRealtimeTripTime = (delay: number, scheduledTs: number) =>
  formatTimeAccordingToOrg({ value: scheduledTs + delay })
