import { renderHook } from '@testing-library/react-native'

import type { MapCoordinate } from './types'
import { useGlide } from './useGlide'

test('a marker glides to each new place, and not to the one where it is', () => {
  const onGlideStart = jest.fn()
  const onGlideEnd = jest.fn()
  const glide = jest.fn((_to: object, _milliseconds: number, onEnd: () => void) => onEnd())
  const props = { glideMilliseconds: 250, onGlideStart, onGlideEnd }
  const start = { latitude: 45.36, longitude: -74.2 }
  const { rerender } = renderHook(
    (coordinate: MapCoordinate) => useGlide({ ...props, coordinate }, glide),
    { initialProps: start },
  )
  rerender({ ...start })
  expect([onGlideStart, onGlideEnd, glide].map(({ mock }) => mock.calls.length)).toEqual([0, 0, 0])

  const next = { ...start, latitude: 45.37 }
  rerender(next)
  expect(glide).toHaveBeenCalledWith(next, 250, expect.anything())
  expect([onGlideStart, onGlideEnd].map(({ mock }) => mock.calls.length)).toEqual([1, 1])
})
