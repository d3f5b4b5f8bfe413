import { useEffect, useRef } from 'react'
import { View } from 'react-native'

import { useReducedMotion } from '@/device/reduced-motion'

import type { PulsingColorViewProps } from './PulsingColorView.types'

export function PulsingColorView({
  colors: [color, other],
  duration,
  isPulsing = true,
  style,
  ...rest
}: PulsingColorViewProps) {
  const view = useRef<View>(null)
  const isStill = useReducedMotion() || !isPulsing
  useEffect(() => {
    if (isStill) return
    const animation = (view.current as unknown as HTMLElement).animate(
      { backgroundColor: [color, other] },
      { duration, easing: 'ease-in-out', direction: 'alternate', iterations: Infinity },
    )
    return () => animation.cancel()
  }, [isStill, color, other, duration])
  return <View {...rest} ref={view} style={[style, { backgroundColor: color }]} />
}
