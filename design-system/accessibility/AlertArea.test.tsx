import { act, render, screen } from '@testing-library/react-native'

import { screenReader } from '@/device/screen-reader'

import { AlertArea } from './AlertArea'
import { InFrontContext } from './InFrontContext'

test('an alert is said once, and only to who is on its screen', () => {
  jest.useFakeTimers()
  const announce = jest.spyOn(screenReader, 'announce').mockReset()
  const onScreen = (isInFront: boolean) => (
    <InFrontContext.Provider value={isInFront}>
      <AlertArea message="No rides available" />
    </InFrontContext.Provider>
  )
  render(onScreen(false))
  const timesSaid = [false, true, false, true].map((isInFront) => {
    screen.rerender(onScreen(isInFront))
    act(() => jest.advanceTimersByTime(2000))
    return announce.mock.calls.length
  })
  expect(timesSaid).toEqual([0, 1, 1, 1])
  jest.useRealTimers()
})
