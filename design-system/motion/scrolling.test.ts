import { act, renderHook } from '@testing-library/react-native'

import type { ScrollHandler } from './scrolling.types'
import { useScrolledPast } from './scrolling.web'

const at = (y: number) =>
  ({ nativeEvent: { contentOffset: { x: 0, y } } }) as Parameters<ScrollHandler>[0]

test('the title changes place only beyond its height, and draws nothing anew in between', () => {
  let renders = 0
  const { result } = renderHook(() => {
    renders++
    return useScrolledPast(28)
  })
  const seen = [10, 28, 29, 300, 28, 27].map((y) => {
    act(() => result.current.scrollHandler(at(y)))
    return result.current.passed
  })
  expect(seen).toEqual([false, false, true, true, true, false])
  expect(renders).toBeLessThanOrEqual(4)
})
