/*
 * Draws a small label with an optional icon on a tinted ground. The colour name selects a pair of
 * theme tokens: the low contrast one fills the ground, the high contrast one colours icon and
 * text.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { GlyphIconWrapper, type GlyphIcon } from '../icons/GlyphIconWrapper'
import { Text } from '../text/Text'
import { ThemeColors } from '../theme/ThemeColors'

type TagColor = 'red' | 'green' | 'blue' | 'yellow' | 'coolGray' | 'purple'
type Props = { icon?: GlyphIcon; label: string; color?: TagColor; style?: StyleProp<ViewStyle> }

/** A word about how things stand. */
export function Tag({ icon, label, color = 'coolGray', style }: Props) {
  // "coolGray" becomes "accentCoolGray", so the ink is accentCoolGrayHighContrast. The cast is
  // needed because TypeScript sees the built name as a plain string.
  const accent =
    `accent${color[0]!.toUpperCase()}${color.slice(1)}` as `accent${Capitalize<TagColor>}`
  const ink = ThemeColors[`${accent}HighContrast`]
  return (
    <View style={[styles.tag, { backgroundColor: ThemeColors[`${accent}LowContrast`] }, style]}>
      {icon ? <GlyphIconWrapper icon={icon} size={16} color={ink} scaleWithFont /> : null}
      <Text variant="bodyXSmall" flexShrink1 style={{ color: ink }}>
        {label}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 4,
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 8,
  },
})
