import { useEffect, useRef } from 'react'

import { moment } from '@quillon/time/moment'
import { toMachineText } from '@quillon/time/toMachineText'

import { parseDateTimeString } from '@/app-core/time/dateFields'
import type { DateDialog } from '@/device/date-dialog/types'
import { st } from '@/locales'

import type { DatePickerInputProps } from './DatePickerField.types'
import { openPickerDialog } from './openPickerDialog'
import { asField } from '../fields/asField'
import { InputButton } from '../inputs/InputButton'
import { InputIcon } from '../inputs/InputIcon'

const toDate = (day?: string) => (day ? parseDateTimeString(day)?.toDate() : undefined)

function DatePickerInput({ value, onChange, minDate, maxDate, ...rest }: DatePickerInputProps) {
  const { label = '', disabled = false, readOnly = false } = rest
  const dialog = useRef<DateDialog>(undefined)
  useEffect(() => () => dialog.current?.close(), [])

  const pick = async () => {
    dialog.current = openPickerDialog({
      mode: 'date',
      title: label,
      value: toDate(value) ?? new Date(),
      minimumDate: toDate(minDate),
      maximumDate: toDate(maxDate),
    })
    const picked = await dialog.current.picked
    if (picked) onChange?.(toMachineText(moment(picked)))
  }
  return (
    <InputButton
      placeholder={st.components.dateTimePicker.date()}
      {...rest}
      value={parseDateTimeString(value)?.format('LL')}
      onPress={() => void pick()}
      leftSlot={<InputIcon icon="calendar" isInputInteractive={!disabled && !readOnly} />}
    />
  )
}

/** A labelled day that is picked in the platform's own dialog, at a single press. */
export const DatePickerField = asField(DatePickerInput)
