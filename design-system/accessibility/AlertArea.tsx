import { View } from 'react-native'

import type { AlertAreaProps } from './alertArea.types'
import { useAccessibilityAnnouncement } from './useAccessibilityAnnouncement'

/** Phones say nothing of an alert by themselves. A screen that has just opened is named first. */
export function AlertArea({ message, ...rest }: AlertAreaProps) {
  useAccessibilityAnnouncement({ message, announcementDelay: 1000 })
  return <View {...rest} />
}
