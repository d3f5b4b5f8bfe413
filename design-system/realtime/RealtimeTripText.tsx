import { StyleSheet, View } from 'react-native'

import { getRealtimeTimestampStatus, realtimeColorMap } from './realtimeStatus'
import { SvgIcon } from '../icons/SvgIcon'
import { SvgIconWrapper } from '../icons/SvgIconWrapper'
import { Text, type TextProps } from '../text/Text'
import { ThemeColors } from '../theme/ThemeColors'

export type RealtimeTripTextProps = TextProps & {
  isRealtime: boolean
  /** In seconds, positive when late. */
  delay?: number
  applyRealtimeColorToText?: boolean
  indicatorSize?: number
}

/** A time, marked and coloured when it comes from the vehicle itself. */
export function RealtimeTripText({
  isRealtime,
  delay = 0,
  applyRealtimeColorToText = true,
  indicatorSize = 12,
  children,
  style,
  ...rest
}: RealtimeTripTextProps) {
  const color =
    ThemeColors[isRealtime ? realtimeColorMap[getRealtimeTimestampStatus(delay)] : 'contentPrimary']
  return (
    <Text {...rest} style={[applyRealtimeColorToText && { color }, style]}>
      {isRealtime && (
        <View style={{ width: indicatorSize, height: indicatorSize + 4 }}>
          <SvgIconWrapper
            icon={SvgIcon.RealtimeIconConstrained}
            widthFixed={indicatorSize}
            heightFixed={indicatorSize}
            color={color}
            style={styles.indicator}
          />
        </View>
      )}
      {children}
    </Text>
  )
}

const styles = StyleSheet.create({
  indicator: { position: 'absolute', top: -8, transform: [{ rotate: '270deg' }] },
})
