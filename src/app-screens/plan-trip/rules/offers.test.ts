import type { BookingOption, BookingOptions } from '@quillon/api-client/records/bookingOption'

import { getImmediateEstimate, getScheduledEstimates } from './offers'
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

test('a trip for now keeps to the time that the rider has picked', () => {
  const alternates = [9, 10, 11].map(estimateAt)
  expect(getImmediateEstimate(alternates)?.id).toBe('at 9')
  expect(getImmediateEstimate(alternates, estimateAt(10.2))?.id).toBe('at 10')
})
