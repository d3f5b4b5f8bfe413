import type { TimeRuleDays } from '@quillon/domain-logic/timeRule'

import { signIn } from '@/testing/signIn'
import { startPlatform } from '@/testing/startPlatform'

import { createRecurrence } from './createRecurrence'

const platform = startPlatform()
const { agency, rider } = signIn(platform)
const location = { type: 'Point' as const, coordinates: [-74.2, 45.36] as [number, number] }

const repeatOn = (day: TimeRuleDays, riderCount = 1) =>
  createRecurrence({
    riderId: rider.id,
    serviceId: agency.services.all[0]!.id,
    requestedPickupAddress: 'Here',
    requestedPickupLocation: location,
    requestedDropoffAddress: 'There',
    requestedDropoffLocation: location,
    outboundTimeIntent: 'leaveAt',
    outboundTime: 3600,
    riders: [{ type: 'adult', count: riderCount }],
    startDate: '2027-01-04',
    endDate: null,
    days: [day],
  })

test('each series is created once, also when it is asked for again or another one is under way', async () => {
  await Promise.all([repeatOn('sunday'), repeatOn('tuesday')])
  await repeatOn('sunday')
  expect(agency.recurrences.all.map(({ days }) => days[0])).toEqual(['sunday', 'tuesday'])
  // A seat more is another series.
  await repeatOn('sunday', 2)
  expect(agency.recurrences.all).toHaveLength(3)
})

test('a series that the agency has ended is created anew', async () => {
  await repeatOn('monday')
  const ended = agency.recurrences.all.at(-1)!
  agency.recurrences.change(ended, { status: 'deactivated' })
  await repeatOn('monday')
  expect(agency.recurrences.all.at(-1)).toMatchObject({ days: ['monday'], status: 'active' })
})
