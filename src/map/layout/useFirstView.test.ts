import { act, renderHook } from '@testing-library/react-native'
import { runInAction } from 'mobx'

import { buildPolygon } from '@quillon/geometry/buildPolygon'
import type { Position } from '@quillon/geometry/geoJson'

import { ServiceStore, type StoredZone } from '@/app-screens/plan-trip/stores/ServiceStore'
import type { MapInstance } from '@/device/map-view/types'

import { useFirstView } from './useFirstView'

const ring: Position[] = [
  [-74.2, 45.3],
  [-74.1, 45.3],
  [-74.1, 45.5],
  [-74.2, 45.3],
]
const zone: StoredZone = { area: buildPolygon([ring]), serviceId: 'flex', direction: 'any' }

// The tests' window is 1334 points high; 45 percent of it are the sheet's.
test.each([
  ['is still on its way up', 0, 300],
  ['was pulled up further', 400, 400],
])('the first view keeps the service area in sight while the sheet %s', (_case, hidden, least) => {
  const fitToCoordinates = jest.fn()
  const { result } = renderHook(() => useFirstView(true, () => hidden))
  const map = { animateToRegion: jest.fn(), fitToCoordinates }
  result.current.open(map as unknown as MapInstance)
  act(() => runInAction(() => (ServiceStore.zonesMap = new Map([['town', zone]]))))

  const [corners, { edgePadding }] = fitToCoordinates.mock.lastCall
  expect(corners).toHaveLength(ring.length)
  expect(edgePadding.top).toBeGreaterThan(least)
  expect(edgePadding.bottom).toBe(edgePadding.top)
  runInAction(() => ServiceStore.clear())
})
