import { useImperativeHandle, useState, type Ref, type RefObject } from 'react'
import {
  TextInput as PlatformTextInput,
  type TextInputProps as PlatformTextInputProps,
} from 'react-native'

import { screenReader } from '@/device/screen-reader'

import { selectText } from './selectText'
import { SheetTextInput } from '../sheets/SheetTextInput'

/** What a screen can do with the input that it holds a reference to. */
export type TextInputHandle = {
  /** Takes a screen reader along unless told not to. */
  focus: (withScreenReader?: boolean) => void
  isFocused: () => boolean
  clear: () => void
  selectAll: () => void
}

export type TextOwner = {
  ref?: Ref<TextInputHandle>
  /** The text to start with. Once there is a text, only the rider changes it. */
  value?: string | number | null
  /** The text that always shows, for screens that drive it. */
  forcedValue?: string
  /** Reports no blanks around the text: keyboards add one to what they suggest. */
  onChange?: (text: string) => void
  isWithinBottomSheet?: boolean
}

type Props = Omit<PlatformTextInputProps, 'value' | 'onChange' | 'onChangeText'> &
  TextOwner & { input: RefObject<PlatformTextInput | null> }

/** Nothing where there is no text yet. */
const asText = (value: TextOwner['value']) =>
  value === null || value === undefined || value === '' ? undefined : String(value)

/** Holds the text of an input, so that a letter draws nothing else anew. */
export function TextEntry({
  ref,
  input,
  value,
  forcedValue,
  onChange,
  isWithinBottomSheet = false,
  ...rest
}: Props) {
  // Undefined until the first text, be it given or typed.
  const [text, setText] = useState(() => asText(value))
  if (text === undefined && asText(value) !== undefined) setText(asText(value))
  // Whoever is told of "Anna" mustn't take away the blank before "Maria".
  const isForced = forcedValue !== undefined && forcedValue !== text?.trim()
  const shown = isForced ? forcedValue : (text ?? '')

  const change = (next: string) => {
    setText(next)
    onChange?.(next.trim())
  }

  useImperativeHandle(ref, () => ({
    focus(withScreenReader = true) {
      if (withScreenReader && input.current) screenReader.focus(input.current)
      input.current?.focus()
    },
    isFocused: () => input.current?.isFocused() ?? false,
    clear: () => change(''),
    selectAll: () => input.current && selectText(input.current, shown.length),
  }))

  const NativeInput = isWithinBottomSheet ? SheetTextInput : PlatformTextInput
  return <NativeInput {...rest} ref={input} value={shown} onChangeText={change} />
}
