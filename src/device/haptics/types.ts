import type { EnumValue } from '@quillon/schema/defineEnum'

export const ImpactStyle = {
  Light: 'light',
  Medium: 'medium',
  Heavy: 'heavy',
  Rigid: 'rigid',
  Soft: 'soft',
} as const
export type ImpactStyle = EnumValue<typeof ImpactStyle>

export const NotificationType = { Success: 'success', Warning: 'warning', Error: 'error' } as const
export type NotificationType = EnumValue<typeof NotificationType>

/** Taps that a finger feels. */
export type Haptics = {
  impactAsync: (style: ImpactStyle) => Promise<void>
  notificationAsync: (type: NotificationType) => Promise<void>
  selectionAsync: () => Promise<void>
}
