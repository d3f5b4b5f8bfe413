/*
 * Draws `count` placeholders in a column, which a screen reader meets as a single loading element.
 * The list asks `useShimmerState` for one clock and gives it to each row with the same direction
 * and duration, so the rows can move in step even without a provider around.
 */
import type { ComponentType } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { st } from '@/locales'

import { AnimatedShimmer, type AnimatedShimmerProps } from './AnimatedShimmer'
import type { Sweep } from './shimmer.types'
import { useShimmerState } from './ShimmerAnimationState'

const Row = ({ style, ...rest }: AnimatedShimmerProps) => (
  <AnimatedShimmer {...rest} style={[styles.row, style]} />
)

export type ShimmerListProps = Partial<Sweep> & {
  /**
   * A component given here gets just the clock and the timing, and has to pass them on to its
   * shimmers.
   */
  ShimmerComponent?: ComponentType<Pick<AnimatedShimmerProps, 'animationValue' | keyof Sweep>>
  count?: number
  style?: StyleProp<ViewStyle>
  testID?: string
}

/** The outline of a list that is loading. */
export function ShimmerList({
  ShimmerComponent = Row,
  count = 3,
  style,
  testID,
  ...timing
}: ShimmerListProps) {
  const { clock, ...sweep } = useShimmerState(timing)
  return (
    <View
      accessible
      role="progressbar"
      aria-label={st.common.loading()}
      testID={testID}
      style={[styles.list, style]}
    >
      {Array.from({ length: count }, (_, index) => (
        <ShimmerComponent key={index} {...sweep} animationValue={clock} />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  list: { gap: 8, padding: 8 },
  row: { width: '100%', height: 70, borderRadius: 8 },
})
