import { memo } from 'react'
import {
  StyleSheet,
  Text,
  View,
  type StyleProp,
  type TextStyle,
  type ViewProps,
  type ViewStyle,
} from 'react-native'

import { useFontScale } from '@/device/font-scale'

import { glyphCodes } from './glyphCodes'
import type { GlyphIconType } from './GlyphIconType'
import { GLYPH_FONT } from './loadGlyphIcons'
import { ThemeColors } from '../theme/ThemeColors'

export type GlyphName = keyof typeof glyphCodes
export type GlyphIcon = GlyphName | readonly [style: GlyphIconType, name: GlyphName]

export type GlyphIconProps = {
  icon: GlyphIcon
  size?: number
  color?: string
  iconStyle?: StyleProp<TextStyle>
  style?: StyleProp<ViewStyle>
  pointerEvents?: ViewProps['pointerEvents']
  testID?: string
  scaleWithFont?: boolean
  maxFontScale?: number
  minFontScale?: number
}

/** The factor by which an icon grows with the texts beside it. */
export function boundedScale(fontScale: number, smallest?: number, largest?: number) {
  const lowered = largest ? Math.min(fontScale, largest) : fontScale
  return smallest ? Math.max(lowered, smallest) : lowered
}

/** The app's standard icon. Screen readers pass over it: the texts around say what it means. */
export const GlyphIconWrapper = memo(function GlyphIconWrapper({
  icon,
  size = 16,
  color = ThemeColors.contentPrimary,
  iconStyle,
  style,
  pointerEvents,
  testID,
  scaleWithFont,
  maxFontScale,
  minFontScale,
}: GlyphIconProps) {
  const fontScale = useFontScale()
  const drawnSize = scaleWithFont
    ? size * boundedScale(fontScale, minFontScale, maxFontScale)
    : size
  const name = typeof icon === 'string' ? icon : icon[1]
  const code = glyphCodes[name]

  return (
    <View aria-hidden pointerEvents={pointerEvents} style={style}>
      <Text
        allowFontScaling={false}
        testID={testID}
        style={[styles.glyph, { fontSize: drawnSize, lineHeight: drawnSize, color }, iconStyle]}
      >
        {code && String.fromCodePoint(code)}
      </Text>
    </View>
  )
})

const styles = StyleSheet.create({
  glyph: { fontFamily: GLYPH_FONT, includeFontPadding: false, userSelect: 'none' },
})
