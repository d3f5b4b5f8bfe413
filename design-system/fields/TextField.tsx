import { FieldWrapper, type FieldProps } from './FieldWrapper'
import { TextInput, type TextInputProps } from '../inputs/TextInput'

export type TextFieldProps = FieldProps<TextInputProps>

/** A labelled text entry. */
export const TextField = ({
  hideLabel,
  hideHint,
  hideError,
  shouldAnnounceError,
  ...inputProps
}: TextFieldProps) => (
  <FieldWrapper
    Input={TextInput}
    inputProps={inputProps}
    hideLabel={hideLabel}
    hideHint={hideHint}
    hideError={hideError}
    shouldAnnounceError={shouldAnnounceError}
  />
)
