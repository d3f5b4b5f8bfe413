import { act, render, screen } from '@testing-library/react-native'

import { Time } from '@quillon/time/Time'

import { GtfsClientBuilder } from '@/app-core/clients/GtfsClientBuilder'
import { queryClient } from '@/app-core/queries/queryClient'
import type { TimelineJourney, TimelineLeg } from '@/app-screens/booked-trips/rules/TimelineJourney'
import type { OptionLeg } from '@/app-screens/plan-trip/rules/TripOptionRecord'
import { PhonedBusStore } from '@/app-screens/plan-trip/stores/PhonedBusStore'
import { ServiceStore } from '@/app-screens/plan-trip/stores/ServiceStore'
import { QueryCache } from '@/testing/QueryCache'
import { signIn } from '@/testing/signIn'
import { startPlatform } from '@/testing/startPlatform'

import { JourneyTimeline } from './JourneyTimeline'
import type { OnDemandSegmentProps } from './on-demand/OnDemandSegmentProps'

const platform = startPlatform()
const { agency } = signIn(platform)

const walk = { mode: 'walk', duration: 3 } as TimelineLeg
const ride = {
  mode: 'onDemand',
  status: 'processing',
  serviceBrand: { name: 'Flex' },
  requestedPickupAddress: 'Pickup',
  requestedDropoffAddress: 'Dropoff',
  requestedPickupTs: 60,
  requestedDropoffTs: 660,
} as TimelineLeg
const stops = ['Mill', 'Hall', 'Station'].map((name) => ({ name, gtfsId: name }))
const bus = { mode: 'bus', startTs: 60, endTs: 660, steps: stops } as TimelineLeg

afterAll(() => queryClient.clear())

const show = (legs: TimelineLeg[], onDemandProps?: OnDemandSegmentProps) => {
  const ends = { requestedStartLocationName: 'Home', requestedEndLocationName: 'Work' }
  render(
    <QueryCache>
      <JourneyTimeline
        journey={{ ...ends, legs } as TimelineJourney}
        onDemandProps={onDemandProps}
      />
    </QueryCache>,
  )
}

test.each([
  [[walk], ['Home', '3 min', 'Work']],
  [
    [walk, ride, walk],
    ['Home', '3 min', 'Flex', 'Pickup', 'Ride for 10 min', 'Dropoff', '3 min', 'Work'],
  ],
  [
    // Also by ways to travel that the app has never heard of.
    [{ ...bus, mode: 'kite' } as unknown as TimelineLeg, ride],
    [
      ...['Mill', 'Ride 2 stops • 10 min', 'Station', 'After Hall'],
      ...['Flex', 'Pickup', 'Ride for 10 min', 'Dropoff'],
    ],
  ],
])('a trip is read from its start to its end: %#', (legs, texts) => {
  show(legs)
  const isTime = /^\d+:\d+|\(/
  const shown = screen.getAllByText(/\w/).map(({ props }) => String(props.children))
  expect(shown.filter((text) => !isTime.test(text))).toEqual(texts)
})

test('of several rides only the first asks for a note about the pickup, and the last about the drop-off', () => {
  show([{ ...ride }, bus, { ...ride }], { onNoteActionPress: jest.fn() })
  const notes = screen.getAllByText(/^Add .*Note/).map(({ props }) => props.children)
  expect(notes).toEqual(['Add Pickup Note', 'Add Dropoff Note'])
})

test('who drives a booked ride and what it costs is told though the services can’t be read', async () => {
  const driver = { firstName: 'Noor', lastName: 'Aziz', photoUrl: null }
  const booked = { ...ride, status: 'accepted', driver, fare: { total: 350, currency: 'cad' } }
  await platform.spoil({ kind: 'error', status: 403, path: '/v1/services' })
  await ServiceStore.update()
  show([booked as unknown as TimelineLeg])
  expect(screen.getByText('Ride with Noor')).toBeVisible()
  expect(screen.getByText('$3.50')).toBeVisible()
  screen.unmount()

  await platform.mend()
  await ServiceStore.update()
  show([booked as unknown as TimelineLeg])
  expect(screen.queryByText('Ride with Noor')).toBeNull()
})

test('of a driver without a name only the vehicle is told', async () => {
  const [vehicle] = agency.vehicles.all
  const driver = { firstName: '', lastName: null, photoUrl: null }
  const booked = { ...ride, status: 'accepted', driver, vehicleId: vehicle!.id }
  show([{ ...booked, isExternallyDispatched: true } as unknown as TimelineLeg])
  expect(await screen.findByText(/•/)).toBeVisible()
  expect(screen.queryByText(/^Ride with/)).toBeNull()
})

test('a bus that comes only to those who call names its number, also once it is booked', () => {
  const planned: OptionLeg = {
    mode: 'bus',
    duration: 600,
    startTs: Time.getNowTs() + 3600,
    pickupType: 'CALL_AGENCY',
    dropoffType: 'SCHEDULED',
    tripGtfsId: 'noon',
    routeShortName: '7',
    agencyPhoneNumber: '555 0100',
  }
  PhonedBusStore.note([planned])
  const { pickupType: _, agencyPhoneNumber: __, ...booked } = planned
  for (const leg of [planned, booked]) {
    show([leg as unknown as TimelineLeg])
    expect(screen.getByText('Must call to book 7')).toBeVisible()
    expect(screen.getByRole('link', { name: '555 0100' })).toBeVisible()
    screen.unmount()
  }
})

test.each([
  [10, [10, 40], ['Departs in 10 min']],
  [10, [40], ['Departs in 10 min']],
  [90, [90, 120], ['Departs in 90 min']],
  [90, [120], []],
])('a bus in %d min says when it leaves, and not when another does: %j', (minutes, next, told) => {
  jest.spyOn(Time, 'getNowTs').mockReturnValue(0)
  const nextDepartures = next.map((each) => ({ ts: each * 60 }))
  show([{ ...bus, startTs: minutes * 60, nextDepartures } as TimelineLeg])
  const shown = screen.queryAllByText(/^Departs in/).map(({ props }) => props.children)
  expect(shown).toEqual(told)
})

test.each([
  [['Station'], 1],
  [['Mill', 'Station'], 1],
  [[], 0],
])('a bus that leaves out %j says so once', async (leftOut, count) => {
  const getTripUpdates = async ({ stopId }: { stopId: string }) => [
    { delay: 0, realtimeState: leftOut.includes(stopId) ? 'CANCELED' : 'UPDATED' },
  ]
  const client = jest.spyOn(GtfsClientBuilder, 'build')
  client.mockReturnValue({ realtime: { getTripUpdates } } as never)
  const startTs = Time.getNowTs() + 600
  show([{ ...bus, tripGtfsId: `without ${leftOut}`, startTs, endTs: startTs + 600 } as TimelineLeg])
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)))
  expect(screen.queryAllByText('Cancelled')).toHaveLength(count)
  client.mockRestore()
})
