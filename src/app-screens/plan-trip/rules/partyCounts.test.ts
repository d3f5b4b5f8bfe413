import { haveSameCounts, withCount } from './partyCounts'

const adult = { type: 'adult', count: 2 }
const child = { type: 'child', count: 1 }

test.each([
  [[adult, child], [child, adult], true],
  [[adult, { type: 'senior', count: 0 }], [adult], true],
  [[adult], [{ type: 'adult', count: 1 }], false],
  [[adult], [adult, child], false],
])('%j and %j are the same: %s', (one, other, isSame) => {
  expect(haveSameCounts(one, other)).toBe(isSame)
})

test('a changed count keeps its place, also beside types that nobody offers any more', () => {
  const gone = { type: 'wheelchair', count: 1 }
  expect(withCount([gone, adult], 'adult', 3)).toEqual([gone, { type: 'adult', count: 3 }])
  expect(withCount([gone, adult], 'child', 1)).toEqual([gone, adult, child])
  expect(withCount([gone, adult], 'adult', 0)).toEqual([gone])
})
