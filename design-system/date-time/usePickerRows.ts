/*
 * Turns a picker's props into the texts of its day and time rows, and returns the zone as well so
 * that a dialog can follow the same clock. A row that the mode doesn't ask for is undefined.
 */
import { getTimeFormat } from '@/app-core/time/clockFormat'
import { withWeekday } from '@/app-core/time/dayPattern'
import { formatTimeAccordingToOrg } from '@/app-core/time/organizationTime'
import { getOrganizationZone } from '@/app-core/time/timezones'
import { st } from '@/locales'

import type { DateTimePickerProps } from './DateTimePicker.types'
import { DateTimePickerMode } from './dateTimeVocabulary'
import { inZone } from './pickedMoment'
import type { PickerRowProps } from './PickerRow'

type Row = Pick<PickerRowProps, 'label' | 'text' | 'spokenText'>

/** What the picker's rows say, and the zone whose clock all of it follows. */
export function usePickerRows({
  value,
  mode,
  overrideTimeLabel,
  useOrgTimezone = false,
}: DateTimePickerProps): { zone?: string; date?: Row; time?: Row } {
  // Undefined stands for the device's clock, which is how inZone takes a missing zone.
  const zone = useOrgTimezone ? getOrganizationZone() : undefined
  const there = inZone(value, zone)
  // Spoken in either case, but drawn only when the organisation's zone is not used.
  const time = there.format(getTimeFormat())
  const { dateTimePicker, scheduleEstimate } = st.components
  // For 'datetime' neither test matches, so both rows come back.
  return {
    zone,
    date:
      mode === DateTimePickerMode.Time
        ? undefined
        : { label: dateTimePicker.date(), text: there.format(withWeekday('ll')) },
    time:
      mode === DateTimePickerMode.Date
        ? undefined
        : {
            label: overrideTimeLabel ?? dateTimePicker.time(),
            text: useOrgTimezone ? formatTimeAccordingToOrg({ value }) : time,
            spokenText: scheduleEstimate.accessibleTimeHint({ time }),
          },
  }
}
