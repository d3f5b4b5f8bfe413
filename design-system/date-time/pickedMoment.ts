import type { Moment } from 'moment'

import { moment } from '@quillon/time/moment'

/** The moment on the clock of a zone, or on the device's own. */
export const inZone = (value: Moment | Date, zone?: string): Moment =>
  zone ? moment(value).tz(zone) : moment(value).local()

/** Another day at the same time of day, both as the zone's clock tells them. */
export const withDay = (value: Moment, picked: Date, zone?: string): Moment => {
  const day = inZone(picked, zone)
  return inZone(value, zone)
    .set({ year: day.year(), month: day.month(), date: day.date(), second: 0, millisecond: 0 })
    .local()
}

/** Another time on the same day. */
export const withTime = (value: Moment, picked: Date, zone?: string): Moment => {
  const time = inZone(picked, zone)
  return inZone(value, zone)
    .set({ hour: time.hour(), minute: time.minute(), second: 0, millisecond: 0 })
    .local()
}

/** The nearest moment that can be picked: a wheel shows it for any other, and reports only turns. */
export function withinLimits(value: Moment, minDate?: Moment, maxDate?: Moment): Moment {
  if (minDate?.isAfter(value)) return minDate
  return maxDate?.isBefore(value) ? maxDate : value
}
