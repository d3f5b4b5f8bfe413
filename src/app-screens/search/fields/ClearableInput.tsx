import { useImperativeHandle, useRef } from 'react'
import { StyleSheet } from 'react-native'

import { GlyphIconWrapper } from '@/design-system/icons/GlyphIconWrapper'
import {
  TextInput,
  type TextInputHandle,
  type TextInputProps,
} from '@/design-system/inputs/TextInput'
import { HapticPressable } from '@/design-system/pressables/HapticPressable'
import { st } from '@/locales'

export type ClearableInputProps = Omit<TextInputProps, 'value' | 'forcedValue' | 'rightSlot'> & {
  text: string
}

/** A field for a place, whose text the screen drives. */
export function ClearableInput({ ref, text, ...rest }: ClearableInputProps) {
  const input = useRef<TextInputHandle>(null)
  useImperativeHandle(ref, () => input.current as TextInputHandle)

  const clear = () => {
    input.current?.focus()
    input.current?.clear()
  }
  return (
    <TextInput
      {...rest}
      ref={input}
      forcedValue={text}
      autoCorrect={false}
      returnKeyType="search"
      disableBorderAnimation
      rightSlot={
        text ? (
          <HapticPressable
            aria-label={st.components.autoSuggest.clearButton()}
            hitSlop={14}
            onPress={clear}
            style={styles.clear}
          >
            <GlyphIconWrapper icon="times" />
          </HapticPressable>
        ) : undefined
      }
    />
  )
}

const styles = StyleSheet.create({ clear: { padding: 2 } })
