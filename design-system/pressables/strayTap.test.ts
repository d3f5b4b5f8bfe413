import { moving } from '@/app-core/routing/moving'

import { isStrayTap } from './strayTap'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test.each([
  ['another element that has come under the finger', 'sign out', 300, 206, 704, true],
  ['the same element again', 'continue', 300, 206, 704, false],
  ['another element after a pause', 'sign out', 600, 206, 704, false],
  ['another element elsewhere', 'back', 300, 20, 20, false],
  ['another element by keyboard', 'sign out', 300, 0, 0, false],
])('after a tap, one on %s', (_case, element, pause, x, y, isStray) => {
  jest.advanceTimersByTime(10_000)
  isStrayTap('continue', 200, 700)
  jest.advanceTimersByTime(pause)
  expect(isStrayTap(element, x, y)).toBe(isStray)
})

test('a hand that taps on still means what it tapped first', () => {
  jest.advanceTimersByTime(20_000)
  isStrayTap('continue', 200, 700)
  for (let taps = 1; taps < 4; taps += 1) {
    jest.advanceTimersByTime(400)
    expect(isStrayTap('sign out', 200, 700)).toBe(true)
  }
})

test('of two fingers only the first one leads on, until the next screen is drawn', () => {
  jest.advanceTimersByTime(30_000)
  isStrayTap('riders', 60, 300)
  moving.begin()
  jest.advanceTimersByTime(90)
  expect(isStrayTap('select', 200, 700)).toBe(true)
  moving.end()
  expect(isStrayTap('next', 60, 20)).toBe(false)
})
