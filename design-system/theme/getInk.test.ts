/*
 * Checks that getInk picks black on light grounds, white on dark.
 */
import { getInk } from './getInk'

test.each([
  ['#0D7A5F', '#FFFFFF'],
  ['#FFD400', '#000000'],
  ['red', '#000000'],
  ['#D00000', '#FFFFFF'],
])('what stands on %s is %s', (ground, ink) => {
  expect(getInk(ground)).toBe(ink)
})
