/*
 * Renders a bar with one button that iOS attaches to the keyboard of the input whose
 * inputAccessoryViewID equals the id given here. TextInput makes that id and hands over the
 * reference to its input.
 */
import { InputAccessoryView, Keyboard, StyleSheet, View } from 'react-native'

import { screenReader } from '@/device/screen-reader'
import { st } from '@/locales'

import type { KeyboardBarProps } from './keyboardBar.types'
import { HapticPressable } from '../pressables/HapticPressable'
import { Text } from '../text/Text'
import { ThemeColors } from '../theme/ThemeColors'

/** The bar above the keyboard that closes it, which number pads have no key for. */
export function IosAboveKeyboardAccessoryView({
  id,
  input,
  onPress,
  label = st.common.done(),
  refocusInput = true,
}: KeyboardBarProps) {
  // The keyboard closes first, then the screen reader returns to the input, and the caller hears
  // of it last.
  const close = () => {
    Keyboard.dismiss()
    // The reference is empty once the input is gone, and then there is nothing to return to.
    if (refocusInput && input.current) screenReader.focus(input.current)
    onPress?.()
  }
  return (
    <InputAccessoryView nativeID={id}>
      <View style={styles.bar}>
        <HapticPressable onPress={close} hitSlop={12}>
          <Text s16 color="interactivePrimary">
            {label}
          </Text>
        </HapticPressable>
      </View>
    </InputAccessoryView>
  )
}

const styles = StyleSheet.create({
  bar: {
    height: 44,
    alignItems: 'flex-end',
    justifyContent: 'center',
    paddingHorizontal: 16,
    backgroundColor: ThemeColors.backgroundPrimaryActive,
  },
})
