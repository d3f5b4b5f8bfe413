import { QueryClientProvider } from '@tanstack/react-query'
import { render, screen } from '@testing-library/react-native'

import { queryClient } from '@/app-core/queries/queryClient'
import type { TimelineJourney, TimelineLeg } from '@/app-screens/plan-trip/rules/TimelineJourney'

import { JourneyTimeline } from './JourneyTimeline'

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

test.each([
  [[walk], ['Home', '3 min', 'Work']],
  [
    [walk, ride, walk],
    ['Home', '3 min', 'Flex', 'Pickup', 'Ride for 10 min', 'Dropoff', '3 min', 'Work'],
  ],
  [
    [bus, { mode: 'kite' } as unknown as TimelineLeg, ride],
    [
      ...['Mill', 'Ride 2 stops • 10 min', 'Station', 'After Hall'],
      ...['Flex', 'Pickup', 'Ride for 10 min', 'Dropoff'],
    ],
  ],
])('a trip is read from its start to its end: %#', (legs, texts) => {
  const ends = { requestedStartLocationName: 'Home', requestedEndLocationName: 'Work' }
  render(
    <QueryClientProvider client={queryClient}>
      <JourneyTimeline journey={{ ...ends, legs } as TimelineJourney} />
    </QueryClientProvider>,
  )
  const isTime = /^\d+:\d+|\(/
  const shown = screen.getAllByText(/\w/).map(({ props }) => String(props.children))
  expect(shown.filter((text) => !isTime.test(text))).toEqual(texts)
})
