import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

/** How a bulk notification chooses its riders. */
export const BulkNotificationFilterType = defineEnum([
  'group',
  'pastTrip',
  'scheduledTrip',
  'filteredRiders',
])
export type BulkNotificationFilterType = EnumValue<typeof BulkNotificationFilterType>

export const BulkNotificationStatus = defineEnum(['sent', 'scheduled', 'cancelled'])
export type BulkNotificationStatus = EnumValue<typeof BulkNotificationStatus>

/** The delivery of one rider's copy. */
export const NotificationAnalyticsStatus = defineEnum(['sending', 'failed', 'delivered'])
export type NotificationAnalyticsStatus = EnumValue<typeof NotificationAnalyticsStatus>
