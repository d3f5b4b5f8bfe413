import { getColumnGap } from './getColumnGap'

test.each([
  [296, 14],
  [568, 56],
])('icons fill a row of %d from edge to edge with gaps of %d', (width, gap) => {
  expect(getColumnGap(width, 48)).toBe(gap)
})
