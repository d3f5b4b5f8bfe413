import { SelectInput, type SelectInputProps } from './SelectInput'
import { FieldWrapper, type FieldProps } from '../fields/FieldWrapper'

export type SelectFieldProps = FieldProps<SelectInputProps>

/** A labelled choice of one option, or of several. */
export const SelectField = ({
  hideHint,
  hideLabel,
  shouldAnnounceError,
  ...inputProps
}: SelectFieldProps) => (
  <FieldWrapper
    Input={SelectInput}
    inputProps={inputProps}
    hideHint={hideHint}
    hideLabel={hideLabel}
    shouldAnnounceError={shouldAnnounceError}
  />
)
