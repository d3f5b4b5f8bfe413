import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'

import { GlyphIconWrapper, type GlyphIconProps } from '../icons/GlyphIconWrapper'
import {
  FocusPreservedHapticPressable,
  type FocusPreservedHapticPressableProps,
} from '../pressables/FocusPreservedHapticPressable'
import { Text } from '../text/Text'
import type { TextVariant } from '../text/variants'

export type TextButtonProps = Pick<
  FocusPreservedHapticPressableProps,
  'id' | 'onPress' | 'role' | 'accessibilityLabel' | 'hitSlop' | 'isDisabled'
> & {
  text: string
  containerStyle?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
  textVariant?: TextVariant
  leftIconProps?: GlyphIconProps
  rightIconProps?: GlyphIconProps
  testPropertyKey?: string
}

/** Looks like a link: a text, perhaps between icons. */
export const TextButton = ({
  text,
  containerStyle,
  textStyle,
  textVariant,
  leftIconProps,
  rightIconProps,
  testPropertyKey,
  role = 'link',
  hitSlop = { top: 14, bottom: 14 },
  ...rest
}: TextButtonProps) => (
  <FocusPreservedHapticPressable
    {...rest}
    role={role}
    testID={testPropertyKey}
    hitSlop={hitSlop}
    style={[styles.button, containerStyle]}
  >
    {leftIconProps && <GlyphIconWrapper {...leftIconProps} />}
    <Text variant={textVariant} style={textStyle}>
      {text}
    </Text>
    {rightIconProps && <GlyphIconWrapper {...rightIconProps} />}
  </FocusPreservedHapticPressable>
)

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', gap: 8 },
})
