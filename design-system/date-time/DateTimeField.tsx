import { useEffect } from 'react'

import { moment } from '@quillon/time/moment'

import { Logger } from '@/app-core/logging/Logger'
import { formatDateForPlatform, parseDateForPicker } from '@/app-core/time/dateFields'
import { showAlert } from '@/device/alert'
import { st } from '@/locales'

import { DateTimeInput, type DateTimeInputProps } from './DateTimeInput'
import { DateTimePickerMode } from './dateTimeVocabulary'
import { asField } from '../fields/asField'
import type { FieldProps } from '../fields/FieldWrapper'

/** A day is a text, "2026-03-21"; a moment is in Unix seconds. */
export type DateTimeValue = string | number

export type DateTimeFieldProps = FieldProps<
  Omit<DateTimeInputProps, 'value' | 'onChange' | 'mode' | 'showButtons'>
> & {
  value?: DateTimeValue | null
  mode?: DateTimePickerMode
  onChange?: (value: DateTimeValue) => void
}

function toMoment(value: DateTimeValue | null | undefined, mode: DateTimePickerMode) {
  if (!value) return undefined
  if (typeof value === 'number') return moment.unix(value)
  const day = mode === DateTimePickerMode.Date ? parseDateForPicker(value) : undefined
  return day && moment(day)
}

const FramedInput = asField(DateTimeInput)

/** A labelled day, time or both. */
export function DateTimeField({
  value,
  mode = DateTimePickerMode.Date,
  onChange,
  ...rest
}: DateTimeFieldProps) {
  const isUnreadable =
    Boolean(value) && typeof value !== 'number' && mode !== DateTimePickerMode.Date
  useEffect(() => {
    if (!isUnreadable) return
    showAlert(
      st.helpers.errorHelpers.generalAlertTitle(),
      st.form.fields.dateTimeField.invalidValueError(),
      [{ text: st.common.alertOk() }],
      { cancelable: false },
    )
    Logger.error('Invalid date time value', { extra: { mode, value } })
  }, [isUnreadable, mode, value])

  return (
    <FramedInput
      {...rest}
      mode={mode}
      value={toMoment(value, mode)}
      showButtons={false}
      onChange={(picked) =>
        onChange?.(mode === DateTimePickerMode.Date ? formatDateForPlatform(picked) : picked.unix())
      }
    />
  )
}
