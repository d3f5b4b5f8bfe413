/*
 * Checks shared vocabulary through the package's index: counting riders, guaranteed windows,
 * tipping, and what the schemas accept. The schema cases run through one table, where each row
 * gives a value and whether it must pass. The last test holds literal values that other code may
 * compare with.
 */
import {
  EngineNullOverride,
  legacyRequestConstraintOverrideSchema,
  PaymentMethodUtils,
  requestConstraintOverrideSchema,
  RiderSemantics,
  RiderTypeSchema,
  TimeRuleDays,
  timeRuleOverrideSchema,
  timeRuleSchema,
  usesGuaranteedWindows,
} from './index'

test('riders are counted as they stand and listed as whole people', () => {
  // The count keeps fractions, 2.5 + 1 + 0 = 3.5, while the list rounds down to two adults and
  // leaves out the senior with a count of 0.
  const riders = [
    { type: 'adult', count: 2.5 },
    { type: 'child', count: 1 },
    { type: 'senior', count: 0 },
  ] as const
  expect(RiderSemantics.getNumRiders(riders)).toBe(3.5)
  expect(RiderSemantics.getNumRiders(undefined)).toBe(0)
  expect(RiderSemantics.enumerateRiders(riders)).toEqual(['adult', 'adult', 'child'])
})

test('only manual windows are guaranteed', () => {
  expect(usesGuaranteedWindows({ scheduledRequestFlexWindowType: 'manualWithNegotiation' })).toBe(
    true,
  )
  expect(usesGuaranteedWindows({})).toBe(false)
})

test('cards, also of a new brand, and direct debit can carry a tip, accounts and the wallet cannot', () => {
  const brands = ['visa', 'mastercard', 'elo', 'unknown', 'sepa', 'nimoca', 'gopass', 'wallet']
  // The order of `brands` matters: the first five are those that can carry a tip, so a new entry
  // must go on the right side of that cut.
  expect(brands.filter(PaymentMethodUtils.isTippingSupported)).toEqual(brands.slice(0, 5))
})

/**
 * The smallest override that passes: both window flags are required, while the overrides
 * themselves may be left out.
 */
const requestOverride = {
  type: 'request',
  requestId: 'r1',
  hasPickupWindow: true,
  hasDropoffWindow: false,
}
const legacyAbsolute = {
  type: 'absolute',
  slotType: 'pickup',
  requestId: 'r1',
  scheduledTs: 1000,
  constraint: { type: 'absolute', min: 940, desired: 1000, max: 1060 },
}
const legacyRelative = {
  type: 'relative',
  slotType: 'dropoff',
  requestId: 'r1',
  newTimeInVehicle: 600,
  constraint: { type: 'relative', maxOffset: 900, direction: 'after' },
}

// Names are matched by case, and a negative count passes the rider schema. An override may be
// absent but not null, and a window flag may not be undefined. `routeStop` is a valid slot type
// elsewhere, yet a legacy window refuses it.
test.each([
  ['a rider type', RiderTypeSchema, { type: 'adult', count: -1 }, true],
  ['a rider type in another case', RiderTypeSchema, { type: 'Adult', count: 1 }, false],
  ['everyday hours', timeRuleSchema, { startTs: 0, endTs: 3600, days: 'everyday' }, true],
  ['hours of no day', timeRuleSchema, { startTs: 0, endTs: 3600, days: 'Everyday' }, false],
  ['a closed day', timeRuleOverrideSchema, { date: '2024-12-25', rules: [] }, true],
  ['an override', requestConstraintOverrideSchema, requestOverride, true],
  [
    'an override that leaves a window open',
    requestConstraintOverrideSchema,
    { ...requestOverride, hasDropoffWindow: undefined },
    false,
  ],
  [
    'a null override',
    requestConstraintOverrideSchema,
    { ...requestOverride, pickupOverride: null },
    false,
  ],
  ['a legacy window', legacyRequestConstraintOverrideSchema, legacyAbsolute, true],
  ['a legacy offset', legacyRequestConstraintOverrideSchema, legacyRelative, true],
  [
    'a legacy window of a route stop',
    legacyRequestConstraintOverrideSchema,
    { ...legacyAbsolute, slotType: 'routeStop' },
    false,
  ],
  ['a current override as legacy', legacyRequestConstraintOverrideSchema, requestOverride, false],
])('%s is checked', (_, schema, value, accepted) => {
  // `safeParse` reports a refusal in its result instead of throwing, so one assertion serves both
  // outcomes.
  expect(schema.safeParse(value).success).toBe(accepted)
})

test('constants that travel to the dispatch engine', () => {
  expect(EngineNullOverride).toEqual({ type: 'None' })
  expect(TimeRuleDays.EveryDay).toBe('everyday')
})
