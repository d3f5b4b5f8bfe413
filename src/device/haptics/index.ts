import * as Device from 'expo-haptics'

import type { Haptics } from './types'

export const haptics: Haptics = {
  impactAsync: (style) => Device.impactAsync(style as Device.ImpactFeedbackStyle),
  notificationAsync: (type) => Device.notificationAsync(type as Device.NotificationFeedbackType),
  selectionAsync: Device.selectionAsync,
}
