/*
 * Supplies a default English text for each notification type, keyed by the type's own value.
 * Wordings used by two notifications sit in constants above the table. The closing `satisfies`
 * makes a missing or an unknown key a compile error, so a new notification type can't be added
 * without a text here. Placeholder names are ordinary string content, which the compiler does not
 * check.
 */
import type { NotificationType } from './notificationType'

/**
 * Serves both the reminder and its day-before variant, so an edit changes both messages.
 */
const reminder = 'Reminder that you have an accepted ride {{{rideCurrentScheduledPickupTime}}}'
/**
 * Speaks of the requested time and addresses, where the accepted-ride reminder uses the scheduled
 * pickup time.
 */
const processingReminder =
  'Reminder that you have requested a ride {{{rideRequestedTime}}} from {{{rideRequestedPickupAddress}}} to {{{rideRequestedDropoffAddress}}}'
/**
 * Late and early pickups share this neutral wording: with an initial time of 9:00, a current time
 * of 9:12 or 8:50 reads equally well after "is now".
 */
const pickupMoved =
  'The estimated time of arrival for your ride {{{rideInitialScheduledPickupTime}}} is now {{{rideCurrentScheduledPickupTime}}}'

/**
 * The text of each notification until an organisation writes its own. Three braces hold what the
 * platform fills in.
 */
export const NotificationSettingDefaultTemplates = {
  groupedCharge:
    'You have a new grouped charge of {{{groupedChargeAmount}}} for {{{numberOfGroupedTrips}}} trips',
  riderWalletLowBalance:
    'Alert: your {{{agencyName}}} wallet balance is low. Current balance: {{{currentBalance}}}.',
  riderWalletAutoTopUp:
    'Your {{{agencyName}}} wallet was automatically topped up. {{{amountAdded}}} added to Wallet from {{{paymentMethod}}}. New balance: {{{currentBalance}}}. No action is needed.',
  rideAccepted: 'Your ride {{{rideCurrentScheduledPickupTime}}} has been accepted',
  rideCancelled: 'Your ride {{{rideCurrentScheduledPickupTime}}} has been cancelled',
  rideNoDriversAvailable: 'We were not able to find a driver for your ride {{{rideRequestedTime}}}',
  rideReminder: reminder,
  rideReminderDayBefore: reminder,
  requestCreated:
    'Your ride {{{rideRequestedTime}}} from {{{rideRequestedPickupAddress}}} to {{{rideRequestedDropoffAddress}}} has been booked',
  rideProcessingReminder: processingReminder,
  rideProcessingReminderDayBefore: processingReminder,
  rideArriving: 'Your driver is arriving!',
  rideCompleted: 'You successfully completed your {{{rideCurrentScheduledPickupTime}}} trip!',
  latePickup: pickupMoved,
  earlyPickup: pickupMoved,
  rideCancelledNoShow:
    'Your ride {{{rideCurrentScheduledPickupTime}}} has been cancelled due to not being at {{{rideScheduledPickupAddress}}} at the above time',
  rideCancelledAdmin:
    'Your ride {{{rideCurrentScheduledPickupTime}}} has been cancelled by an admin',
  rideCancelledDriver:
    'Your ride {{{rideCurrentScheduledPickupTime}}} has been cancelled by the driver',
  impossibleJourney:
    "Your ride {{{rideCurrentScheduledPickupTime}}} wasn't possible anymore due to a change of schedules, please rebook it if needed",
} satisfies Record<NotificationType, string>
