import type { MultimodalJourneySummary } from '@quillon/api-client/records/journey'
import type { Request } from '@quillon/api-client/records/request'
import { HOUR } from '@quillon/time/units'

import { mergeTrips } from './mergeTrips'
import { ScheduledTripHelper } from './ScheduledTripHelper'

const request = (id: string, ts: number, from = 'A', to = 'B') =>
  ({
    id,
    estimateId: id,
    requestedPickupTs: ts,
    scheduledPickupAddress: from,
    scheduledDropoffAddress: to,
  }) as Request

/** One that the platform hasn't planned anew since it was booked. */
const journey = (id: string, ts: number) =>
  ({
    id,
    requestedTs: ts,
    initialScheduledStartTs: ts,
    requestedStartAddress: 'A',
    requestedEndAddress: 'B',
  }) as MultimodalJourneySummary

test.each([
  ['ASC', ['journey 1', 'request 1', 'request 2', 'journey 3']],
  ['DESC', ['journey 3', 'request 2', 'journey 1', 'request 1']],
] as const)('rides and journeys make one list by time: %s', (direction, ids) => {
  const journeys = [journey('journey 3', 3), journey('journey 1', 1)]
  const requests = [request('request 2', 2), request('request 1', 1)]
  expect(mergeTrips(journeys, requests, direction).map(({ id }) => id)).toEqual(ids)
})

test.each([
  ['back within half a day', 9.5, 'B', 'A', true],
  ['back half a day later', 12, 'B', 'A', false],
  ['to a third place', 2, 'B', 'C', false],
])('a trip %s', (_case, hours, from, to, isRelated) => {
  const outing = request('outing', 8 * HOUR)
  const other = request('other', (8 + hours) * HOUR, from, to)
  expect(ScheduledTripHelper.hasRelatedTrip(outing, [outing, other])).toBe(isRelated)
})
