import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { ThemeColors } from '../theme/ThemeColors'

export type TailType = 'solid' | 'dotted' | 'none'
type Props = { type?: TailType; color?: string }
type ContinuousProps = Pick<Props, 'color'> & { height: number }

/** The line from a marker down to the next: solid along a ride, dotted between rides. */
export function JourneyTimelineTail({ type, color }: Props) {
  if (type === 'dotted') return <DottedTail />
  return type === 'solid' ? (
    <View style={[styles.bar, styles.solid, color ? { backgroundColor: color } : null]} />
  ) : null
}

/** Joins a marker with the line that comes down from the row above. */
export const JourneyTimelineContinuousTail = ({ color, height }: ContinuousProps) => (
  <View style={[styles.bar, styles.joint, { height }, color ? { backgroundColor: color } : null]} />
)

const dotSpacing = 12
const fewestDots = 2

const countDots = (height: number) => Math.max(Math.ceil(height / dotSpacing), fewestDots)

function DottedTail() {
  const [count, setCount] = useState(fewestDots)
  return (
    <View
      style={styles.dotted}
      onLayout={({ nativeEvent }) => setCount(countDots(nativeEvent.layout.height))}
    >
      {Array.from({ length: count }, (_, index) => (
        <View key={index} style={[styles.dot, index === count - 1 && styles.lastDot]} />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  bar: { width: 8, backgroundColor: ThemeColors.contentSecondary },
  solid: { flexGrow: 1 },
  joint: { position: 'absolute', top: 0 },
  // What it holds must not stretch the row whose height it follows.
  dotted: { flexGrow: 1, flexBasis: 0, overflow: 'hidden', paddingTop: 4 },
  dot: {
    width: 4,
    height: 4,
    borderRadius: 2,
    marginBottom: 8,
    backgroundColor: ThemeColors.contentSecondary,
  },
  lastDot: { marginBottom: 4 },
})
