/*
 * Tests how presses on the map become selections, and what happens to the pin when the screen
 * goes. The map hook is replaced by one that keeps the handlers, which the tests call directly,
 * while PinWatcher brings the pin's state out of the provider. Layers and portal draw nothing.
 */
import { act, render } from '@testing-library/react-native'
import { useEffect } from 'react'

import type { LayoutMapProps } from '@/map/layout/mapProps'
import { MapPinProvider, useMapPinContext, type MapPin } from '@/map/pin/MapPinProvider'

import { HomeMap } from './HomeMap'

let mockMap: LayoutMapProps = {}
jest.mock('../../layout/useLayoutMap', () => ({
  useLayoutMap: (props: LayoutMapProps) => void (mockMap = props),
}))
jest.mock('@gorhom/portal', () => ({ Portal: () => null }))
jest.mock('./HomeLayers', () => ({ HomeLayers: () => null }))

let pin: ReturnType<typeof useMapPinContext>
function PinWatcher() {
  const state = useMapPinContext()
  useEffect(() => {
    pin = state
  }, [state])
  return null
}

const place = { latitude: 45.36, longitude: -74.2 }
const select = jest.fn()
/**
 * The provider stays mounted when HomeMap goes, so the pin can be read afterwards.
 */
const screen = (isShown: boolean) => (
  <MapPinProvider>
    <PinWatcher />
    {isShown && <HomeMap onPointSelected={select} />}
  </MapPinProvider>
)
const setPin = (next?: MapPin) => act(() => pin.setMapPin(next))

beforeEach(() => select.mockClear())

test('a press selects a place, or ends the present selection; a long press always selects', () => {
  render(screen(true))
  const chosen = { coordinates: [45.36, -74.2] }
  mockMap.onPress?.(place)
  expect(select).toHaveBeenLastCalledWith(chosen)

  setPin(place)
  // The same press now ends the selection, because a pin is set.
  mockMap.onPress?.(place)
  expect(select).toHaveBeenLastCalledWith(undefined)
  mockMap.onLongPress?.(place)
  expect(select).toHaveBeenLastCalledWith(chosen)
})

test('leaving clears the pin, except that of a point selected last', () => {
  // Nothing was selected through this map, so its pin is cleared on leaving.
  const app = render(screen(true))
  setPin(place)
  app.rerender(screen(false))
  expect(pin.mapPin).toBeUndefined()

  app.rerender(screen(true))
  mockMap.onPress?.(place)
  // The screen sets the pin while the next one takes its place.
  act(() => {
    // The press noted that there was no pin; at unmounting there is one, so it counts as newly
    // selected and stays.
    pin.setMapPin(place)
    app.rerender(screen(false))
  })
  expect(pin.mapPin).toEqual(place)
})
