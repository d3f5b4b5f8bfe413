export const ImpactStyle = {
  Light: 'light',
  Medium: 'medium',
  Heavy: 'heavy',
  Rigid: 'rigid',
  Soft: 'soft',
} as const
export type ImpactStyle = (typeof ImpactStyle)[keyof typeof ImpactStyle]

export const NotificationType = { Success: 'success', Warning: 'warning', Error: 'error' } as const
export type NotificationType = (typeof NotificationType)[keyof typeof NotificationType]

/** Taps that a finger feels. */
export type Haptics = {
  impactAsync: (style: ImpactStyle) => Promise<void>
  notificationAsync: (type: NotificationType) => Promise<void>
  selectionAsync: () => Promise<void>
}
