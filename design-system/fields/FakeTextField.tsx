/*
 * Draws a button that looks like a text field: a press calls onPress, and the value is only shown.
 * The pressable speaks label and value itself, which is why the label's own text is hidden from
 * screen readers.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native'

import { st } from '@/locales'

import { controlRoles } from '../accessibility/controlRoles'
import { FocusPreservedHapticPressable } from '../pressables/FocusPreservedHapticPressable'
import { Text } from '../text/Text'
import { ThemeColors } from '../theme/ThemeColors'

export type FakeTextFieldProps = {
  label: string
  /**
   * When empty or missing, no value line is drawn and the wider top margin stays.
   */
  value?: string
  hint?: string
  /**
   * Not drawn here: it replaces the hint in what is spoken, ahead of the fixed hint.
   */
  error?: string
  isDisabled?: boolean
  onPress?: () => void
  labelID?: string
  customStyles?: StyleProp<ViewStyle>
}

/** An underlined field whose text another screen edits. */
export const FakeTextField = ({
  label,
  value,
  hint,
  error,
  isDisabled,
  onPress,
  labelID,
  customStyles,
}: FakeTextFieldProps) => (
  <FocusPreservedHapticPressable
    {...controlRoles.spokenValue(label, value)}
    accessibilityHint={[error ?? hint, st.components.field.fakeTextFieldAccessibilityHint()]
      .filter(Boolean)
      .join('. ')}
    isDisabled={isDisabled}
    onPress={onPress}
    style={[styles.field, Boolean(value) && styles.filled, customStyles]}
  >
    <Text aria-hidden id={labelID} variant="secondary" pb4 mr2>
      {label}
    </Text>
    {value ? <Text pb4>{value}</Text> : null}
  </FocusPreservedHapticPressable>
)

/**
 * A filled field's margin of 15 overrides the 36, giving 21 back to the value's line.
 */
const styles = StyleSheet.create({
  field: {
    marginTop: 36,
    marginBottom: 8,
    borderBottomWidth: 0.2,
    borderBottomColor: ThemeColors.borderSecondary,
  },
  filled: { marginTop: 15 },
})
