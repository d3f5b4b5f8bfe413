/*
 * Lists the notification types and singles out those tied to a request. The default templates are
 * keyed by these values, so adding or renaming one also requires a change there.
 */
import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

export const NotificationType = defineEnum([
  'riderWalletLowBalance',
  'riderWalletAutoTopUp',
  'groupedCharge',
  'rideReminder',
  'rideReminderDayBefore',
  'requestCreated',
  'rideProcessingReminder',
  'rideProcessingReminderDayBefore',
  'rideAccepted',
  'rideNoDriversAvailable',
  'rideCancelled',
  'rideArriving',
  'rideCompleted',
  'latePickup',
  'earlyPickup',
  'rideCancelledNoShow',
  'rideCancelledAdmin',
  'rideCancelledDriver',
  'impossibleJourney',
])
/**
 * The list below is kept by hand: it leaves out the two wallet notifications and the grouped
 * charge, and a new type compiles without being entered there. Its `as const` preserves the exact
 * members, so a narrower type can be derived from it.
 */
export type NotificationType = EnumValue<typeof NotificationType>

/** The notifications that are about one request. */
export const RequestBasedNotificationTypes = [
  NotificationType.RequestCreated,
  NotificationType.RideProcessingReminder,
  NotificationType.RideProcessingReminderDayBefore,
  NotificationType.RideReminder,
  NotificationType.RideReminderDayBefore,
  NotificationType.RideAccepted,
  NotificationType.RideCancelled,
  NotificationType.RideNoDriversAvailable,
  NotificationType.RideArriving,
  NotificationType.RideCompleted,
  NotificationType.LatePickup,
  NotificationType.EarlyPickup,
  NotificationType.RideCancelledNoShow,
  NotificationType.RideCancelledAdmin,
  NotificationType.RideCancelledDriver,
  NotificationType.ImpossibleJourney,
] as const
