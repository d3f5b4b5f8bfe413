import type { Moment } from 'moment'

import type { DateTimePickerMode } from './dateTimeVocabulary'

export type DateTimePickerProps = {
  value: Moment
  onChange: (value: Moment) => void
  mode: DateTimePickerMode
  minDate?: Moment
  maxDate?: Moment
  /** In place of "Time". */
  overrideTimeLabel?: string
  /** Days and times are those of the organisation's clock, rather than the device's. */
  useOrgTimezone?: boolean
  isDisabled?: boolean
  /** Whether rows above an always open picker repeat what it shows. */
  showButtons?: boolean
}
