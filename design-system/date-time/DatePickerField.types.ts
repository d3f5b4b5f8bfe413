import type { FieldProps } from '../fields/FieldWrapper'
import type { InputButtonProps } from '../inputs/InputButton'

export type DatePickerInputProps = Omit<
  InputButtonProps,
  'value' | 'onPress' | 'leftSlot' | 'rightSlot'
> & {
  /** All days are texts, "2026-03-21"; an empty one stands for none. */
  value: string
  onChange?: (day: string) => void
  /** The first and the last day that can be picked. */
  minDate?: string
  maxDate?: string
}

export type DatePickerFieldProps = FieldProps<DatePickerInputProps>
