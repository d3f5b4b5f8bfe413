import type { BookingOption, BookingOptions } from '@quillon/api-client/records/bookingOption'
import type { JourneyOption } from '@quillon/api-client/records/journeyOption'

import { getScheduledEstimates, isJourneyOver } from './offers'
import type { AlternateEstimate } from './TripOptionRecord'

const estimateAt = (hour: number) =>
  ({ id: `at ${hour}`, estimatedPickupTime: { ts: hour } }) as AlternateEstimate

/** "9" is a ride at nine, "9-" none, "9?" one that may still find a vehicle; "!" marks the asked time. */
function answerOf(text: string): BookingOptions {
  const bookingOptions = text.split(' ').map((word): BookingOption => {
    const hour = parseInt(word, 10)
    const timeWindow = {
      fromTs: hour,
      untilTs: hour,
      requestedTs: hour,
      isDesiredWindow: word.includes('!'),
    }
    const theoreticalEstimate = estimateAt(hour)
    const canCreateUnmatched = word.includes('?')
    return /[-?]/.test(word)
      ? {
          resultType: 'noDriversAvailable',
          payload: { estimateId: '', theoreticalEstimate, canCreateUnmatched },
          timeWindow,
        }
      : { resultType: 'successfulEstimate', payload: estimateAt(hour), timeWindow }
  })
  return { bookingOptions }
}

test.each([
  ['10 9! 8', 'at 9', 'at 9'],
  ['11 10 9-! 8 7', 'at 10', 'at 8'],
  ['9-! 8', 'at 8', 'at 8'],
  ['10- 9?! 8?', 'at 9', 'at 9'],
  ['10? 9-! 8-', undefined, undefined],
  ['11 10 9-', 'at 10', 'at 10'],
])('of "%s" riders who leave get %s, those who arrive %s', (text, leaving, arriving) => {
  expect(getScheduledEstimates(answerOf(text), true)?.id).toBe(leaving)
  expect(getScheduledEstimates(answerOf(text), false)?.id).toBe(arriving)
})

test('an answer without any option offers nothing', () => {
  expect(getScheduledEstimates({}, true)).toBeNull()
})

const walk = { mode: 'walk', duration: 300 }
const ride = { mode: 'onDemand', startTs: 1000, estimate: { estimatedPickupTime: { maxTs: 1200 } } }
const bus = { mode: 'bus', startTs: 1000 }

test.each([
  ['a ride, until its window ends', [ride, bus], 1200],
  ['a bus, as long as the walk there leaves time for it', [walk, bus, ride], 700],
  ['a walk, a little later, too', [walk], 1300],
])('riders can take %s', (_case, legs, lastTs) => {
  const journey = { legs, scheduledStartTs: 1000 } as JourneyOption
  expect([lastTs, lastTs + 1].map((nowTs) => isJourneyOver(journey, nowTs))).toEqual([false, true])
})
