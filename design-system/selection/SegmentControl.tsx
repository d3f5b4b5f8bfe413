import { useState } from 'react'
import { StyleSheet, useWindowDimensions, View, type StyleProp, type ViewStyle } from 'react-native'

import { TransitionView } from '../motion/TransitionView'
import { HapticPressable } from '../pressables/HapticPressable'
import { Text } from '../text/Text'
import { Shadows } from '../theme/fixedStyles'
import { ThemeColors } from '../theme/ThemeColors'

const inset = 4

export type SegmentControlProps = {
  segments: readonly { key: string; label: string }[]
  currentIndex: number
  onChange: (index: number) => void
  style?: StyleProp<ViewStyle>
}

/** Switches between a few views. Its owner keeps the choice. */
export function SegmentControl({ segments, currentIndex, onChange, style }: SegmentControlProps) {
  const screenWidth = useWindowDimensions().width
  const [measuredWidth, setMeasuredWidth] = useState<number>()
  const segmentWidth = ((measuredWidth ?? screenWidth) - 2 * inset) / segments.length

  return (
    <View
      role="tablist"
      onLayout={(event) => setMeasuredWidth(event.nativeEvent.layout.width)}
      style={[styles.track, style]}
    >
      <TransitionView
        property="transform"
        style={[
          styles.indicator,
          { width: segmentWidth, transform: [{ translateX: currentIndex * segmentWidth }] },
        ]}
      />
      {segments.map(({ key, label }, index) => (
        <HapticPressable
          key={key}
          accessibilityRole="tab"
          aria-selected={index === currentIndex}
          onPress={() => onChange(index)}
          style={styles.segment}
        >
          <Text variant="bodyMedium" textCenter numberOfLines={2} ellipsizeMode="tail">
            {label}
          </Text>
        </HapticPressable>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  track: {
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 8,
    backgroundColor: ThemeColors.backgroundTertiary,
  },
  indicator: {
    position: 'absolute',
    top: inset,
    bottom: inset,
    left: inset,
    borderRadius: 8,
    backgroundColor: ThemeColors.backgroundPrimary,
    ...Shadows.default,
  },
  segment: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 12,
    paddingHorizontal: 8,
  },
})
