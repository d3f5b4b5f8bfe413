/*
 * Draws a row of tabs over a track, with a raised indicator that moves behind the current one. The
 * track's width and the font scale decide on each drawing whether the labels still fit side by
 * side. If they don't, the tabs are stacked, the indicator is left out and the current tab is
 * raised itself. A press reports an index, and the owner answers with a new `currentIndex`.
 */
import { useState } from 'react'
import {
  StyleSheet,
  useWindowDimensions,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native'

import { useFontScale } from '@/device/font-scale'

import { outgrow } from './outgrow'
import { TransitionView } from '../motion/TransitionView'
import { HapticPressable } from '../pressables/HapticPressable'
import { Text } from '../text/Text'
import { insetFocusRing, Shadows } from '../theme/fixedStyles'
import { ThemeColors } from '../theme/ThemeColors'

/** How far the indicator stands inside the track. */
const inset = 4

export type SegmentControlProps = {
  /**
   * Needs at least one, as the width is divided by their number. Keys have to differ, because
   * React tells the tabs apart by them.
   */
  segments: readonly { key: string; label: string }[]
  /**
   * From 0 to the last index. Another value would leave no tab selected and move the indicator off
   * the segments.
   */
  currentIndex: number
  /**
   * Also called for a press on the tab that is already current.
   */
  onChange: (index: number) => void
  style?: StyleProp<ViewStyle>
}

/**
 * Switches between a few views. Its owner keeps the choice. Segments whose words outgrow them, as texts
 * are enlarged, lie below one another.
 */
export function SegmentControl({ segments, currentIndex, onChange, style }: SegmentControlProps) {
  const screenWidth = useWindowDimensions().width
  // Undefined until the first layout; till then the window's width stands in, so the first drawing
  // may be too wide.
  const [measuredWidth, setMeasuredWidth] = useState<number>()
  const fontScale = useFontScale()
  // With a track of 368 and three segments this is (368 - 8) / 3 = 120. For index 2 the indicator
  // moves by 240 from its left edge at 4, and ends at 364, again 4 from the track's end.
  const segmentWidth = ((measuredWidth ?? screenWidth) - 2 * inset) / segments.length
  const labels = segments.map(({ label }) => label)
  // Judged by the width of a segment in one row even while they are stacked, so the tabs can go
  // back side by side once the words fit.
  const isStacked = outgrow(labels, segmentWidth, fontScale)

  return (
    <View
      role="tablist"
      onLayout={(event) => setMeasuredWidth(event.nativeEvent.layout.width)}
      style={[styles.track, isStacked && styles.stackedTrack, style]}
    >
      {!isStacked && (
        <TransitionView
          property="transform"
          style={[
            styles.raised,
            styles.indicator,
            { width: segmentWidth, transform: [{ translateX: currentIndex * segmentWidth }] },
          ]}
        />
      )}
      {segments.map(({ key, label }, index) => (
        <HapticPressable
          key={key}
          accessibilityRole="tab"
          aria-selected={index === currentIndex}
          onPress={() => onChange(index)}
          style={[
            styles.segment,
            isStacked && styles.stackedSegment,
            isStacked && index === currentIndex && styles.raised,
          ]}
        >
          <Text
            variant="bodyMedium"
            textCenter
            numberOfLines={isStacked ? undefined : 2}
            ellipsizeMode="tail"
            style={styles.label}
          >
            {label}
          </Text>
        </HapticPressable>
      ))}
    </View>
  )
}

/**
 * `raised` is shared by the moving indicator and the current stacked tab, so both look alike. The
 * stacked track pads itself by `inset`, as no indicator keeps that distance there.
 */
const styles = StyleSheet.create({
  track: {
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 8,
    backgroundColor: ThemeColors.backgroundTertiary,
  },
  stackedTrack: { flexDirection: 'column', alignItems: 'stretch', padding: inset },
  raised: {
    borderRadius: 8,
    backgroundColor: ThemeColors.backgroundPrimary,
    ...Shadows.default,
  },
  indicator: { position: 'absolute', top: inset, bottom: inset, left: inset },
  segment: {
    flex: 1,
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 12,
    borderRadius: 8,
    ...insetFocusRing,
  },
  stackedSegment: { flexGrow: 0, flexShrink: 0, flexBasis: 'auto' },
  // A browser would write the dots of a cut text behind its last blank, beyond the edge.
  label: { maxWidth: '100%', paddingHorizontal: 8, whiteSpace: 'pre-line' } as TextStyle,
})
