import {
  FocusPreservedHapticPressable,
  type FocusPreservedHapticPressableProps,
} from './FocusPreservedHapticPressable'
import type { DisabledByEitherName } from './pressArea.types'

export type TouchableButtonWrapperProps = FocusPreservedHapticPressableProps &
  DisabledByEitherName & { label: string; hint?: string }

/** A button that shows only a sign, such as the one that swaps two places, and says what it does. */
export const TouchableButtonWrapper = ({
  label,
  hint,
  disabled,
  isDisabled = disabled,
  ...rest
}: TouchableButtonWrapperProps) => (
  <FocusPreservedHapticPressable
    aria-label={label}
    accessibilityHint={hint}
    isDisabled={isDisabled}
    {...rest}
  />
)
