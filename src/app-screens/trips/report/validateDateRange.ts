import { moment } from '@quillon/time/moment'

import { DATE_FORMAT } from '@/app-core/time/constants'
import { getTimezones } from '@/app-core/time/timezones'
import { st } from '@/locales'

export const MAX_REPORT_RANGE_MONTHS = 14

const texts = st.screens.myTrips

/** A day begins and ends with the organisation, wherever the rider's phone is. */
function parseDay(text: string): moment.Moment | undefined {
  const day = moment.tz(text, DATE_FORMAT, true, getTimezones().default)
  return day.isValid() ? day : undefined
}

/** What a report's first and last day come to; both are texts, "2026-03-21", or empty. */
export function validateDateRange(startText: string, endText: string) {
  const today = moment.tz(getTimezones().default).startOf('day')
  const parsedStartDate = parseDay(startText)
  const parsedEndDate = parseDay(endText)
  const effectiveEndDate = parsedEndDate ?? today
  const earliestAllowedStartDate = effectiveEndDate
    .clone()
    .subtract(MAX_REPORT_RANGE_MONTHS, 'months')

  function getStartDateError() {
    if (!startText) return st.common.fieldRequired({ field: texts.startDate() })
    if (!parsedStartDate) return texts.invalidDate()
    return parsedStartDate.isBefore(earliestAllowedStartDate)
      ? texts.startDateMustBeWithinMonthsOfEndDate({ months: MAX_REPORT_RANGE_MONTHS })
      : undefined
  }
  function getEndDateError() {
    if (endText && !parsedEndDate) return texts.invalidDate()
    if (effectiveEndDate.isAfter(today)) return texts.endDateCannotBeInFuture()
    return parsedStartDate && parsedEndDate?.isBefore(parsedStartDate)
      ? texts.endDateMustBeOnOrAfterStartDate()
      : undefined
  }
  return {
    today,
    parsedStartDate,
    effectiveEndDate,
    earliestAllowedStartDate,
    startDateError: getStartDateError(),
    endDateError: getEndDateError(),
  }
}
