import { moment } from '@quillon/time/moment'
import { toMachineText } from '@quillon/time/toMachineText'

import { parseDateTimeString } from '@/app-core/time/dateFields'
import { st } from '@/locales'

import type { DatePickerInputProps } from './DatePickerField.types'
import { usePickerDialog } from './usePickerDialog'
import { asField } from '../fields/asField'
import { InputButton } from '../inputs/InputButton'
import { InputIcon } from '../inputs/InputIcon'

const toDate = (day?: string) => (day ? parseDateTimeString(day)?.toDate() : undefined)

function DatePickerInput({ value, onChange, minDate, maxDate, ...rest }: DatePickerInputProps) {
  const { label = '', isDisabled = false, readOnly = false } = rest
  const openDialog = usePickerDialog()

  const pick = async () => {
    const picked = await openDialog({
      mode: 'date',
      title: label,
      value: toDate(value) ?? new Date(),
      minimumDate: toDate(minDate),
      maximumDate: toDate(maxDate),
    })
    if (picked) onChange?.(toMachineText(moment(picked)))
  }
  return (
    <InputButton
      placeholder={st.components.dateTimePicker.date()}
      {...rest}
      value={parseDateTimeString(value)?.format('LL')}
      onPress={() => void pick()}
      leftSlot={<InputIcon icon="calendar" isInputInteractive={!isDisabled && !readOnly} />}
    />
  )
}

/** A labelled day that is picked in the platform's own dialog, at a single press. */
export const DatePickerField = asField(DatePickerInput)
