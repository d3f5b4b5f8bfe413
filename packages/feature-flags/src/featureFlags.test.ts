/*
 * Guards the flag names and the groups built from them against accidental edits, by pinning
 * counts, order and a few irregular spellings.
 */
import {
  featureEntitlementExclusions,
  FeatureFlag,
  getPublicFeatureFlags,
  isRestrictedFeatureFlag,
  toBeRemovedSoonFeatureFlags,
} from './index'

test('the vocabulary is complete and keeps its irregular names', () => {
  const flags = Object.values(FeatureFlag)
  // The second number counts distinct values, so two keys sharing one value would lower it and
  // fail the test.
  expect([flags.length, new Set(flags).size]).toEqual([224, 224])
  // These values can't be worked out from their keys: one keeps its capital letter, another loses
  // 'App'. Tidying them up would change the strings that are compared elsewhere.
  expect(FeatureFlag).toMatchObject({
    Promos: 'promos',
    PhoneIvrEta: 'PhoneIvrEta',
    SMSRiderNotifications: 'smsRiderNotifications',
    DriverAppRouteDistanceOnly: 'driverRouteDistanceOnly',
    enableZelloInDriverApp: 'enableZelloInDriverApp',
  })
})

test('flags leave in the order of the vocabulary, and none of them is restricted', () => {
  const inOrder = Object.values(FeatureFlag).filter((flag) =>
    toBeRemovedSoonFeatureFlags.includes(flag),
  )
  // Also catches a flag listed twice, because inOrder holds each one once.
  expect(toBeRemovedSoonFeatureFlags).toEqual(inOrder)
  expect(toBeRemovedSoonFeatureFlags.filter(isRestrictedFeatureFlag)).toEqual([])
  // 98 is 19 flags to be removed plus 79 restricted ones; the two groups share none.
  expect([toBeRemovedSoonFeatureFlags.length, featureEntitlementExclusions.size]).toEqual([19, 98])
})

test('only the public flags are told, as often as they are listed', () => {
  expect(getPublicFeatureFlags(['riderPhonePin', 'promos', 'riderPhonePin'])).toEqual([
    'riderPhonePin',
    'riderPhonePin',
  ])
})
