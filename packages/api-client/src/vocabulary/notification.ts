import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

/** How a notification reaches a rider. */
export const NotificationDeliveryMethod = defineEnum([
  'sms',
  'phoneCall',
  'email',
  'push',
  'pushFallbackSms',
])
export type NotificationDeliveryMethod = EnumValue<typeof NotificationDeliveryMethod>

/** The topics a rider can accept notifications about. */
export const RiderNotificationPreference = defineEnum(['trip', 'administrative'])
export type RiderNotificationPreference = EnumValue<typeof RiderNotificationPreference>
