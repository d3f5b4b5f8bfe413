import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import type { ShimmerClock, Sweep } from './shimmer.types'
import { useShimmerState } from './ShimmerAnimationState'
import { ShimmerBand } from './shimmerBand'
import { ThemeColors } from '../theme/ThemeColors'

const { accentGrayLowContrast, accentGrayLowContrastHover } = ThemeColors
const defaultColors = [accentGrayLowContrast, accentGrayLowContrastHover, accentGrayLowContrast]

export type AnimatedShimmerProps = Partial<Sweep> & {
  /** The shape: its size, corners and margins. */
  style?: StyleProp<ViewStyle>
  shimmerStyle?: StyleProp<ViewStyle>
  colors?: readonly string[]
  animationValue?: ShimmerClock
}

/** A grey shape in the place of what is still to come, with a light band moving across. */
export function AnimatedShimmer({
  style,
  shimmerStyle,
  colors = defaultColors,
  ...timing
}: AnimatedShimmerProps) {
  const state = useShimmerState(timing)
  return (
    <View aria-hidden style={[styles.shape, { backgroundColor: colors[0] }, style]}>
      <ShimmerBand {...state} colors={colors} style={shimmerStyle} />
    </View>
  )
}

const styles = StyleSheet.create({ shape: { overflow: 'hidden' } })
