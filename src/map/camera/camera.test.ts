/*
 * Runs the camera code against a fake map and checks the numbers that reach it. The fake has
 * `animateToRegion`, so `cameraMoves` treats it as a map with regions; the last test covers zoom
 * levels by calling the viewport calculation directly. Warnings are read back from the recording
 * reporter, which tells a quiet return from a caught failure.
 */
import { recordingReporter } from '@/app-core/logging/SentryHelper'
import type { MapInstance } from '@/device/map-view/types'

import { getAnchorForMarker } from './labels'
import { DEFAULT_MAP_REGION } from './mapConstants'
import { MapController } from './MapController'
import { MapStoreClass } from './MapStore'
import { getZoomLevel, isCenteredOnUser } from './regions'
import { getNewViewportValues } from './viewport'

const place = { latitude: 45.36, longitude: -74.2 }
const logged = () => recordingReporter.events.map(({ context }) => context?.tags?.logTitle)

const map = {
  animateToRegion: jest.fn(),
  fitToCoordinates: jest.fn(),
  getCamera: jest.fn(),
  animateCamera: jest.fn(),
} satisfies MapInstance

// The mocks and the reporter are shared by all tests. The list of events is emptied in place, so
// the reporter and `logged` keep using the same one.
beforeEach(() => {
  jest.clearAllMocks()
  recordingReporter.events.length = 0
})

test('a point is shown with a square span, moved aside by fractions of it', () => {
  const controller = new MapController(map)
  controller.fitToPoint(place)
  const square = { latitudeDelta: 0.004, longitudeDelta: 0.004 }
  expect(map.animateToRegion).toHaveBeenLastCalledWith({ ...place, ...square }, 750)

  controller.fitToPoint(place, 400, { mobileShift: { bottom: 0.5 } })
  const [{ latitude }, duration] = map.animateToRegion.mock.lastCall
  // Half of the span, halved again: 45.36 + 0.004 * 0.5 / 2 = 45.361.
  expect([latitude, duration]).toEqual([45.361, 400])
})

test('a missing map and nothing to show are no failures, a map that refuses is a warning', () => {
  new MapController(null).fitToPoint(place)
  new MapController(map).fitToCoordinates([])
  // The place at 0, 0 is filtered out, which leaves as little to show as the empty list.
  new MapController(map).fitToCoordinates([{ latitude: 0, longitude: 0 }])
  expect(map.fitToCoordinates).not.toHaveBeenCalled()
  expect(logged()).toEqual([])

  map.fitToCoordinates.mockImplementationOnce(() => {
    throw new Error('not laid out')
  })
  new MapController(map).fitToCoordinates([place])
  expect(logged()).toEqual(['Failed to fit to coordinates'])
})

test.each([
  [0.004, 16],
  [0.003, 17],
  [0.5, 9],
])('a span of %d degrees is zoom level %i', (span, level) => {
  expect(getZoomLevel(span)).toBe(level)
})

test('the map rests on the rider within 50 metres', () => {
  // A degree of latitude is about 111,195 metres long.
  const north = (metres: number) => ({ ...place, latitude: 45.36 + metres / 111_195 })
  const rests = (metres: number) => isCenteredOnUser({ coords: place }, north(metres))
  expect([rests(49.9), rests(51)]).toEqual([true, false])
  expect(isCenteredOnUser(null, place)).toBe(false)
})

test('a label keeps off the nearest marker; a lone one counts as having it in the north', () => {
  const marker = { type: 'Point' as const, coordinates: [-74.2, 45.36] as [number, number] }
  const far = { latitude: 45.3, longitude: -74.2 }
  const southEast = { latitude: 45.359, longitude: -74.199 }
  // The gap is 6.4 / 64 = 0.1 of the label's width. The marker's own place is no neighbour, so
  // here it stands alone.
  expect(getAnchorForMarker([place], marker, 64)).toEqual({ x: -0.1, y: -0.3 })
  // `southEast` is nearer than `far`, and its bearing between 90 and 180 degrees picks the `south`
  // entry.
  expect(getAnchorForMarker([far, place, southEast], marker, 64)).toEqual({ x: 1.1, y: 1.3 })
})

test('a sheet is kept free by its height or its share of the window', () => {
  const store = new MapStoreClass()
  store.adjustToBottomSheet(200)
  expect(store.mapPadding).toEqual({ top: 0, right: 0, bottom: 200, left: 0 })
  // The tests' window is 1334 points high.
  store.adjustToBottomSheet('50%', { bottom: 10 })
  // Half of 1334 is 667, and the padding adds 10.
  expect(store.mapPadding.bottom).toBe(677)

  store.setMapRegion({ ...DEFAULT_MAP_REGION, latitudeDelta: 0.5 })
  expect(store.zoomLevel).toBe(9)
  store.clear()
  // The default span of 0.004 degrees is level 16 again.
  expect([store.mapRegion, store.zoomLevel]).toEqual([DEFAULT_MAP_REGION, 16])
})

test('maps with zoom levels show all points clear of what covers the edges', () => {
  const east = { latitude: 45.36, longitude: -74.1 }
  const { longitude, zoom } = getNewViewportValues(
    { coordinates: [place, east] },
    {},
    false,
    800,
    400,
  )
  // 80% of 400 points hold 0.1 degrees; the earth is 512 points wide at level 0.
  expect(zoom).toBeCloseTo(Math.log2((320 / 0.1) * (360 / 512)))
  // Halfway between -74.2 and -74.1.
  expect(longitude).toBeCloseTo(-74.15)
})
