import { memo, type ComponentType } from 'react'

import {
  FieldWrapper,
  type FieldProps,
  type FieldWrapperProps,
  type FramedProps,
} from './FieldWrapper'

type Frame = Pick<FieldWrapperProps<unknown>, 'horizontalLabel' | 'style'>

/**
 * Makes a field of an input: what the frame doesn't take goes to the input. Screens often hold several
 * fields' values, of which one changes at a time.
 */
export const asField = <InputProps,>(Input: ComponentType<InputProps>, frame?: Frame) =>
  memo(function Field({
    hideLabel,
    hideHint,
    hideError,
    shouldAnnounceError,
    ...inputProps
  }: FieldProps<InputProps>) {
    return (
      <FieldWrapper
        {...frame}
        Input={Input}
        inputProps={inputProps as FramedProps<InputProps>}
        hideLabel={hideLabel}
        hideHint={hideHint}
        hideError={hideError}
        shouldAnnounceError={shouldAnnounceError}
      />
    )
  })
