import type { CustomLinkType } from '@quillon/api-client/vocabulary/customLink'

import type { Agency, World } from '../core/World'

const customLinks = [
  ['Call the dispatch', 'phoneNumber', '+1 514 555 0100'],
  ['Timetables and fares', 'webUrl', 'https://example.org/ferrow-transit/fares'],
  ['Write to us', 'emailAddress', 'riders@example.org'],
] as const satisfies [name: string, type: CustomLinkType, value: string][]

/** What an organisation and its first rider have set up around the trips. */
export function addAccountInUse(world: World, agency: Agency) {
  agency.organization.featureFlags.push(
    'languageAndChannelPreferences',
    'smsRiderNotifications',
    'voiceNotifications',
  )
  const [rider] = agency.riders.all
  agency.riders.change(rider!, {
    defaultRiders: [
      { type: 'adult', count: 1 },
      { type: 'child', count: 2 },
    ],
    defaultAccessibilityFeatures: [{ type: 'stroller', count: 1 }],
    languagePreference: 'fr',
  })
  for (const [name, type, value] of customLinks) {
    const { id, createdAt } = world.stamp()
    agency.customLinks.add({ id, createdAt, name, type, value })
  }
}
