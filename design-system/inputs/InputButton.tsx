/*
 * Builds a pressable that wears the same border and styles as a text input but holds no text of
 * its own: the value comes in, and a press tells the caller. Its one piece of state is whether the
 * focus should be marked, which feeds the border. Slots are laid beside the pressable, not inside
 * it, so they can hold controls that are pressed on their own.
 */
import { useState, type ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { InputBorder } from './InputBorder'
import { textInputStyles } from './textInputStyles'
import { controlRoles } from '../accessibility/controlRoles'
import {
  FocusPreservedHapticPressable,
  type FocusPreservedHapticPressableProps,
} from '../pressables/FocusPreservedHapticPressable'
import { Text, type TextProps } from '../text/Text'
import { ThemeColors } from '../theme/ThemeColors'

/**
 * Focus and blur are left out because the button uses them for its border. Other props pass
 * through, but are spread before isDisabled, onPress and style, so they can't undo those.
 */
export type InputButtonProps = Omit<
  FocusPreservedHapticPressableProps,
  'style' | 'children' | 'onFocus' | 'onBlur' | 'onPress'
> & {
  label?: string
  hint?: string
  /**
   * Turns the border red and takes the hint's place for screen readers. The text isn't drawn here.
   */
  error?: string
  /**
   * An empty string counts as no value: the placeholder shows instead, in its own colour. With
   * neither, a single blank keeps the line from collapsing.
   */
  value?: string
  placeholder?: string
  /**
   * Stops presses just as isDisabled does, but leaves the value in its normal colour.
   */
  readOnly?: boolean
  /**
   * Not handed on while the button is disabled or read-only.
   */
  onPress?: () => void
  style?: StyleProp<ViewStyle>
  /**
   * Its container takes no touches itself, though its content does. The text keeps 48 points free
   * on the side of a slot.
   */
  leftSlot?: ReactNode
  rightSlot?: ReactNode
  /**
   * The style in here is applied last, so it wins over the colours for disabled and placeholder.
   */
  textProps?: Omit<TextProps, 'ref' | 'children'>
}

/** Browsers show the focus only after the keyboard was used; phones always do. */
const isFocusMarked = (element: unknown) =>
  (element as Partial<Element>).matches?.(':focus-visible') ?? true

/** Looks like an input, but shows a value that another place edits. */
export function InputButton({
  label,
  hint,
  error,
  value,
  placeholder,
  readOnly = false,
  isDisabled = false,
  onPress,
  style,
  leftSlot,
  rightSlot,
  textProps,
  ...rest
}: InputButtonProps) {
  const [isFocused, setFocused] = useState(false)
  // The pressable knows one kind of inactive; the border is told the two reasons apart.
  const isInert = isDisabled || readOnly
  return (
    <InputBorder
      isFocused={isFocused}
      hasError={Boolean(error)}
      isDisabled={isDisabled}
      isReadOnly={readOnly}
      style={[textInputStyles.container, style]}
    >
      {leftSlot ? (
        <View pointerEvents="box-none" style={textInputStyles.leftSlotContainer}>
          {leftSlot}
        </View>
      ) : null}
      <FocusPreservedHapticPressable
        accessibilityHint={error ?? hint}
        {...controlRoles.spokenValue(label, value)}
        {...rest}
        isDisabled={isInert}
        onPress={isInert ? undefined : onPress}
        onFocus={({ currentTarget }) => setFocused(isFocusMarked(currentTarget))}
        onBlur={() => setFocused(false)}
        style={[textInputStyles.inputContainer, error ? styles.ringed : textInputStyles.noRing]}
      >
        <Text
          {...textProps}
          style={[
            textInputStyles.input,
            styles.text,
            Boolean(rightSlot) && styles.besideRightSlot,
            Boolean(leftSlot) && styles.besideLeftSlot,
            isDisabled && styles.disabled,
            !value && styles.placeholder,
            textProps?.style,
          ]}
        >
          {value || placeholder || ' '}
        </Text>
      </FocusPreservedHapticPressable>
      {rightSlot ? (
        <View pointerEvents="box-none" style={textInputStyles.rightSlotContainer}>
          {rightSlot}
        </View>
      ) : null}
    </InputBorder>
  )
}

const styles = StyleSheet.create({
  /** An error's border looks the same with and without the focus. */
  ringed: { borderRadius: 12, outlineOffset: -6 },
  text: { paddingVertical: 20, paddingHorizontal: 16 },
  besideRightSlot: { paddingRight: 48 },
  besideLeftSlot: { paddingLeft: 48 },
  disabled: { color: ThemeColors.contentTertiary },
  placeholder: { color: ThemeColors.contentSecondary },
})
