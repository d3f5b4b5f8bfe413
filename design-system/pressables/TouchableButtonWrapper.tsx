import {
  FocusPreservedHapticPressable,
  type FocusPreservedHapticPressableProps,
} from './FocusPreservedHapticPressable'

export type TouchableButtonWrapperProps = FocusPreservedHapticPressableProps & {
  label: string
  hint?: string
}

/** A button that shows only a sign, such as the one that swaps two places, and says what it does. */
export const TouchableButtonWrapper = ({ label, hint, ...rest }: TouchableButtonWrapperProps) => (
  <FocusPreservedHapticPressable aria-label={label} accessibilityHint={hint} {...rest} />
)
