/*
 * Puts TextInput into the shared frame through asField, which also memoises the result.
 */
import { asField } from './asField'
import type { FieldProps } from './FieldWrapper'
import { TextInput, type TextInputProps } from '../inputs/TextInput'

export type TextFieldProps = FieldProps<TextInputProps>

/** A labelled text entry. */
export const TextField = asField(TextInput)
