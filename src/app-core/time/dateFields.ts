import { moment } from '@quillon/time/moment'
import { toMachineText } from '@quillon/time/toMachineText'

import { OsType, platformKind } from '@/device/platform-kind'

import { get12HourFormat } from './clockFormat'
import { DATE_FORMAT } from './constants'
import { getDayPattern, isYearFirst, withWeekday } from './dayPattern'
import { getOrganizationZone, toMoment, type TimeValue } from './timezones'

/** The day that a form field holds as text, in the device's zone. */
export function parseDateTimeString(text: string): moment.Moment | undefined {
  const day = moment(text, DATE_FORMAT, true)
  return day.isValid() ? day : undefined
}

/** The zone that the date picker must show, if it isn't the device's. */
export const getPickerZone = () => (platformKind === OsType.iOS ? getOrganizationZone() : undefined)

export function parseDateForPicker(text: string): Date | undefined {
  const zone = getPickerZone()
  const day = zone ? moment.tz(text, DATE_FORMAT, true, zone) : moment(text, DATE_FORMAT, true)
  return day.isValid() ? day.toDate() : undefined
}

export function formatDateForPlatform(value: TimeValue): string {
  const zone = getPickerZone()
  return toMachineText(zone ? toMoment(value).tz(zone) : toMoment(value))
}

/** Always with the 12-hour clock, in the device's zone. */
export const getFullDateWithTime = (ts: number) =>
  moment
    .unix(ts)
    .format(`${withWeekday(getDayPattern())}${isYearFirst() ? '' : ','} ${get12HourFormat()}`)
