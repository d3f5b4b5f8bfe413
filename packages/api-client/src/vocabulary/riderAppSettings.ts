/*
 * Names what an organisation can adjust in the rider app: the account entries and the trip modes
 * of the home screen.
 */
import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

/** The entries of the account menu and the settings list that an organisation can hide. */
export const RiderAppAccountListItem = defineEnum([
  'MyTrips',
  'Payments',
  'Organization',
  'Settings',
  'Announcements',
  'RiderGuide',
  'FAQ',
  'FeedbackMetro',
  'Legal',
  'SettingsFavorites',
  'SettingsGroupMemberships',
  'SettingsFleetAgreements',
  'SettingsNotificationChannel',
  'SettingsCases',
  'SettingsDefaultTripPreferenceRiders',
  'SettingsDefaultTripPreferenceA11yFeatures',
])
export type RiderAppAccountListItem = EnumValue<typeof RiderAppAccountListItem>

/**
 * Covers both kinds of trip together or either alone; there is no value for neither.
 */
export const HomeScreenTripMode = defineEnum([
  'scheduledAndLeaveNow',
  'scheduledOnly',
  'leaveNowOnly',
])
export type HomeScreenTripMode = EnumValue<typeof HomeScreenTripMode>
