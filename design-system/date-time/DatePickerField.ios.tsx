import { moment } from '@quillon/time/moment'

import { parseDateForPicker } from '@/app-core/time/dateFields'

import type { DatePickerFieldProps } from './DatePickerField.types'
import { DateTimeField } from './DateTimeField'

const toMoment = (day?: string) => {
  const date = day ? parseDateForPicker(day) : undefined
  return date && moment(date)
}

/** iPhones have no dialog of this kind: a screen of its own picks the day. */
export const DatePickerField = ({ minDate, maxDate, onChange, ...rest }: DatePickerFieldProps) => (
  <DateTimeField
    {...rest}
    minDate={toMoment(minDate)}
    maxDate={toMoment(maxDate)}
    onChange={(day) => onChange?.(String(day))}
  />
)
