import { act, render, screen } from '@testing-library/react-native'
import { runInAction } from 'mobx'
import { StyleSheet } from 'react-native'

import { LocationStore } from '@/app-core/location/LocationStore'
import type { DevicePosition } from '@/device/location/types'
import type { MapViewProps } from '@/device/map-view/types'

import { Map } from './Map'
import { getLatitudeLongitudeDelta } from '../camera/regions'

let mockView: MapViewProps
const mockCamera = { animateToRegion: jest.fn() }
jest.mock('@/device/map-view', () => ({
  ...jest.requireActual('@/testing/mapView'),
  MapView(props: MapViewProps) {
    mockView = props
    jest.requireActual('react').useImperativeHandle(props.ref, () => mockCamera)
    return props.children
  },
}))
jest.mock('../location/useCurrentHeadingWatcher', () => ({ useCurrentHeadingWatcher: () => ({}) }))
const mockController = { fitToPoint: jest.fn() }
jest.mock('../layout/useLayoutMap', () => ({ useLayoutMap: () => ({ current: mockController }) }))

const north = (metres: number) => ({ latitude: 45.36 + metres / 111_195, longitude: -74.2 })
const standAt = (metres: number) =>
  act(() =>
    runInAction(() => {
      LocationStore.isLocationServicesEnabled = true
      LocationStore.locationPermissionResult = { granted: true, canAskAgain: true }
      LocationStore.setCurrentLocation({ coords: north(metres), timestamp: 0 } as DevicePosition)
    }),
  )
const drag = () => act(() => mockView.onPanDrag?.())
const rest = (metres: number) =>
  act(() => mockView.onRegionChangeComplete?.({ ...north(metres), ...getLatitudeLongitudeDelta() }))

beforeEach(() => {
  jest.clearAllMocks()
  jest.useFakeTimers()
  standAt(0)
})
afterEach(() => jest.useRealTimers())

test('the camera follows the rider, except while the rider drags the map', () => {
  render(<Map followUserLocation />)
  act(() => mockView.onMapReady?.())
  const moves = () => mockCamera.animateToRegion.mock.calls.length
  expect(moves()).toBe(1)
  standAt(10)
  expect(mockCamera.animateToRegion).toHaveBeenLastCalledWith(
    expect.objectContaining(north(10)),
    400,
  )

  drag()
  standAt(20)
  expect(moves()).toBe(2)
  rest(500)
  expect(mockCamera.animateToRegion).toHaveBeenLastCalledWith(
    expect.objectContaining(north(20)),
    400,
  )
})

test.each([
  [30, 1, 0],
  [60, 0, 1],
])('a drag that ends %i metres from the rider snaps back %i times', (metres, snaps, opacity) => {
  render(<Map {...north(0)} isNearbyTransitIndicatorShown showUserLocation={false} />)
  act(() => mockView.onMapReady?.())
  const shownOpacity = () =>
    StyleSheet.flatten(screen.UNSAFE_getByProps({ property: 'opacity' }).props.style).opacity
  expect(shownOpacity()).toBe(0)
  drag()
  expect(shownOpacity()).toBe(1)
  rest(metres)
  expect(mockController.fitToPoint).toHaveBeenCalledTimes(snaps)
  expect(shownOpacity()).toBe(opacity)
})
