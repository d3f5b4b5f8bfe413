import { FieldWrapper, type FieldProps } from '@/design-system/fields/FieldWrapper'

import { PinInput, type PinInputProps } from './PinInput'

/** A labelled one-time code. */
export const PinField = ({
  hideHint,
  hideLabel,
  shouldAnnounceError,
  ...inputProps
}: FieldProps<PinInputProps>) => (
  <FieldWrapper
    Input={PinInput}
    inputProps={inputProps}
    hideHint={hideHint}
    hideLabel={hideLabel}
    shouldAnnounceError={shouldAnnounceError}
  />
)
