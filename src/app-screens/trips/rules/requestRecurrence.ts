import type { TimeRuleDays } from '@quillon/domain-logic/timeRule'

import { st } from '@/locales'

/** "Weekly on Monday, Thursday". */
export const getRequestRecurrenceString = (days: readonly TimeRuleDays[]): string => {
  const { recurringDays, timeRuleDays } = st.helpers.requestRecurrenceHelpers
  return recurringDays({ days: days.map((day) => timeRuleDays[day]()).join(', ') })
}
