import type { Moment } from 'moment'

import { routeTo } from '@/app-core/routing/navigation'
import { getPickerZone } from '@/app-core/time/dateFields'
import { formatTimeAccordingToOrg } from '@/app-core/time/organizationTime'

import { DateTimeModalCallbackRegistry } from './DateTimeModalCallbackRegistry'
import { DateTimePickerMode } from './dateTimeVocabulary'
import { inZone } from './pickedMoment'
import { InputButton, type InputButtonProps } from '../inputs/InputButton'
import { InputIcon } from '../inputs/InputIcon'

export type DateTimeInputProps = Omit<InputButtonProps, 'value' | 'onPress' | 'rightSlot'> & {
  value?: Moment
  onChange?: (picked: Moment) => void
  mode: DateTimePickerMode
  showButtons?: boolean
  minDate?: Moment
  maxDate?: Moment
}

const textOf = (value: Moment, mode: DateTimePickerMode) =>
  mode === DateTimePickerMode.Date
    ? inZone(value, getPickerZone()).format('LL')
    : formatTimeAccordingToOrg({ value, showDate: mode === DateTimePickerMode.DateTime })

/** Shows a day or a time, and opens the screen that picks another one. */
export function DateTimeInput({
  value,
  onChange,
  mode,
  showButtons,
  minDate,
  maxDate,
  ...rest
}: DateTimeInputProps) {
  const open = () => {
    const callbackId = DateTimeModalCallbackRegistry.register({
      initialMoment: value,
      onSubmit: (picked) => onChange?.(picked),
      hint: rest.hint,
      mode,
      title: rest.label,
      showButtons,
      minDate,
      maxDate,
    })
    routeTo('DateTimeModal', { params: { callbackId } })
  }
  return (
    <InputButton
      {...rest}
      value={value && textOf(value, mode)}
      onPress={open}
      rightSlot={
        <InputIcon icon="chevron-right" isInputInteractive={!rest.isDisabled && !rest.readOnly} />
      }
    />
  )
}
