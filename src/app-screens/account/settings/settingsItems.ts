import { RiderAppAccountListItem } from '@quillon/api-client/vocabulary/riderAppSettings'
import { FeatureFlag } from '@quillon/feature-flags/FeatureFlag'

import { routeTo } from '@/app-core/routing/navigation'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { st } from '@/locales'

import type { SettingsEntry } from '../list/SettingsItem'

export function buildSettingsItems(): SettingsEntry[] {
  const texts = st.screens.account
  const notifications: SettingsEntry = {
    id: RiderAppAccountListItem.SettingsNotificationChannel,
    icon: 'comment',
    title: texts.notificationChannel(),
    onPress: () => routeTo('NotificationChannel'),
  }
  return [
    {
      id: RiderAppAccountListItem.SettingsFavorites,
      icon: 'heart',
      title: texts.favoriteLocations(),
      onPress: () => routeTo('FavoritesList'),
    },
    {
      id: RiderAppAccountListItem.SettingsGroupMemberships,
      icon: 'people-group',
      title: texts.groupMemberships(),
      onPress: () => routeTo('GroupMembershipsList'),
    },
    {
      id: RiderAppAccountListItem.SettingsFleetAgreements,
      icon: 'car-bus',
      title: texts.fleetAgreements(),
      onPress: () => routeTo('FleetAgreementList'),
    },
    ...(AuthenticatorHelper.hasFeatureFlag(FeatureFlag.LanguageAndChannelPreferences)
      ? [notifications]
      : []),
    {
      id: RiderAppAccountListItem.SettingsCases,
      icon: 'folder-open',
      title: texts.cases(),
      onPress: () => routeTo('Cases'),
    },
  ]
}

/** What new trips start with. */
export function buildPreferenceItems(): SettingsEntry[] {
  const { riders, accessibilityFeatures } = st.screens.defaultTripPreferences
  return [
    {
      id: RiderAppAccountListItem.SettingsDefaultTripPreferenceRiders,
      icon: 'user-plus',
      title: riders(),
      onPress: () => routeTo('DefaultRiderOptions'),
    },
    {
      id: RiderAppAccountListItem.SettingsDefaultTripPreferenceA11yFeatures,
      icon: 'wheelchair',
      title: accessibilityFeatures(),
      onPress: () => routeTo('DefaultAccessibilityOptions'),
    },
  ]
}
