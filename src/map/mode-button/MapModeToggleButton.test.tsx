/*
 * Renders the toggle with the map hooks replaced, then plays the map's part: the tests call the
 * captured callbacks and check what the button reports and asks of the controller. `mockMap` holds
 * the props of the latest render and `changes` the reports in order. Before each test the location
 * store gets a known rider, whom the last test clears.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'

import { LocationStore } from '@/app-core/location/LocationStore'
import { deviceLocation } from '@/device/location'
import type { DevicePosition } from '@/device/location/types'
import type { MapRegion } from '@/device/map-view/types'

import { MapButtonMode } from './MapButtonMode'
import { MapModeToggleButton } from './MapModeToggleButton'
import type { LayoutMapProps } from '../layout/mapProps'

const rider = { latitude: 45.36, longitude: -74.2 }
const area = [rider, { latitude: 45.4, longitude: -74.1 }]
/**
 * Where the map last rested: centred on the rider, so the button starts active and the map
 * follows.
 */
const mockAtStreetLevel: MapRegion = { ...rider, latitudeDelta: 0.006, longitudeDelta: 0.004 }

/**
 * Jest lifts its mock factories above these lines, and lets them use such outer variables only if
 * their names begin with `mock`.
 */
let mockMap: LayoutMapProps = {}
const mockController = { fitToPoint: jest.fn(), fitToCoordinates: jest.fn() }
jest.mock('../layout/useLayoutMap', () => ({
  useLayoutMap(props: LayoutMapProps) {
    mockMap = props
    return { current: mockController }
  },
}))
jest.mock('../layout/useHiddenHeight', () => ({ useHiddenHeight: () => () => 190 }))
jest.mock('../layout/useMapRegion', () => ({
  useMapRegionRef: () => ({ current: { region: mockAtStreetLevel } }),
}))
jest.mock('@/device/location')

const changes: [MapButtonMode, boolean][] = []
const { CurrentLocation, ServiceArea } = MapButtonMode
const pass = (milliseconds: number) => act(async () => jest.advanceTimersByTime(milliseconds))
const tap = () => fireEvent.press(screen.getByTestId('centerLocationButton'))
const drag = (settled: MapRegion) =>
  act(async () => {
    // Twice, because a drag is reported repeatedly. The component acts on the first call until the
    // map rests.
    mockMap.onPanDrag?.()
    mockMap.onPanDrag?.()
    mockMap.onRegionChangeComplete?.(settled, 16)
  })

beforeEach(async () => {
  jest.useFakeTimers()
  jest.clearAllMocks()
  changes.length = 0
  const device = jest.mocked(deviceLocation)
  device.getPermission.mockResolvedValue({ granted: true, canAskAgain: true })
  device.areServicesEnabled.mockResolvedValue(true)
  await LocationStore.verifyPermissionsAndLocationServices()
  LocationStore.setCurrentLocation({ coords: rider, timestamp: 0 } as DevicePosition)
})
afterEach(() => jest.useRealTimers())

const show = (segment = area, allowAutoSwitchToCurrentLocation = true) =>
  render(
    <MapModeToggleButton
      segment={segment}
      allowAutoSwitchToCurrentLocation={allowAutoSwitchToCurrentLocation}
      onActiveModeChanged={(mode, isActive) => changes.push([mode, isActive])}
    />,
  )

test('presses lead from the rider to the area and back, one at a time', async () => {
  show()
  expect(mockMap.followUserLocation).toBe(true)
  tap()
  // Falls within the lock that follows a press, so it reports nothing.
  tap()
  expect(changes).toEqual([[ServiceArea, true]])
  // Top and bottom are the margin of 64 plus the mocked hidden height of 190, which makes 254.
  expect(mockController.fitToCoordinates).toHaveBeenCalledWith(area, {
    edgePadding: { top: 254, right: 64, bottom: 254, left: 64 },
    animated: true,
  })
  expect(mockMap.followUserLocation).toBe(false)

  // The pill stays open for 1000 ms and closes for 300, and only then is the next press taken.
  await pass(1300)
  tap()
  expect(changes.at(-1)).toEqual([CurrentLocation, true])
  expect(mockController.fitToPoint).toHaveBeenCalledWith(rider)
})

const away = { ...mockAtStreetLevel, latitude: 45.37 }
/**
 * About 22 metres north of the rider, against some 1100 for `away`.
 */
const near = { ...mockAtStreetLevel, latitude: 45.3602 }

// The zoom case ends centred on the rider, too, but with spans five times the last ones, and a
// zoom made by hand doesn't start the following again.
test.each([
  ['away from the rider', away, true, false],
  ['near the rider', near, true, true],
  ['near the rider, where nothing follows by itself', near, false, false],
  [
    'in a zoom around the rider',
    { ...rider, latitudeDelta: 0.03, longitudeDelta: 0.02 },
    true,
    false,
  ],
])('a movement that ends %s', async (_case, settled, isAutomatic, isActive) => {
  show(area, isAutomatic)
  await drag(settled)
  expect(changes[0]).toEqual([CurrentLocation, false])
  expect(mockMap.followUserLocation).toBe(isActive)
})

test('without a position the area can still be shown; with neither there is no button', () => {
  LocationStore.clear()
  const { toJSON, rerender } = show()
  // The plain button has no test ID, so the root is pressed.
  fireEvent.press(screen.root)
  expect(mockController.fitToCoordinates).toHaveBeenCalledTimes(1)
  expect(changes).toEqual([[ServiceArea, true]])
  rerender(<MapModeToggleButton segment={[]} />)
  expect(toJSON()).toBeNull()
})
