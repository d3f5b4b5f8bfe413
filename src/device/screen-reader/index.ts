import { AccessibilityInfo, type HostInstance } from 'react-native'

import type { ScreenReader } from './types'

export const screenReader: ScreenReader = {
  isEnabled: AccessibilityInfo.isScreenReaderEnabled,
  onChange(listener) {
    const subscription = AccessibilityInfo.addEventListener('screenReaderChanged', listener)
    return () => subscription.remove()
  },
  focus: (element) => AccessibilityInfo.sendAccessibilityEvent(element as HostInstance, 'focus'),
  announce: AccessibilityInfo.announceForAccessibility,
}
