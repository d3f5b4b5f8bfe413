import { Time } from '@quillon/time/Time'

import { getLastSeenText } from './lastSeen'

beforeAll(() => jest.useFakeTimers())
afterAll(() => jest.useRealTimers())

test.each([
  [undefined, undefined],
  [-5, '0s ago'],
  [59, '59s ago'],
  [60, '1m ago'],
  [125, '2m ago'],
])('a position of %s seconds ago: %s', (age, text) => {
  expect(getLastSeenText(age && Time.getNowTs() - age)).toBe(text)
})
