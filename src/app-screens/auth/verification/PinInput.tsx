import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { InputBorder } from '@/design-system/inputs/InputBorder'
import { TextInput, type TextInputProps } from '@/design-system/inputs/TextInput'
import { Text } from '@/design-system/text/Text'
import { ThemeColors } from '@/design-system/theme/ThemeColors'

import { BlinkingCursor } from './BlinkingCursor'

export type PinInputProps = Omit<TextInputProps, 'value' | 'forcedValue' | 'maxLength'> & {
  length?: number
  value?: string
}

/**
 * A code in boxes. What is typed, pasted, read aloud or offered by the keyboard goes into one unseen
 * text field that lies over them.
 */
export function PinInput({ length = 5, value = '', error, onChange, ...rest }: PinInputProps) {
  const [isFocused, setFocused] = useState(false)
  const isComplete = value.length === length
  return (
    <View style={styles.boxes}>
      {Array.from({ length }, (_, position) => {
        const hasCursor = isFocused && position === value.length
        return (
          <InputBorder
            key={position}
            testID={`pin-slot-${position}`}
            hasError={Boolean(error)}
            isFocused={hasCursor || isComplete}
            style={styles.box}
          >
            <View aria-hidden style={styles.content}>
              {value[position] && (
                <Text s16 style={styles.digit}>
                  {value[position]}
                </Text>
              )}
              {hasCursor && <BlinkingCursor />}
            </View>
          </InputBorder>
        )
      })}
      <TextInput
        autoComplete="one-time-code"
        {...rest}
        error={error}
        forcedValue={value}
        // Unseen, a blank would take a digit's place.
        onChange={(text) => onChange?.(text.replace(/\s/g, '').slice(0, length))}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        caretHidden
        containerStyle={styles.field}
        inputStyle={styles.fieldText}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  boxes: { flexDirection: 'row', flexWrap: 'wrap', alignSelf: 'flex-start', gap: 8 },
  box: { borderRadius: 12, backgroundColor: ThemeColors.backgroundPrimary },
  content: {
    minWidth: 48,
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    padding: 8,
  },
  digit: { fontFamily: 'Inter-400' },
  field: {
    ...StyleSheet.absoluteFill,
    position: 'absolute',
    zIndex: 1,
    // iPhones pass touches through elements with an opacity of 0.01 or less.
    opacity: 0.02,
    backgroundColor: 'transparent',
  },
  fieldText: {
    flexGrow: 1,
    minHeight: 0,
    paddingVertical: 0,
    color: 'transparent',
    backgroundColor: 'transparent',
  },
})
