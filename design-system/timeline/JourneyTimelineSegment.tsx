import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { formatTimeAccordingToOrg } from '@/app-core/time/organizationTime'
import { useFontScale } from '@/device/font-scale'

import { JourneyTimelineDot, type JourneyTimelineMarker } from './JourneyTimelineDot'
import {
  JourneyTimelineContinuousTail,
  JourneyTimelineTail,
  type TailType,
} from './JourneyTimelineTail'
import { Text } from '../text/Text'

/** From then on, a time beside the titles would break their words. */
const enlarged = 1.5
const largestFontScale = 2

type Props = {
  dot: JourneyTimelineMarker
  /** Of the marker's disc and of solid lines. */
  color?: string
  iconColor?: string
  header?: ReactNode
  title?: string | null
  /** Left out when it only repeats the title, as places without a name do. */
  subtitle?: string | null
  /** In Unix seconds. */
  timestamp?: number | null
  /** In place of the plain time, where there is one. */
  customTimestampView?: ReactNode
  tailType?: TailType
  /** The line of the row above leads to this one. */
  tailContinuous?: boolean
  styles?: Partial<Record<'stack' | 'primary' | 'secondary', StyleProp<ViewStyle>>>
  children?: ReactNode
}

/** One row of a trip: a place or a leg, beside the line that joins it with the others. */
export function JourneyTimelineSegment({
  dot,
  color,
  iconColor,
  header,
  title,
  subtitle,
  timestamp,
  customTimestampView,
  tailType,
  tailContinuous = false,
  styles: given = {},
  children,
}: Props) {
  const isDisc = dot.type === 'icon' || dot.type === 'image'
  const fontScale = Math.min(useFontScale(), largestFontScale)
  // Rings lie on the first line of the text beside them.
  const middle = 12 * fontScale
  return (
    <View style={styles.row}>
      <View style={styles.rail}>
        {tailContinuous && <JourneyTimelineContinuousTail color={color} height={middle} />}
        <View
          style={[
            dot.type === 'stop' && { marginTop: middle - 8 },
            dot.type === 'inlineStop' && [styles.inlineStop, { marginTop: middle - 6 }],
          ]}
        >
          <JourneyTimelineDot
            {...dot}
            {...(isDisc && color && { color })}
            {...(dot.type === 'icon' && iconColor && { iconColor })}
          />
        </View>
        <JourneyTimelineTail type={tailType} color={color} />
      </View>
      <View style={[styles.stack, isDisc && styles.besideDisc, given.stack]}>
        {header}
        {title || subtitle || timestamp ? (
          <View style={[fontScale < enlarged && styles.sideBySide, given.primary]}>
            <View style={fontScale < enlarged && styles.titles}>
              {title ? <Text variant="headingXXSmall">{title}</Text> : null}
              {subtitle && subtitle !== title ? <Text variant="bodySmall">{subtitle}</Text> : null}
            </View>
            {timestamp
              ? (customTimestampView ?? (
                  <Text variant="bodySmall" style={styles.time}>
                    {formatTimeAccordingToOrg({ value: timestamp })}
                  </Text>
                ))
              : null}
          </View>
        ) : null}
        {children ? <View style={[styles.secondary, given.secondary]}>{children}</View> : null}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  rail: { width: 32, alignItems: 'center' },
  // The line goes on behind it.
  inlineStop: { marginBottom: -4, zIndex: 1 },
  stack: { flex: 1, gap: 8, paddingBottom: 16 },
  besideDisc: { minHeight: 32, paddingTop: 4 },
  sideBySide: { flexDirection: 'row', gap: 8 },
  titles: { flex: 1 },
  time: { textAlign: 'right' },
  secondary: { gap: 8 },
})
