import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { useFontScale } from '@/device/font-scale'

import { GlyphIconWrapper, type GlyphIcon } from './GlyphIconWrapper'
import { ThemeColors } from '../theme/ThemeColors'

export type IconCircleProps = {
  icon: GlyphIcon
  color?: string
  backgroundColor?: string
  size?: number
  innerIconSize?: number
  scaleWithFont?: boolean
  style?: StyleProp<ViewStyle>
  testID?: string
}

/** An icon on a coloured disc. */
export function IconCircle({
  icon,
  color = ThemeColors.contentInvertedPrimary,
  backgroundColor,
  size,
  innerIconSize,
  scaleWithFont,
  style,
  testID = `iconCircle-${typeof icon === 'string' ? icon : icon[1]}`,
}: IconCircleProps) {
  const fontScale = useFontScale()
  const diameter = size ? size * (scaleWithFont ? fontScale : 1) : undefined
  const ownSize = diameter
    ? { width: diameter, height: diameter, borderRadius: diameter / 2 }
    : undefined

  return (
    <View testID={testID} style={[styles.circle, ownSize, { backgroundColor }, style]}>
      <GlyphIconWrapper
        icon={icon}
        color={color}
        size={innerIconSize ?? (size ? size / 2 : 18)}
        scaleWithFont={scaleWithFont}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  circle: {
    width: 36,
    height: 36,
    flexShrink: 0,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 50,
  },
})
