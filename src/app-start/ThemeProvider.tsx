import { useEffect } from 'react'

import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { setSystemBackground } from '@/device/system-background'

/** Colours what shows behind the screens while they move. */
export function ThemeProvider() {
  useEffect(() => setSystemBackground(ThemeColors.backgroundSecondary), [])
  return null
}
