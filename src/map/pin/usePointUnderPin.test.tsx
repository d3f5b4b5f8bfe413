/*
 * Runs the hook with a hand-made layout and a mocked focus hook, so the test decides when the
 * screen gets focus. It checks that the map moves only then, and once for the same place.
 */
import { renderHook } from '@testing-library/react-native'
import type { ComponentProps, PropsWithChildren } from 'react'

import { useFocusCallback } from '@/design-system/accessibility/useFocusCallback'

import { usePointUnderPin } from './usePointUnderPin'
import { MapLayoutContext } from '../layout/MapLayoutContext'

jest.mock('@/design-system/accessibility/useFocusCallback')

const place = { latitude: 45.3585, longitude: -74.2107 }

test('a pin leads the map to its place once its screen has focus, and not when the rider returns to it', () => {
  const fitToPoint = jest.fn()
  const layout = {
    registerMapProps: () => () => undefined,
    mapControllerRef: { current: { fitToPoint } },
    mapRegionRef: { current: { region: { latitude: 45.36, longitude: -74.2 } } },
  } as unknown as ComponentProps<typeof MapLayoutContext.Provider>['value']
  const wrapper = ({ children }: PropsWithChildren) => (
    <MapLayoutContext.Provider value={layout}>{children}</MapLayoutContext.Provider>
  )
  renderHook(() => usePointUnderPin(place), { wrapper })
  // Home, which a link passes, still moves the map.
  expect(fitToPoint).not.toHaveBeenCalled()

  // Runs each callback recorded so far. The second round brings the same place, which the hook
  // remembers in `led`, so the map isn't moved again.
  const focus = () => jest.mocked(useFocusCallback).mock.calls.forEach(([callback]) => callback())
  focus()
  focus()
  expect(fitToPoint.mock.calls).toEqual([[place]])
})
