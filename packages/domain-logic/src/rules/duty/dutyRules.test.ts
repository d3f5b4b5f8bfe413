/*
 * Pins down the duty rules with small schedules: the order of slots, the places filled in from
 * neighbours, the grouping into stops, and the seats and equipment of a vehicle. Points share one
 * longitude, so a single latitude stands for a place. The helpers inside the suites build slots or
 * a new vehicle state for each use, because a state can't go on after a refusal.
 */
import { buildPoint } from '@quillon/geometry/geoJson'

import { SlotBinCalculator } from './SlotBinCalculator'
import { SlotListLocationExtractor } from './SlotListLocationExtractor'
import { SlotOrdering } from './SlotOrdering'
import { VehicleOccupancyState } from './VehicleOccupancyState'
import type { SlotType } from '../../slot'

/**
 * With the longitude fixed, distance depends on latitude alone: 0.001 degrees is about 122 m, or
 * 12.6 s at 35 km/h, and 0.0012 degrees about 15.1 s.
 */
const at = (latitude: number) => buildPoint(-73.5, latitude)

test('slots sort by time, type and id, those without a time last', () => {
  const slots = [
    ['untimed', 'pickup', null],
    ['break', 'driverBreak', 5],
    ['b', 'pickup', 5],
    ['a', 'pickup', 5],
    ['end', 'endLocation', 5],
    ['start', 'startLocation', 5],
    ['early', 'dropoff', 4],
  ] as const
  const sorted = SlotOrdering.sortSlots(
    slots.map(([id, type, scheduledTs]) => ({ id, type, scheduledTs })),
  )
  // Time 4 comes first whatever its type. At time 5 the type ranks decide, with `a` before `b` by
  // id, and the null time goes last.
  expect(sorted.map(({ id }) => id).join()).toBe('early,start,a,b,end,break,untimed')
})

describe('SlotListLocationExtractor', () => {
  // Leaving out the latitude makes a slot without a place.
  const populate = (...slots: [SlotType, number?][]) =>
    SlotListLocationExtractor.populateLocations(
      slots.map(([type, latitude]) => ({
        type,
        scheduledLocation: latitude === undefined ? undefined : at(latitude),
      })),
    ).map(({ scheduledLocation }) => scheduledLocation.coordinates[1])

  test('the same record may stand in the list twice', () => {
    const end = { type: 'endLocation' as const }
    const pickup = { type: 'pickup' as const, scheduledLocation: at(1) }
    // The neighbour is found by position. If slots were dropped by identity, both ends would go at
    // once and the last one would look past the end of the list.
    expect(SlotListLocationExtractor.extractLocations([pickup, end, end])).toEqual(
      [1, 1, 1].map(at),
    )
  })

  test('a start and an end take the place of their neighbour', () => {
    // The first start drops itself, finds the second start at index 0, drops that too and reaches
    // the pickup at 1.
    expect(
      populate(
        ['startLocation'],
        ['startLocation'],
        ['pickup', 1],
        ['dropoff', 2],
        ['endLocation'],
      ),
    ).toEqual([1, 1, 1, 2, 2])
    // With no place in the whole list the answer is empty, not an error.
    expect(populate(['startLocation'], ['endLocation'])).toEqual([])
  })

  test('a missing place that no neighbour can give is an error', () => {
    // The start drops itself and meets the end, now at index 0, which then looks at index -1.
    expect(() => populate(['startLocation'], ['endLocation'], ['pickup', 1])).toThrow(
      'Array index out of bounds',
    )
    // A pickup never borrows a place, even with a placed slot next to it.
    expect(() => populate(['pickup'], ['dropoff', 1])).toThrow(
      'Slot of type pickup should always have a scheduled location',
    )
  })
})

// Each row gives slots as type, latitude and time, then the expected number of slots per stop. In
// the chain, the third pickup is 12.6 s from the second but 25.1 s from the first, which is the
// one that counts.
test.each<[string, [SlotType, number, number][], number[]]>([
  [
    'one place at different times',
    [
      ['pickup', 45.5, 1],
      ['dropoff', 45.5, 2],
    ],
    [2],
  ],
  [
    '12.6 s apart at one time',
    [
      ['pickup', 45.5, 1],
      ['dropoff', 45.501, 1],
    ],
    [2],
  ],
  [
    '15.1 s apart at one time',
    [
      ['pickup', 45.5, 1],
      ['dropoff', 45.5012, 1],
    ],
    [1, 1],
  ],
  [
    '12.6 s apart at different times',
    [
      ['pickup', 45.5, 1],
      ['dropoff', 45.501, 2],
    ],
    [1, 1],
  ],
  [
    'a chain that leaves the first place',
    [
      ['pickup', 45.5, 1],
      ['pickup', 45.501, 1],
      ['pickup', 45.502, 1],
    ],
    [2, 1],
  ],
  [
    'around a break',
    [
      ['pickup', 45.5, 1],
      ['driverBreak', 45.5, 1],
      ['pickup', 45.5, 1],
    ],
    [1, 1, 1],
  ],
  ['none', [], []],
])('slots share a stop: %s', (_, slots, sizes) => {
  const bins = SlotBinCalculator.binByGeohash(
    slots.map(([type, latitude, scheduledTs]) => ({
      type,
      scheduledTs,
      scheduledLocation: at(latitude),
    })),
  )
  expect(bins.map((bin) => bin.slots.length)).toEqual(sizes)
})

describe('VehicleOccupancyState', () => {
  // Four seats and one wheelchair place, which takes two of those seats when used.
  const build = () =>
    new VehicleOccupancyState({
      capacityType: 'legacy',
      passengerSeats: 4,
      accessibilityFeatures: [{ type: 'wheelchair', count: 1, seatCost: 2 }],
    })
  const adults = (count: number) => [{ type: 'adult', count }] as const
  const wheelchair = [{ type: 'wheelchair', count: 1 }] as const

  test('seats and equipment run out, and the state ends there', () => {
    const state = build()
    expect(state.attemptPickup('a', { riders: adults(1), accessibilityFeatures: wheelchair })).toBe(
      true,
    )
    // One adult and the wheelchair's two seats leave 4 - 1 - 2 = 1, and no wheelchair place.
    expect([state.availableSeats, state.availableFeatures.get('wheelchair')]).toEqual([1, 0])
    // Two adults bring the one free seat to -1, so the request is refused and not recorded as on
    // board.
    expect(state.attemptPickup('b', { riders: adults(2), accessibilityFeatures: [] })).toBe(false)
    expect([...state.requestsOnBoard.keys()]).toEqual(['a'])
    // Even an empty request throws now, since the refusal before it ended the state.
    expect(() => state.attemptPickup('c', { riders: [], accessibilityFeatures: [] })).toThrow(
      'undefined state',
    )
  })

  test('equipment that is taken or missing refuses the request', () => {
    const state = build()
    state.attemptPickup('a', { riders: adults(1), accessibilityFeatures: wheelchair })
    // No seats are asked for here; the refusal comes from the wheelchair place already in use.
    expect(state.attemptPickup('b', { riders: [], accessibilityFeatures: wheelchair })).toBe(false)
    const stroller = [{ type: 'stroller', count: 1 }] as const
    // Needs a new state, as the one above has just refused a request.
    expect(build().attemptPickup('a', { riders: [], accessibilityFeatures: stroller })).toBe(false)
  })

  test('only seats can be followed', () => {
    // The seats may be missing here because the capacity type is checked first.
    expect(() => new VehicleOccupancyState({ capacityType: 'vehicleType' })).toThrow(
      'Unsupported vehicle type: vehicleType',
    )
  })
})
