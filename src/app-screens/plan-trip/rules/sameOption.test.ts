import { findSameOption } from './sameOption'
import type { TripOptionRecord } from './TripOptionRecord'

/** "1,ride@10" goes at ten with line 1 and then a ride; "flex" is the service of that name. */
function optionOf(text: string): TripOptionRecord {
  const [vehicles = '', time] = text.split('@')
  if (!time) return { id: text, estimate: { serviceId: text } } as TripOptionRecord
  const legs = vehicles.split(',').map((line) => ({ mode: 'bus', routeGtfsId: line }))
  const journeyOption = { scheduledStartTs: Number(time), legs: [{ mode: 'walk' }, ...legs] }
  return { id: text, journeyOption } as TripOptionRecord
}

test.each([
  ['1,ride@10', 'flex 1@10 1,ride@12 1,ride@11', '1,ride@11'],
  ['1@10', '1@9 1@10', '1@10'],
  ['1@10', 'flex 2@10', undefined],
  ['flex', '1@10 saver flex', 'flex'],
])('who has chosen %s finds among "%s" %s', (chosen, offered, expected) => {
  const options = offered.split(' ').map(optionOf)
  expect(findSameOption(options, optionOf(chosen))?.id).toBe(expected)
})
