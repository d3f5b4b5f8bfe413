import { PortalHost, PortalProvider } from '@gorhom/portal'
import { act, render, screen } from '@testing-library/react-native'

import { Time } from '@quillon/time/Time'
import { HOUR } from '@quillon/time/units'

import { GtfsClientBuilder } from '@/app-core/clients/GtfsClientBuilder'
import { queryClient } from '@/app-core/queries/queryClient'
import type { FixedLeg } from '@/app-screens/booked-trips/rules/TimelineJourney'
import { PortalHosts } from '@/map/layout/portalHosts'
import { QueryCache } from '@/testing/QueryCache'

import { FixedLegPage } from './FixedLegPage'

jest.mock('@/device/map-view', () => jest.requireActual('@/testing/mapView'))
afterEach(() => queryClient.clear())

const nowTs = Time.getNowTs()
const placed = { latitude: 45.36, longitude: -74.2 }
const vehicles = [null, { latitude: 0, longitude: 0 }, placed].map((position, index) => ({
  vehicle: { id: `vehicle ${index}` },
  position,
  lastUpdated: nowTs - 5,
}))
const leftOut = [{ delay: 0, realtimeState: 'CANCELED' }]
const realtime = {
  getVehiclePositions: async () => vehicles,
  getTripUpdates: async ({ stopId }: { stopId: string }) => (stopId === 'last' ? leftOut : []),
}
jest.spyOn(GtfsClientBuilder, 'build').mockReturnValue({ realtime } as never)

test.each([
  ['soon', 0.2, 1],
  ['tomorrow, by the bus that drives today, too', 24, 0],
])(
  'of a leg that begins %s the vehicles with a place are shown, and whether it ends there',
  async (_case, hours, count) => {
    const startTs = nowTs + hours * HOUR
    const steps = [{ gtfsId: 'first' }, { gtfsId: 'last', name: 'Mill' }]
    const endTs = startTs + 600
    const leg = { mode: 'bus', tripGtfsId: 'a trip', startTs, endTs, steps } as FixedLeg
    render(
      <QueryCache>
        <PortalProvider>
          <FixedLegPage leg={leg} isFocused />
          <PortalHost name={PortalHosts.Map} />
        </PortalProvider>
      </QueryCache>,
    )
    await act(() => new Promise((resolve) => setTimeout(resolve, 50)))
    expect(screen.queryAllByText(/\ds ago$/)).toHaveLength(count)
    // A detour that leaves out the stop is today's, too.
    expect(screen.getByText(/^To Mill/)).toHaveTextContent(count ? 'To Mill Cancelled' : 'To Mill')
  },
)
