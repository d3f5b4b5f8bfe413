import {
  createCountMap,
  deserializeCountMap,
  deserializeNumberMap,
  serializeCountMap,
  serializeNumberMap,
} from './countMap'

const party = [
  { type: 'adult', count: 2 },
  { type: 'child', count: 1 },
]

test.each([
  [party, 'adult:2,child:1'],
  [[{ type: 'adult', count: 0 }], ''],
  [[], undefined],
])('%j is written as %j', (list, text) => {
  expect(serializeCountMap(list)).toBe(text)
})

test.each([
  ['adult:2,child:1', party],
  ['adult:2:9', [{ type: 'adult', count: 2 }]],
  ['adult:2,', undefined],
  ['adult', undefined],
  [':2', undefined],
  ['  ', undefined],
])('%j is read as %j', (text, list) => {
  expect(deserializeCountMap(text)).toEqual(list)
})

test('only allowed types are read when the caller names them', () => {
  expect(deserializeCountMap('adult:2,child:1', ['adult'])).toBeUndefined()
})

test('a number map keeps what can be read, zeros too', () => {
  expect([...deserializeNumberMap('a:1,b:x,c:0,a:3')]).toEqual([
    ['a', 3],
    ['c', 0],
  ])
  expect(serializeNumberMap(new Map([['c', 0]]))).toBe('c:0')
  expect(deserializeNumberMap(' ').size).toBe(0)
})

test('counts above zero make a list', () => {
  expect(createCountMap({ adult: 2, senior: 0, child: 1 })).toEqual(party)
})
