/*
 * Checks the time windows and the longest ride of a request before and after it is matched, then
 * the questions that scheduling asks of them. Times are offsets from the base `T` in seconds, so
 * an expected window shows which walks, buffers and flexes went into it. The local helpers
 * `arriveBy` and `leaveAt` fill in the long argument lists and leave open what a test varies. The
 * last test covers windows that were stored earlier and are read again at a later time.
 */
import { RequestConstraintsBuilder } from './RequestConstraintsBuilder'
import { RequestConstraintsTransformer } from './RequestConstraintsTransformer'
import { RequestConstraintUtils } from './RequestConstraintUtils'

type Unmatched = Parameters<typeof RequestConstraintsBuilder.buildForUnmatched>
type Matched = Parameters<typeof RequestConstraintsBuilder.buildForMatched>

/**
 * `satisfies` checks the fixture against the builder's parameter but keeps the literal type of the
 * window setting.
 */
const automatic = {
  scheduledRequestFlexWindowType: 'automaticUsingSearchFlex',
  buildNextAvailableRequestsForNow: false,
  arriveByWindowsBuffer: 120,
  recurringTripArriveByWindowsBuffer: 240,
  baseBoardingTime: 60,
  accessibilityFeatures: [],
} satisfies Unmatched[2]
const manual = { ...automatic, scheduledRequestFlexWindowType: 'manualWithNegotiation' } as const

const ride = {
  id: 'request',
  serviceId: 'service',
  accessibilityFeatures: [],
  travelDuration: 900,
  travelDurationFlexibility: 300,
}

const T = 100_000
const MINUTE = 60
const window = (min: number, desired: number, max: number) => ({ min, desired, max })

describe('before a match', () => {
  const walks = {
    estimateCreatedTs: T + 5 * MINUTE,
    maxPickupWalkingDuration: 4 * MINUTE,
    maxDropoffWalkingDuration: 2 * MINUTE,
  }

  // On the automatic service the pickup is no earlier than the creation of the estimate plus the
  // walk: 5 + 4 = 9 minutes after `T`. A request for `T` + 60 is beyond that, so it gets 64 when
  // the walk is still to be added and 60 when it is already counted. The manual service has no
  // such floor and gives 4 or 0.
  test.each([
    ['automatic, ten minutes from now', automatic, T, false, T + 9 * MINUTE],
    ['automatic, with the walk counted', automatic, T, true, T + 9 * MINUTE],
    ['automatic, for later', automatic, T + 60 * MINUTE, false, T + 64 * MINUTE],
    [
      'automatic, for later with the walk counted',
      automatic,
      T + 60 * MINUTE,
      true,
      T + 60 * MINUTE,
    ],
    ['agreed with the rider', manual, T, false, T + 4 * MINUTE],
    ['agreed, with the walk counted', manual, T, true, T],
  ])('a pickup is wanted: %s', (_, service, requestedPickupTs, isWalkIncluded, desired) => {
    const constraints = RequestConstraintsBuilder.buildForUnmatched(
      { intentType: 'leaveAt', requestedPickupTs, searchFlexBackward: 100, searchFlexForward: 200 },
      ride,
      service,
      walks,
      isWalkIncluded,
      service.scheduledRequestFlexWindowType,
      false,
      false,
    )
    expect(constraints).toEqual({
      type: 'withPickupWindow',
      pickupWindow: window(desired - 100, desired, desired + 200),
      dropoffWindow: null,
      maxTimeInVehicle: 1200,
    })
  })

  // `more` is spread last, so it can replace the fields above it; its type is plain `object`, so
  // the compiler does not check its keys. The requested drop-off lies two minutes after `T` and
  // the walk from it takes two, which makes `T` the last moment to leave the vehicle.
  const arriveBy = (
    service: Unmatched[2],
    flex: number,
    more: object = {},
    usesV2Windows = false,
    request: Unmatched[1] = ride,
  ) =>
    RequestConstraintsBuilder.buildForUnmatched(
      {
        intentType: 'arriveBy',
        requestedDropoffTs: T + 2 * MINUTE,
        searchFlexBackward: flex,
        searchFlexForward: 0,
        ...more,
      },
      request,
      service,
      walks,
      false,
      service.scheduledRequestFlexWindowType,
      usesV2Windows,
      false,
    )

  test('the rider wants to arrive a little before the last moment', () => {
    // The desired time is 300 seconds before the last moment, or 1800 on the manual service, but
    // not before the window opens: a flex of 120 holds it at `T` - 120.
    expect(arriveBy(automatic, 120).dropoffWindow).toEqual(window(T - 120, T - 120, T))
    expect(arriveBy(automatic, 3600).dropoffWindow?.desired).toBe(T - 300)
    expect(arriveBy(manual, 3600)).toMatchObject({
      type: 'withDropoffWindow',
      dropoffWindow: { desired: T - 1800 },
    })
  })

  test('a pickup window of its own is planned back from the drop-off', () => {
    const own = { arriveByPickupConstraintType: 'window', arriveByPickupConstraintFlex: 300 }
    // The ride, boarding twice and the buffer come before the last drop-off.
    const latest = T - 900 - 120 - 120
    expect(arriveBy(automatic, 601, own)).toEqual({
      type: 'withTwoWindows',
      pickupWindow: window(latest - 300, latest - 300, latest),
      dropoffWindow: window(T - 601, T - 300, T),
      maxTimeInVehicle: 1200,
    })
    const recurring = { ...ride, isRecurring: true }
    // A recurring trip takes the buffer of 240 in place of 120, so its last pickup is 120 seconds
    // earlier.
    expect(arriveBy(automatic, 601, own, true, recurring).pickupWindow?.max).toBe(latest - 120)
    // The second form: ride, detour and boarding come before the middle of the drop-off window.
    const earliest = T - 300 - 1200 - 120
    // No `arriveByPickupConstraintFlex` is given here, and the width of the pickup window equals
    // the search flex of 600.
    expect(
      arriveBy(automatic, 600, { arriveByPickupConstraintType: 'window' }, true).pickupWindow,
    ).toEqual(window(earliest, earliest, earliest + 600))
  })
})

describe('after a match', () => {
  const accepted = {
    ...ride,
    acceptedFlexBackward: 100,
    acceptedFlexForward: 200,
    initialScheduledPickupTs: T + 500,
    initialScheduledDropoffTs: T + 2000,
  }
  const forNow = { ...automatic, buildNextAvailableRequestsForNow: true }
  const leaveAt = (
    endpoint: Matched[0]['endpoint'],
    service: Matched[2],
    more: Partial<Matched[1]> = {},
  ) =>
    RequestConstraintsBuilder.buildForMatched(
      { intentType: 'leaveAt', requestedPickupTs: T, endpoint },
      { ...accepted, ...more },
      service,
      false,
      false,
    ).pickupWindow

  test('the pickup window stands around the requested or the promised time', () => {
    // The accepted flexes of 100 and 200 apply to both windows; what differs is the time in the
    // middle, `T` + 500 as promised or `T` as requested.
    const promised = window(T + 400, T + 500, T + 700)
    const requested = window(T - 100, T, T + 200)
    expect(leaveAt('scheduled', automatic)).toEqual(promised)
    expect(leaveAt('nextAvailable', manual)).toEqual(promised)
    expect(leaveAt('scheduled', manual)).toEqual(requested)
    expect(leaveAt('scheduled', automatic, { recurrenceId: 'r' })).toEqual(requested)
    // The two sources are mixed here: the window opens and centres on the requested time but
    // closes 200 seconds after the promised one, at `T` + 700.
    expect(leaveAt('nextAvailable', forNow)).toEqual(window(T - 100, T, T + 700))
  })

  test('a promised time that is missing is an error', () => {
    expect(() => leaveAt('nextAvailable', forNow, { initialScheduledPickupTs: null })).toThrow(
      'Internal Server Error: Building matched constraints without initial scheduled timestamp',
    )
  })

  // On the manual service the desired drop-off falls on the opening of the window, `T` - 100, and
  // not on the requested time itself.
  test.each([
    [automatic, window(T + 1900, T + 2000, T + 2200)],
    [manual, window(T - 100, T - 100, T + 200)],
  ])(
    'the drop-off window stands around the requested or the promised time',
    (service, expected) => {
      const constraints = RequestConstraintsBuilder.buildForMatched(
        { intentType: 'arriveBy', requestedDropoffTs: T, endpoint: 'scheduled' },
        accepted,
        service,
        false,
        false,
      )
      expect(constraints.dropoffWindow).toEqual(expected)
    },
  )
})

describe('constraints answer what scheduling asks', () => {
  const pickupWindow = window(100, 150, 200)
  const dropoffWindow = window(1000, 1100, 1200)
  const build = RequestConstraintUtils.toValidConstraints

  // The side without a window is derived from the other. With the pickup window, the earliest
  // drop-off is 100 + 300 = 400 and the latest 200 + 500 = 700. With the drop-off window, the
  // earliest pickup is 1000 - 500 = 500, the latest 1200 - 300 = 900, and the desired one 1100 -
  // 300 = 800.
  test.each([
    ['a pickup window', build(pickupWindow, null, 500), [100, 200, 400, 700, 150, 500]],
    ['a drop-off window', build(null, dropoffWindow, 500), [500, 900, 1000, 1200, 800, 500]],
    ['two windows', build(pickupWindow, dropoffWindow, 500), [100, 200, 1000, 1200, 150, null]],
  ])('with %s', (_, constraints, expected) => {
    const utils = RequestConstraintUtils
    expect([
      utils.getEarliestSchedulablePickupTs(constraints),
      utils.getLatestSchedulablePickupTs(constraints, 300),
      utils.getEarliestSchedulableDropoffTs(constraints, 300),
      utils.getLatestSchedulableDropoffTs(constraints, 50),
      utils.getDesiredPickupTs(constraints, 300),
      utils.getMaxTimeInVehicle(constraints, {}, false, true),
    ]).toEqual(expected)
  })

  test('the second form of two windows bounds the ride as well', () => {
    const constraints = build(pickupWindow, dropoffWindow, 500)
    const getMax = RequestConstraintUtils.getMaxTimeInVehicle
    expect(getMax(constraints, {}, true, false)).toBe(500)
    // A recurring trip gets no bound on the ride, although the constraints hold 500.
    expect(getMax(constraints, { recurrenceId: 'r' }, true, false)).toBeNull()
  })

  test('one window alone needs a longest ride', () => {
    // Without a longest ride, a single window would leave the other end of the trip unbounded; two
    // windows bound both ends by themselves.
    expect(() => build(pickupWindow, null, null)).toThrow('Invalid request constraints')
    expect(build(pickupWindow, dropoffWindow, null).type).toBe('withTwoWindows')
  })
})

test('a stored pickup time that has passed moves to now', () => {
  const request = {
    ...ride,
    flagDownDutyId: 'duty',
    unmatchedPickupWindow: window(T - 50, T, T + 50),
    unmatchedDropoffWindow: null,
  }
  // The whole window moves by 100 seconds, so that its desired time is now and its width stays.
  // For a flagged-down ride, 86400 takes the place of the usual flexibility of 300.
  expect(RequestConstraintsTransformer.transformForUnmatched(request, T + 100)).toMatchObject({
    pickupWindow: window(T + 50, T + 100, T + 150),
    maxTimeInVehicle: 900 + 86400,
  })
  expect(
    RequestConstraintsTransformer.transformForUnmatched(request, T - 100).pickupWindow,
  ).toEqual(request.unmatchedPickupWindow)
})
