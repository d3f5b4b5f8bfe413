import { ToggleGroupInput, type ToggleGroupInputProps } from './ToggleGroupInput'
import { FieldWrapper, type FieldProps } from '../fields/FieldWrapper'

export type ToggleGroupFieldProps<Value extends string = string> = FieldProps<
  ToggleGroupInputProps<Value>
>

/** Labelled toggles, such as the days on which a trip repeats. */
export const ToggleGroupField = <Value extends string>({
  hideHint,
  hideLabel,
  shouldAnnounceError,
  ...inputProps
}: ToggleGroupFieldProps<Value>) => (
  <FieldWrapper<ToggleGroupInputProps<Value>>
    Input={ToggleGroupInput}
    inputProps={inputProps as FieldProps<ToggleGroupInputProps<Value>>}
    hideHint={hideHint}
    hideLabel={hideLabel}
    shouldAnnounceError={shouldAnnounceError}
  />
)
