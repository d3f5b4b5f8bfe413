import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { createRef } from 'react'
import { Platform } from 'react-native'
import NativeMap from 'react-native-maps'

import { MapView } from '.'
import type { MapInstance } from './types'

jest.mock('react-native-maps/src/specs/NativeAirMapsModule', () => ({}))

const region = { latitude: 45.36, longitude: -74.2, latitudeDelta: 0.01, longitudeDelta: 0.01 }
const camera = createRef<MapInstance>()
const onPanDrag = jest.fn()
const onRegionChangeComplete = jest.fn()

const tell = (event: string, nativeEvent = {}) =>
  fireEvent(screen.UNSAFE_getByType(NativeMap).children[0] as never, event, { nativeEvent })
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds))
const touch = (event: 'touchStart' | 'touchEnd', fingers: number) =>
  tell(event, { touches: Array.from({ length: fingers }) })
const command = () => camera.current?.animateToRegion(region, 750)

beforeEach(() => {
  jest.useFakeTimers()
  jest.clearAllMocks()
  jest.spyOn(NativeMap.prototype, 'animateToRegion').mockReturnValue()
  jest.spyOn(NativeMap.prototype, 'fitToCoordinates').mockReturnValue()
  render(<MapView ref={camera} initialRegion={region} {...{ onPanDrag, onRegionChangeComplete }} />)
  tell('layout', { layout: { width: 412, height: 915 } })
  tell('mapReady')
})
afterEach(() => jest.useRealTimers())

test.each([
  ['the map’s own first one', () => undefined, false, 0],
  ['one that the app has asked for', () => (pass(5000), command(), pass(100)), false, 0],
  ['a double tap', () => (pass(5000), touch('touchStart', 1)), false, 1],
  [
    'a double tap while the app leads',
    () => (command(), pass(500), touch('touchStart', 1)),
    false,
    1,
  ],
  ['a finger that Google’s map reports', command, true, 1],
  ['one without a finger, by a screen reader or a trackpad', () => pass(5000), false, 1],
])('of movements, %s is told as the rider’s or not', (_name, prepare, isGesture, times) => {
  prepare()
  tell('regionChangeStart', { region, isGesture })
  expect(onPanDrag).toHaveBeenCalledTimes(times)
})

test('a map is never asked to keep more free than it has', () => {
  camera.current?.fitToCoordinates([region], { edgePadding: { top: 200, bottom: 800 } })
  const [, { edgePadding }] = jest.mocked(NativeMap.prototype.fitToCoordinates).mock
    .lastCall as never as [unknown, { edgePadding: Record<string, number> }]
  expect(edgePadding).toEqual({ top: 178.2, bottom: 712.8, left: 0, right: 0 })
})

test('a drag whose end Apple’s map doesn’t tell has ended when the map rests without a finger', async () => {
  const wait = () => act(() => jest.advanceTimersByTimeAsync(1000))
  const os = jest.replaceProperty(Platform, 'OS', 'ios')
  jest.spyOn(NativeMap.prototype, 'getMapBoundaries').mockResolvedValue({
    northEast: { latitude: 46, longitude: -74 },
    southWest: { latitude: 45, longitude: -75 },
  })
  touch('touchStart', 1)
  tell('regionChangeStart', { region })
  await wait()
  expect(onRegionChangeComplete).not.toHaveBeenCalled()
  touch('touchEnd', 0)
  await wait()
  await wait()
  const shown = { latitude: 45.5, longitude: -74.5, latitudeDelta: 1, longitudeDelta: 1 }
  expect(onRegionChangeComplete.mock.calls).toEqual([[shown]])
  os.restore()
})
