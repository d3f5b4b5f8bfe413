import { useImperativeHandle, useRef, type Ref } from 'react'
import { StyleSheet } from 'react-native'

import type { SearchLocationType } from '@/app-core/routing/tripVocabulary'
import { GlyphIconWrapper } from '@/design-system/icons/GlyphIconWrapper'
import {
  TextInput,
  type TextInputHandle,
  type TextInputProps,
} from '@/design-system/inputs/TextInput'
import { HapticPressable } from '@/design-system/pressables/HapticPressable'
import { Spinner } from '@/design-system/states/Spinner'
import { st } from '@/locales'

import { EndGlyph, getPrompt, joinedCorners } from './searchEnds'

type Props = Omit<TextInputProps, 'value' | 'forcedValue' | 'type'> & {
  ref?: Ref<TextInputHandle>
  type: SearchLocationType
  text: string
  isLoading: boolean
}

/** The field for one end of the trip. */
export function SearchInput({ ref, type, text, isLoading, ...rest }: Props) {
  const input = useRef<TextInputHandle>(null)
  useImperativeHandle(ref, () => input.current as TextInputHandle)
  const prompt = getPrompt(type)

  const clear = () => {
    input.current?.focus()
    input.current?.clear()
  }
  return (
    <TextInput
      {...rest}
      ref={input}
      forcedValue={text}
      label={prompt}
      placeholder={prompt}
      autoCorrect={false}
      returnKeyType="search"
      disableBorderAnimation
      leftSlot={isLoading ? <Spinner size={16} /> : <EndGlyph type={type} />}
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
      containerStyle={joinedCorners(type)}
      borderStyle={joinedCorners(type)}
    />
  )
}

const styles = StyleSheet.create({ clear: { padding: 2 } })
