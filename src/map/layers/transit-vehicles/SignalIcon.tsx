import { useEffect, useState } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { TransitionView } from '@/design-system/motion/TransitionView'
import {
  realtimeColorMap,
  type RealtimeTimestampStatus,
} from '@/design-system/realtime/realtimeStatus'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { SvgPicture } from '@/device/svg-picture'

type Props = {
  status: RealtimeTimestampStatus
  /** Dims the beams for as long as the vehicle moves. */
  isAnimating?: boolean
  style?: StyleProp<ViewStyle>
}

const size = 17
const beforeDimming = 600

const beams = (color: string, width: number) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${size} ${size}">
<path d="M3 3.5a10.5 10.5 0 0 1 10.5 10.5M3 9a5 5 0 0 1 5 5" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round"/></svg>`

/** Two beams of a sender in the colour of a vehicle's punctuality. */
export function SignalIcon({ status, isAnimating = false, style }: Props) {
  const [isDimmed, setIsDimmed] = useState(false)
  useEffect(() => {
    if (!isAnimating) return
    const timer = setTimeout(() => setIsDimmed(true), beforeDimming)
    return () => {
      clearTimeout(timer)
      setIsDimmed(false)
    }
  }, [isAnimating])

  return (
    <View style={[styles.box, style]}>
      <SvgPicture svg={beams(ThemeColors.vehicleStatusHeadlights, 5)} width={size} height={size} />
      <TransitionView
        property="opacity"
        duration={isDimmed ? 300 : 0}
        style={[StyleSheet.absoluteFill, { opacity: isDimmed ? 0.75 : 1 }]}
      >
        <SvgPicture
          svg={beams(ThemeColors[realtimeColorMap[status]], 2)}
          width={size}
          height={size}
        />
      </TransitionView>
    </View>
  )
}

const styles = StyleSheet.create({ box: { width: size, height: size } })
