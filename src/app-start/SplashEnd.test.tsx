import { Stack } from 'expo-router'
import { act, renderRouter } from 'expo-router/testing-library'
import { hideAsync } from 'expo-splash-screen'

import { SplashEnd } from './SplashEnd'

jest.mock('expo-splash-screen', () => ({ hideAsync: jest.fn() }))

const Page = () => null
const Layout = () => (
  <>
    <SplashEnd />
    <Stack />
  </>
)
const pass = (milliseconds: number) => act(() => void jest.advanceTimersByTime(milliseconds))

afterEach(() => jest.useRealTimers())

test.each([
  ['a screen that a link has opened shows at once', '/payments', 1],
  ['home has time to draw its map, but not for ever', '/', 0],
])('%s', (_case, initialUrl, early) => {
  jest.mocked(hideAsync).mockClear()
  renderRouter({ _layout: Layout, '(map)/index': Page, 'payments/index': Page }, { initialUrl })
  pass(1000)
  expect(hideAsync).toHaveBeenCalledTimes(early)
  pass(5000)
  expect(hideAsync).toHaveBeenCalledTimes(1)
})
