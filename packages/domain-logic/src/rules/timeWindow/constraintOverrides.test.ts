/*
 * Pins down how constraint overrides pass between the legacy form, with one entry per slot, and
 * the current form, with one entry per request. The small builders at the top make entries of
 * either form from the same numbers, so an expected value on one side can be written with the
 * builder of the other. The last block checks which override rule an estimate gets from its
 * configuration and its service.
 */
import { ConstraintOverrideRuleBuilder } from './ConstraintOverrideRuleBuilder'
import { ConstraintOverridesConverter } from './ConstraintOverridesConverter'
import { requestConstraintOverrideSchema } from '../../constraintOverride'

type Stored = Parameters<typeof ConstraintOverridesConverter.fromStoredOverrides>[0][number]

const constraint = { min: 1, desired: 2, max: 3 }
const pickup = (requestId: string, scheduledTs: number): Stored => ({
  type: 'absolute',
  slotType: 'pickup',
  requestId,
  scheduledTs,
  constraint: { type: 'absolute', ...constraint },
})
const dropoff = (requestId: string): Stored => ({
  type: 'relative',
  slotType: 'dropoff',
  requestId,
  newTimeInVehicle: 1200,
  constraint: { type: 'relative', maxOffset: 1800, direction: 'after' },
})
/**
 * The same figures as `pickup('c', 9)` and `dropoff('c')`: `newTimeInVehicle` 1200 answers to
 * `timeInVehicle`, and `maxOffset` 1800 to `maxTimeInVehicle`.
 */
const current: Stored = {
  type: 'request',
  requestId: 'c',
  pickupOverride: { scheduledTs: 9, constraint },
  timeInVehicleOverride: { timeInVehicle: 1200, maxTimeInVehicle: 1800 },
  hasPickupWindow: true,
  hasDropoffWindow: false,
}
const dutyEnd: Stored = { type: 'dutyEnd', dutyId: 'd', scheduledTs: 1, endRequestedTs: 2 }

test('stored overrides of both generations become current ones', () => {
  // Request `b` has two legacy pickups, and the later entry wins, so its `scheduledTs` ends as 2.
  // The current override stands last here but comes first in the result, ahead of the converted
  // ones.
  const stored = [pickup('b', 1), dropoff('a'), dutyEnd, pickup('b', 2), current]
  const { requestOverrides, dutyOverrides } =
    ConstraintOverridesConverter.fromStoredOverrides(stored)
  expect(dutyOverrides).toEqual([dutyEnd])
  expect(requestOverrides).toEqual([
    current,
    {
      type: 'request',
      requestId: 'b',
      pickupOverride: { scheduledTs: 2, constraint },
      hasPickupWindow: true,
      hasDropoffWindow: false,
    },
    {
      type: 'request',
      requestId: 'a',
      timeInVehicleOverride: { timeInVehicle: 1200, maxTimeInVehicle: 1800 },
      hasPickupWindow: false,
      hasDropoffWindow: false,
    },
  ])
  // `parse` throws on a value that the schema refuses, which fails the test.
  requestOverrides.forEach((override) => requestConstraintOverrideSchema.parse(override))
})

test('a current override becomes a legacy one for each slot', () => {
  const convert = ConstraintOverridesConverter.toLegacyRequestOverrides
  expect(convert(current, true, false)).toEqual({
    pickupOverride: pickup('c', 9),
    dropoffOverride: dropoff('c'),
  })
  // An absent slot must be null: `toEqual` would not accept undefined in its place.
  expect(convert({ ...current, pickupOverride: undefined }, true, true)).toEqual({
    pickupOverride: null,
    dropoffOverride: null,
  })
})

test('overrides of an estimate follow it when it becomes a request', () => {
  const replace = ConstraintOverridesConverter.replaceEstimateIdWithRequestIdForRequestToMatch
  expect(replace([{ requestId: 'e' }, { requestId: 'x' }], 'e', 'r')).toEqual([
    { requestId: 'r' },
    { requestId: 'x' },
  ])
})

describe('the rule for estimates', () => {
  const service = {
    organizationId: 'o',
    maxConstraintOverride: 3600,
    scheduledRequestFlexWindowType: 'automaticUsingSearchFlex',
  } as const
  const configured = {
    type: 'ConfigurableOverrides',
    includeCurrentRequest: true,
    includeMatchedRequests: false,
    excludeRequestIds: ['r'],
    dutyIdsToExtend: [],
  } as const
  const build = ConstraintOverrideRuleBuilder.buildForEstimates

  test('leaves the current request alone where windows are automatic', () => {
    const manual = { ...service, scheduledRequestFlexWindowType: 'manualWithNegotiation' } as const
    // The configuration asks for the current request, yet the automatic service turns that to
    // false; with `manual` the same configuration keeps true.
    expect(build(configured, service, {})).toMatchObject({
      type: 'Estimate',
      organizationIds: ['o'],
      includeCurrentRequest: false,
      includeMatchedRequests: false,
      excludeRequestIds: new Set(['r']),
    })
    expect(build(configured, manual, {})).toMatchObject({ includeCurrentRequest: true })
  })

  test('permits nothing, the standard, or what was built before', () => {
    const request = { type: 'Request', id: 1 } as const
    expect(build({ type: 'NoOverrides' }, service, {})).toEqual({ type: 'None' })
    expect(build({ type: 'StandardOverrides' }, service, {})).toMatchObject({
      maxOverride: 3600,
      includeMatchedRequests: true,
    })
    // `toBe` compares identity, so a rule that is already built must come back as the same object,
    // not as a copy.
    expect(build(request, service, {})).toBe(request)
  })
})
