import {
  FocusPreservedHapticPressable,
  type FocusPreservedHapticPressableProps,
} from './FocusPreservedHapticPressable'

export type TouchableButtonWrapperProps = Omit<FocusPreservedHapticPressableProps, 'isDisabled'> & {
  label: string
  hint?: string
  disabled?: boolean
}

/** A button that shows only a sign, such as the one that swaps two places, and says what it does. */
export const TouchableButtonWrapper = ({
  label,
  hint,
  disabled,
  ...rest
}: TouchableButtonWrapperProps) => (
  <FocusPreservedHapticPressable
    aria-label={label}
    accessibilityHint={hint}
    isDisabled={disabled}
    {...rest}
  />
)
