import { turnHeading } from './turnHeading'

test.each([
  [350, 20, 330],
  [350, -20, 10],
  [0, 0.4, 360],
])('from %i degrees, turned left by %d, the device points to %i', (compass, turned, heading) => {
  expect(turnHeading(compass, turned)).toBe(heading)
})
