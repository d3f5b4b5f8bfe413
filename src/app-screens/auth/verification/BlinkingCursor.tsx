import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { useReducedMotion } from '@/device/reduced-motion'

const halfPeriod = 500

/** Marks where the next character goes. */
export function BlinkingCursor() {
  const isStill = useReducedMotion()
  const [isShown, setShown] = useState(true)
  useEffect(() => {
    if (isStill) return
    const timer = setInterval(() => setShown((wasShown) => !wasShown), halfPeriod)
    return () => clearInterval(timer)
  }, [isStill])
  return <View style={[styles.bar, !isShown && !isStill && styles.hidden]} />
}

const styles = StyleSheet.create({
  bar: { width: 2, height: 24, borderRadius: 1, backgroundColor: ThemeColors.contentPrimary },
  hidden: { opacity: 0 },
})
