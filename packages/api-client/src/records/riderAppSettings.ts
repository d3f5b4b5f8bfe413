import type { HomeScreenTripMode, RiderAppAccountListItem } from '../vocabulary/riderAppSettings'

export type RiderAppSettings = {
  restrictAccountCreationToAdminsOnly: boolean
  /** Entries hidden from riders. */
  accountListBlacklist?: RiderAppAccountListItem[] | null
  homeScreenTripMode?: HomeScreenTripMode
  /** By language code. */
  reviewDisclaimer?: Record<string, string>
}
