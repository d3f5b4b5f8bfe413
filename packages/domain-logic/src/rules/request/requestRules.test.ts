/*
 * Pins down the request rules with fixed times and small tables: when rematching is allowed, how
 * stops add up their boarding time and how recorded events replace estimates. Times are in
 * seconds, and the clock is passed in where a result depends on it.
 */
import { BoardingTimeCalculator } from './BoardingTimeCalculator'
import { RequestSemantics } from './RequestSemantics'
import { RequestTimingCalculator } from './RequestTimingCalculator'

const NOW = 1_700_000_000
const MINUTE = 60

describe('RequestSemantics', () => {
  type Request = Parameters<typeof RequestSemantics.isRematchingAllowed>[0]
  const fleet = { externalDispatchFleetId: 'fleet' }

  // The pairs of rows differ in one fact where possible: the fleet turns an arriving request from
  // true to false, and an explicit `isExternallyDispatched: false` overrules the fleet again.
  test.each<[boolean, Partial<Request> & Pick<Request, 'status'>]>([
    [true, { status: 'accepted', ...fleet }],
    [true, { status: 'arriving' }],
    [false, { status: 'arriving', ...fleet }],
    [true, { status: 'arriving', ...fleet, isExternallyDispatched: false }],
    [true, { status: 'processing', ...fleet }],
    [false, { status: 'processing', dispatchStatus: null }],
    [true, { status: 'serviceDisruption', dispatchStatus: 'onHold' }],
    [false, { status: 'processing', dispatchStatus: 'awaitingDispatch' }],
    [false, { status: 'inProgress', dispatchStatus: 'onHold' }],
  ])('rematching is allowed (%s) for %j', (expected, request) => {
    // The empty history keeps the waiting time out of play, so the row that awaits dispatch is
    // refused for its dispatch status.
    expect(RequestSemantics.isRematchingAllowed({ statusChanges: [], ...request })).toBe(expected)
  })

  test('a request waits too long for its dispatch after 15 minutes', () => {
    const isTooLong = (waited: number) =>
      RequestSemantics.hasBeenInAwaitingDispatchForTooLong(
        { statusChanges: [{ dispatchStatus: 'awaitingDispatch', ts: NOW - waited }] },
        NOW,
      )
    // One second past the limit flips the answer, which pins the strict comparison.
    expect([isTooLong(15 * MINUTE), isTooLong(15 * MINUTE + 1)]).toEqual([false, true])
  })

  test('a request that was matched before keeps its window', () => {
    // The initial times are 0 on purpose of the check: a test for truth in place of the type check
    // would fail here.
    const matched = {
      status: 'processing',
      matchedPickupWindow: {},
      initialScheduledPickupTs: 0,
      initialScheduledDropoffTs: 0,
    } as const
    expect(RequestSemantics.isKeepingOriginalFlexWindow(matched)).toBe(true)
    expect(
      RequestSemantics.isKeepingOriginalFlexWindow({ ...matched, initialScheduledDropoffTs: null }),
    ).toBe(false)
  })

  test('the intent tells which end of the trip was asked for', () => {
    const arriveBy = RequestSemantics.wrapDesiredTime(NOW, 'arriveBy')!
    expect(RequestSemantics.getDesiredTs(arriveBy)).toBe(NOW)
    expect(RequestSemantics.buildRequestedTimes(arriveBy, 600)).toEqual({
      intentType: 'arriveBy',
      requestedPickupTs: NOW - 600,
      requestedDropoffTs: NOW,
    })
  })
})

describe('BoardingTimeCalculator', () => {
  const services = new Map([
    [
      'town',
      {
        baseBoardingTime: 30,
        accessibilityFeatures: [{ type: 'wheelchair', defaultExtraBoardingTime: 120 }] as const,
      },
    ],
    ['hills', { baseBoardingTime: 45, accessibilityFeatures: [] }],
  ])
  // Requests `c` and `d` both name a service without boarding info; the flag-down duty alone
  // spares `c` from the error.
  const requests = new Map([
    [
      'a',
      { serviceId: 'town', accessibilityFeatures: [{ type: 'wheelchair', count: 1 }] as const },
    ],
    ['b', { serviceId: 'hills', accessibilityFeatures: [{ type: 'stroller', count: 2 }] as const }],
    ['c', { serviceId: 'none', accessibilityFeatures: [], flagDownDutyId: 'duty' }],
    ['d', { serviceId: 'none', accessibilityFeatures: [] }],
  ])
  const breaks = new Map([['lunch', { breakLength: 600 }]])
  const logger = { warn: jest.fn() }
  const calculate = (...bins: { requestId?: string; driverBreakId?: string }[][]) =>
    BoardingTimeCalculator.calculateBoardingTimes(
      services,
      bins.map((slots) => ({ slots })),
      requests,
      breaks,
      logger,
    )

  test('a stop costs its longest base, and what each request and break adds', () => {
    const both = [{ requestId: 'a' }, { requestId: 'b' }]
    const others = [{ requestId: 'c' }, { driverBreakId: 'lunch' }]
    // The first stop takes the longer base of 45, 120 for the wheelchair and 2 × 60 for the
    // strollers, 285 in all. At the second the flagged-down request adds nothing and the break
    // 600.
    expect(calculate(both, others, both)).toEqual([285, 600, 0])
    // The stroller appears in the last bin too, yet one warning is logged because that bin isn't
    // evaluated.
    expect(logger.warn).toHaveBeenCalledTimes(1)
    expect(logger.warn.mock.calls[0]?.[0]).toBe(
      'Missing accessibility feature: {"type":"stroller","count":2}',
    )
  })

  test('a service without boarding info is named', () => {
    // The empty second bin is needed: were the request in the last bin, nothing would be thrown.
    expect(() => calculate([{ requestId: 'd' }], [])).toThrow(
      'Missing boarding info for service none',
    )
  })
})

describe('RequestTimingCalculator', () => {
  const planned = {
    estimatedPickupTime: { ts: 1000 },
    estimatedDropoffTime: { ts: 1700 },
    boardingTime: 60,
    travelDuration: 400,
    travelDurationFlexibility: 100,
  }

  // The allowance is 400 + 100 = 500. Without events, boarding ends at 1000 + 60 = 1060 and the
  // ride takes 1700 - 1060 = 640, which is 140 too long. In the third row the arrival is 2000 - 60
  // = 1940, so the ride takes 940. In the last row the pickup lies after the estimated drop-off
  // and both results stop at 0.
  test.each([
    [{}, 640, 140],
    [{ pickupArrivedTs: 1100 }, 540, 40],
    [{ pickupCompletedTs: 1000, dropoffCompletedTs: 2000 }, 940, 440],
    [{ pickupCompletedTs: 1500, dropoffArrivedTs: 1600 }, 100, 0],
    [{ pickupCompletedTs: 1800 }, 0, 0],
  ])('after %j the ride takes %i s, %i more than allowed', (events, travel, prolonged) => {
    const request = { ...planned, ...events }
    expect(RequestTimingCalculator.getTravelDuration(request)).toBe(travel)
    expect(RequestTimingCalculator.getProlongedDuration(request)).toBe(prolonged)
  })
})
