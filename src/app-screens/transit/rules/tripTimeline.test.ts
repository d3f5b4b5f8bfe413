import type { RealtimeTripUpdate } from '@quillon/gtfs-client/schemas'

import { buildTimeline, getTimesOf } from './tripTimeline'

/** Stops by their letters; "*" is the row that shows and hides, small letters tell a departure. */
function draw(trip: string, stopId: string, arePreviousShown: boolean) {
  const departures = [...trip].map((id) => ({ stopId: id }) as RealtimeTripUpdate)
  const { items } = buildTimeline(departures, stopId, arePreviousShown)
  expect(new Set(items.map(({ key }) => key)).size).toBe(items.length)
  return items
    .map((item) => {
      if (item.type === 'action') return '*'
      return item.isLater ? item.departure.stopId : item.departure.stopId.toLowerCase()
    })
    .join('')
}

test.each([
  ['the fourth stop', 'ABCDE', 'D', '*DE', 'abc*DE'],
  ['the first stop', 'ABCDE', 'A', 'aBCDE', 'aBCDE'],
  ['a stop of another trip', 'ABCDE', 'X', 'aBCDE', 'aBCDE'],
  ['a round trip', 'ABCA', 'C', '*CA', 'ab*CA'],
])('%s', (_case, trip, stopId, folded, unfolded) => {
  expect(draw(trip, stopId, false)).toBe(folded)
  expect(draw(trip, stopId, true)).toBe(unfolded)
})

test('who waits for tomorrow’s bus isn’t told that it is cancelled because today’s was', () => {
  const times = { serviceDay: 1, isRealtime: true, delay: 60, realtimeState: 'CANCELED' }
  const departures = [times as RealtimeTripUpdate]
  const states = [1, 2, undefined].map((day) => getTimesOf(day, departures)[0]!.realtimeState)
  expect(states).toEqual(['CANCELED', 'SCHEDULED', 'CANCELED'])
})
