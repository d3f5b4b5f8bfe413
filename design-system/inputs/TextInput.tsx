import { useId, useImperativeHandle, useRef, useState, type ReactNode, type Ref } from 'react'
import {
  StyleSheet,
  TextInput as PlatformTextInput,
  View,
  type StyleProp,
  type TextInputProps as PlatformTextInputProps,
  type TextStyle,
  type ViewStyle,
} from 'react-native'

import { screenReader } from '@/device/screen-reader'

import { InputBorder } from './InputBorder'
import { IosAboveKeyboardAccessoryView } from './IosAboveKeyboardAccessoryView'
import type { KeyboardBarOptions } from './keyboardBar.types'
import { selectText } from './selectText'
import { textInputStyles } from './textInputStyles'
import { SheetTextInput } from '../sheets/SheetTextInput'
import { drawnTextStyle } from '../text/textStyle'
import { ThemeColors } from '../theme/ThemeColors'

/** What a screen can do with the input that it holds a reference to. */
export type TextInputHandle = {
  /** Takes a screen reader along unless told not to. */
  focus: (withScreenReader?: boolean) => void
  isFocused: () => boolean
  clear: () => void
  selectAll: () => void
}

export type TextInputProps = Omit<
  PlatformTextInputProps,
  'value' | 'defaultValue' | 'onChange' | 'onFocus' | 'onBlur' | 'editable' | 'style'
> & {
  ref?: Ref<TextInputHandle>
  /** The text to start with. Once there is a text, only the rider changes it. */
  value?: string | number | null
  /** The text that always shows, for screens that drive it. */
  forcedValue?: string
  onChange?: (text: string) => void
  onFocus?: () => void
  onBlur?: () => void
  type?: 'text' | 'password' | 'number'
  /** What a screen reader calls the input. */
  label?: string
  /** The text of the error is up to the frame around. */
  error?: unknown
  required?: boolean
  disabled?: boolean
  readOnly?: boolean
  leftSlot?: ReactNode
  rightSlot?: ReactNode
  enableMultilineGrowth?: boolean
  isWithinBottomSheet?: boolean
  disableBorderAnimation?: boolean
  containerStyle?: StyleProp<ViewStyle>
  borderStyle?: StyleProp<ViewStyle>
  inputStyle?: StyleProp<TextStyle>
  inputAccessoryViewProps?: KeyboardBarOptions
}

/** Nothing where there is no text yet. */
const asText = (value: TextInputProps['value']) =>
  value === null || value === undefined || value === '' ? undefined : String(value)

/** A text entry of one or several lines. */
export function TextInput({
  ref,
  value,
  forcedValue,
  onChange,
  onFocus,
  onBlur,
  type = 'text',
  label,
  error,
  required,
  disabled = false,
  readOnly = false,
  leftSlot,
  rightSlot,
  multiline = false,
  enableMultilineGrowth = false,
  maxFontSizeMultiplier = 2,
  isWithinBottomSheet = false,
  disableBorderAnimation,
  containerStyle,
  borderStyle,
  inputStyle,
  inputAccessoryViewProps,
  keyboardType,
  testID,
  ...rest
}: TextInputProps) {
  const input = useRef<PlatformTextInput>(null)
  const keyboardBarId = useId()
  const [isFocused, setFocused] = useState(false)
  const [leftWidth, setLeftWidth] = useState(32)
  const [rightWidth, setRightWidth] = useState(32)

  // Undefined until the first text, be it given or typed.
  const [text, setText] = useState(() => asText(value))
  if (text === undefined && asText(value) !== undefined) setText(asText(value))
  const shown = forcedValue ?? text ?? ''

  const change = (next: string) => {
    setText(next)
    onChange?.(next)
  }

  useImperativeHandle(ref, () => ({
    focus(withScreenReader = true) {
      if (withScreenReader && input.current) screenReader.focus(input.current)
      input.current?.focus()
    },
    isFocused: () => input.current?.isFocused() ?? isFocused,
    clear: () => change(''),
    selectAll: () => input.current && selectText(input.current, shown.length),
  }))

  const insetOf = (slot: ReactNode, width: number) => (slot ? width + 8 : 16)
  const NativeInput = isWithinBottomSheet ? SheetTextInput : PlatformTextInput
  return (
    <InputBorder
      isFocused={isFocused}
      hasError={Boolean(error)}
      isDisabled={disabled}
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
        <NativeInput
          maxFontSizeMultiplier={maxFontSizeMultiplier}
          multiline={multiline}
          placeholderTextColor={
            disabled ? ThemeColors.contentTertiary : ThemeColors.contentSecondary
          }
          aria-label={label}
          aria-disabled={disabled}
          aria-invalid={Boolean(error)}
          aria-required={required}
          {...rest}
          ref={input}
          testID={testID}
          editable={!disabled && !readOnly}
          value={shown}
          onChangeText={change}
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
              disabled && styles.disabled,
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
  onWidth: (width: number) => void
}

const Slot = ({ children, style, onWidth }: SlotProps) =>
  children ? (
    <View style={style} onLayout={({ nativeEvent }) => onWidth(nativeEvent.layout.width)}>
      {children}
    </View>
  ) : null

const styles = StyleSheet.create({
  /** So that a press anywhere within the border reaches the text. */
  tall: { minHeight: 60, paddingVertical: 16 },
  disabled: { color: ThemeColors.contentTertiary },
  // Phones grow such an input by themselves; this is how browsers are told to.
  growing: { fieldSizing: 'content' } as TextStyle,
})
