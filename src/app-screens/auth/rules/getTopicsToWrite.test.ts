import { getTopicsToWrite } from './getTopicsToWrite'

const both = ['administrative', 'trip'] as const

test.each([
  [both, true, undefined],
  [both, false, []],
  [['trip'], true, both],
  // A rider who has chosen a single topic in the settings keeps it.
  [['trip'], false, undefined],
  [undefined, true, both],
  [undefined, false, []],
] as const)('topics %j, allowed: %s', (topics, areAllowed, written) => {
  expect(getTopicsToWrite(topics, areAllowed)).toEqual(written)
})
