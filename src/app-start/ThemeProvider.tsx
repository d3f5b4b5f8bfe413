import { useEffect } from 'react'

import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { setSystemBackground } from '@/device/system-background'

/** Wears the edition's colour where no screen does. */
export function ThemeProvider() {
  useEffect(() => setSystemBackground(ThemeColors.backgroundSecondary), [])
  return null
}
