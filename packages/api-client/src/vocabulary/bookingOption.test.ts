import { extractEstimateId, findDesiredBookingOptionIndex, findFare } from './bookingOption'
import type { BookingOption } from '../records/bookingOption'
import type { EstimateOutput } from '../records/estimate'

const fare = { cost: 500, discount: 0, total: 500, currency: 'usd' as const }
const estimate = { id: 'estimate', fare } as EstimateOutput
const withoutDriver = { estimateId: 'unmatched', canCreateUnmatched: true }

const options: [what: string, BookingOption, id: string | undefined, fare: object | null][] = [
  [
    'a successful estimate',
    { resultType: 'successfulEstimate', payload: estimate },
    'estimate',
    fare,
  ],
  [
    'no drivers, with the ride as it would be',
    {
      resultType: 'noDriversAvailable',
      payload: { ...withoutDriver, theoreticalEstimate: estimate },
    },
    'unmatched',
    fare,
  ],
  ['no drivers', { resultType: 'noDriversAvailable', payload: withoutDriver }, 'unmatched', null],
  [
    'closed, whatever the payload holds',
    { resultType: 'outsideOfServiceHours', payload: { estimateId: 'closed', fare } as never },
    'closed',
    null,
  ],
  ['an option without a payload', { resultType: 'successfulEstimate' }, undefined, null],
]

test.each(options)('%s has its estimate and fare', (_what, option, id, expectedFare) => {
  expect(extractEstimateId(option)).toBe(id)
  expect(findFare(option)).toEqual(expectedFare)
})

test('the first desired window counts, and options without a window are passed over', () => {
  const window = { fromTs: 0, untilTs: 900, requestedTs: 0 }
  const other = { timeWindow: { ...window, isDesiredWindow: false } }
  const desired = { timeWindow: { ...window, isDesiredWindow: true } }
  expect(findDesiredBookingOptionIndex([{}, other, desired, desired])).toBe(2)
  expect(findDesiredBookingOptionIndex([{}, other])).toBe(-1)
})
