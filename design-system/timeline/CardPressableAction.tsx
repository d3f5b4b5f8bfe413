/*
 * Draws a pressable row of text with an optional icon on either side, all in the interactive
 * colour. The icons take that colour from ThemeColors while the text names the same token, so both
 * must change together. A press goes straight to onPress.
 */
import { StyleSheet } from 'react-native'

import { GlyphIconWrapper, type GlyphIcon } from '../icons/GlyphIconWrapper'
import { FocusPreservedHapticPressable } from '../pressables/FocusPreservedHapticPressable'
import { Text } from '../text/Text'
import { ThemeColors } from '../theme/ThemeColors'

type Props = { leftIcon?: GlyphIcon; rightIcon?: GlyphIcon; text: string; onPress: () => void }

/** What can be done with a card. */
export const CardPressableAction = ({ leftIcon, rightIcon, text, onPress }: Props) => (
  <FocusPreservedHapticPressable hitSlop={14} onPress={onPress} style={styles.action}>
    {leftIcon ? (
      <GlyphIconWrapper icon={leftIcon} color={ThemeColors.interactivePrimary} scaleWithFont />
    ) : null}
    <Text variant="bodySmallBold" color="interactivePrimary" flexShrink1>
      {text}
    </Text>
    {rightIcon ? (
      <GlyphIconWrapper icon={rightIcon} color={ThemeColors.interactivePrimary} scaleWithFont />
    ) : null}
  </FocusPreservedHapticPressable>
)

/**
 * Without alignSelf the pressable would stretch across a column, and empty space beside the text
 * would react too.
 */
const styles = StyleSheet.create({
  action: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 8 },
})
