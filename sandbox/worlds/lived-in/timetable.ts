import type { Agency, World } from '../../core/World'
import { buildLine } from '../../transit/busLines'
import { buildTrips, timetableAt } from '../../transit/trips'
import { addBusAlert } from '../builders/busAlert'

/** What feeds have where something has no end. */
const largestNumber = 2 ** 64

/** Of another operator, whose numbers are its own: white on white, and often cancelled. */
const hillsLine = () =>
  buildLine({
    id: 'alder-hills:1',
    shortName: '1',
    color: 'FFFFFF',
    textColor: 'FFFFFF',
    minutesBetweenBuses: 12,
    at: [
      'Ferrow Station',
      'Town Hall',
      'Market Hall',
      'Community Centre',
      'Green Basket',
      'Eastgate Park and Ride',
    ],
  })

/** It has no number and no colour, and goes back by the street that it came by. */
const roundTrip = () =>
  buildLine({
    id: 'ferrow:round-trip',
    longName: 'Old Town Round Trip',
    textColor: 'FFFFFF',
    minutesBetweenBuses: 15,
    at: [
      'Ferrow Station',
      'Town Hall',
      'Market Hall',
      'Post Office',
      'Community Centre',
      'Town Hall',
      'Ferrow Station',
    ],
  })

/** Its names are black on dark blue. */
const ferry = () =>
  buildLine({
    id: 'ferrow:ferry',
    longName: 'Harbour Ferry',
    mode: 'FERRY',
    color: '1E2A5A',
    textColor: '000000',
    minutesBetweenBuses: 30,
    at: ['Harbour Ferry Terminal', 'Lakeside Pool'],
  })

/** Beside the town's tidy lines some as real timetables and live feeds have them. */
export function addRealTimetable(world: World, agency: Agency) {
  const { featureFlags, timezone } = agency.organization
  for (const flag of ['multimodal', 'riderGtfsScheduleViewer'] as const) {
    if (!featureFlags.includes(flag)) featureFlags.push(flag)
  }

  const [, , tomorrow] = timetableAt(world.clock.now(), timezone).days
  const hills = hillsLine()
  const closed = hills.patterns[0].stops.find(({ name }) => name === 'Community Centre')!
  agency.otherBuses.push(
    ...buildTrips(hills).map((trip, index) => ({
      ...trip,
      isCancelled: index % 3 === 0,
      leavesOut: { stopId: closed.id, untilTs: tomorrow! },
    })),
    ...buildTrips(roundTrip()).map((trip, index) => ({ ...trip, isUnplaced: index % 2 === 0 })),
    ...buildTrips(ferry()),
  )
  addBusAlert(world, agency, {
    line: hills.id,
    alertHeaderText: 'Seats are few until further notice',
    alertDescriptionText: 'Please let those sit who need it.',
    alertSeverityLevel: 'INFO',
    effectiveStartDate: world.clock.now(),
    effectiveEndDate: largestNumber,
  })
  addBusAlert(world, agency, {
    line: hills.id,
    stop: closed.name,
    alertHeaderText: 'No stop at the Community Centre today',
    alertEffect: 'DETOUR',
    alertSeverityLevel: 'WARNING',
    effectiveEndDate: tomorrow! - 1,
  })
}
