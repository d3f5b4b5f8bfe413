/*
 * Puts together the frame of a text field: border, slots on either side, the entry itself and the
 * bar above the iOS keyboard. Focus and measured slot widths are state here, while the text lives
 * in TextEntry, so typing doesn't render the frame again. The value, its callbacks and the
 * caller's ref reach TextEntry through the remaining props. Focus events update the border first
 * and are then passed on.
 */
import { useId, useRef, useState, type ReactNode } from 'react'
import {
  StyleSheet,
  View,
  type StyleProp,
  type TextInput as PlatformTextInput,
  type TextInputProps as PlatformTextInputProps,
  type TextStyle,
  type ViewStyle,
} from 'react-native'

import { InputBorder } from './InputBorder'
import { IosAboveKeyboardAccessoryView } from './IosAboveKeyboardAccessoryView'
import type { KeyboardBarOptions } from './keyboardBar.types'
import { TextEntry, type TextOwner } from './TextEntry'
import { textInputStyles } from './textInputStyles'
import { drawnTextStyle } from '../text/textStyle'
import { ThemeColors } from '../theme/ThemeColors'

export type { TextInputHandle } from './TextEntry'

/**
 * The platform's versions of these props are taken out because they are replaced: the text props
 * by those of TextOwner, the focus callbacks by ones without an event, and editable by isDisabled
 * and readOnly.
 */
export type TextInputProps = Omit<
  PlatformTextInputProps,
  'value' | 'defaultValue' | 'onChange' | 'onFocus' | 'onBlur' | 'editable' | 'style'
> &
  TextOwner & {
    onFocus?: () => void
    onBlur?: () => void
    /**
     * A number only asks for the numeric keyboard, over any keyboardType; the text itself isn't
     * checked. A password hides what is typed.
     */
    type?: 'text' | 'password' | 'number'
    /** What a screen reader calls the input. */
    label?: string
    /** The text of the error is up to the frame around. */
    error?: unknown
    /**
     * Only told to screen readers; nothing here checks that there is a text.
     */
    required?: boolean
    /**
     * Blocks editing as readOnly does, and also greys the text and placeholder and is announced to
     * screen readers.
     */
    isDisabled?: boolean
    readOnly?: boolean
    /**
     * Whatever is falsy counts as no slot: it takes no room and the text starts 16 points from the
     * edge.
     */
    leftSlot?: ReactNode
    rightSlot?: ReactNode
    /**
     * Has an effect only together with multiline, where it replaces the usual multiline style.
     */
    enableMultilineGrowth?: boolean
    disableBorderAnimation?: boolean
    containerStyle?: StyleProp<ViewStyle>
    borderStyle?: StyleProp<ViewStyle>
    /**
     * Applied last, so a padding set for the left or right here overrides the room kept for the
     * slots.
     */
    inputStyle?: StyleProp<TextStyle>
    /**
     * Spread before id and input, so these options can't cut the bar off from its field.
     */
    inputAccessoryViewProps?: KeyboardBarOptions
  }

/** A text entry of one or several lines. */
export function TextInput({
  onFocus,
  onBlur,
  type = 'text',
  label,
  error,
  required,
  isDisabled = false,
  readOnly = false,
  leftSlot,
  rightSlot,
  multiline = false,
  enableMultilineGrowth = false,
  maxFontSizeMultiplier = 2,
  disableBorderAnimation,
  containerStyle,
  borderStyle,
  inputStyle,
  inputAccessoryViewProps,
  keyboardType,
  testID,
  ...rest
}: TextInputProps) {
  // Shared by two children: TextEntry attaches it to the native input, and the keyboard bar reads
  // it when closing. The caller's own ref is another one and gets a TextInputHandle.
  const input = useRef<PlatformTextInput>(null)
  // Ties the native input to its bar. Each field has its own id, so several on one screen don't
  // share a bar.
  const keyboardBarId = useId()
  const [isFocused, setFocused] = useState(false)
  // A guess for the first drawing, until the slot's layout reports the real width.
  const [leftWidth, setLeftWidth] = useState(32)
  const [rightWidth, setRightWidth] = useState(32)

  // Keeps the text clear of a slot with a gap of 8: the assumed 32 gives 40, a measured 50 gives
  // 58.
  const insetOf = (slot: ReactNode, width: number) => (slot ? width + 8 : 16)
  return (
    <InputBorder
      isFocused={isFocused}
      hasError={Boolean(error)}
      isDisabled={isDisabled}
      isReadOnly={readOnly}
      disableAnimation={disableBorderAnimation}
      borderStyle={borderStyle}
      testID={testID && `${testID}-container`}
      style={[textInputStyles.container, containerStyle]}
    >
      <Slot style={textInputStyles.leftSlotContainer} onWidth={setLeftWidth}>
        {leftSlot}
      </Slot>
      <View style={textInputStyles.inputContainer}>
        <TextEntry
          maxFontSizeMultiplier={maxFontSizeMultiplier}
          multiline={multiline}
          placeholderTextColor={
            isDisabled ? ThemeColors.contentTertiary : ThemeColors.contentSecondary
          }
          aria-label={label}
          aria-disabled={isDisabled}
          aria-invalid={Boolean(error)}
          aria-required={required}
          {...rest}
          input={input}
          testID={testID}
          editable={!isDisabled && !readOnly}
          onFocus={() => {
            setFocused(true)
            onFocus?.()
          }}
          onBlur={() => {
            setFocused(false)
            onBlur?.()
          }}
          secureTextEntry={type === 'password'}
          keyboardType={type === 'number' ? 'numeric' : keyboardType}
          textAlignVertical={multiline ? 'top' : undefined}
          inputAccessoryViewID={keyboardBarId}
          style={drawnTextStyle(
            [
              textInputStyles.input,
              textInputStyles.noRing,
              styles.tall,
              isDisabled && styles.disabled,
              {
                paddingRight: insetOf(rightSlot, rightWidth),
                paddingLeft: insetOf(leftSlot, leftWidth),
              },
              multiline && (enableMultilineGrowth ? styles.growing : textInputStyles.multiline),
              inputStyle,
            ],
            maxFontSizeMultiplier ?? undefined,
          )}
        />
      </View>
      <Slot style={textInputStyles.rightSlotContainer} onWidth={setRightWidth}>
        {rightSlot}
      </Slot>
      <IosAboveKeyboardAccessoryView
        {...inputAccessoryViewProps}
        id={keyboardBarId}
        input={input}
      />
    </InputBorder>
  )
}

type SlotProps = {
  children: ReactNode
  style: StyleProp<ViewStyle>
  /**
   * Called with the width after layout, and again when the layout changes. A slot that goes away
   * reports nothing, so the last width stays in state, but insetOf ignores it without a slot.
   */
  onWidth: (width: number) => void
}

/**
 * Uses the same test as insetOf, so the room for a slot and the slot itself come and go together.
 */
const Slot = ({ children, style, onWidth }: SlotProps) =>
  children ? (
    <View style={style} onLayout={({ nativeEvent }) => onWidth(nativeEvent.layout.width)}>
      {children}
    </View>
  ) : null

/**
 * The minimum height of 60 also holds for fields of one line, and slots have no part in it.
 */
const styles = StyleSheet.create({
  /** So that a press anywhere within the border reaches the text. */
  tall: { minHeight: 60, paddingVertical: 16 },
  disabled: { color: ThemeColors.contentTertiary },
  // Phones grow such an input by themselves; this is how browsers are told to.
  growing: { fieldSizing: 'content' } as TextStyle,
})
