import type { FareStub } from '@quillon/api-client/records/fare'
import type { TipPolicy } from '@quillon/api-client/records/tip'

import { getTipError, isTipTextTaken, readTipAmount } from './customTip'
import { TipHelper } from './TipHelper'
import { getTipSuggestions } from './tipSuggestions'

const policy: TipPolicy = {
  id: 'policy',
  name: 'Tips',
  type: 'fixed',
  switchToPercentageThreshold: 2000,
  smallestTipAmountSuggestion: 100,
  mediumTipAmountSuggestion: 200,
  largestTipAmountSuggestion: null,
  smallestTipPercentageSuggestion: 10,
  mediumTipPercentageSuggestion: 15,
  largestTipPercentageSuggestion: 20,
}

test.each([
  ['fixed amounts', 'fixed', 1250, [100, 200], undefined],
  ['shares of the fare, halves rounded up', 'percentage', 1250, [125, 188, 250], 10],
  ['fixed amounts below the threshold', 'threshold', 1999, [100, 200], undefined],
  ['shares from the threshold on', 'threshold', 2000, [200, 300, 400], 10],
  ['exact shares', 'percentage', 100, [10, 15, 20], 10],
] as const)('%s are suggested', (_case, type, cost, amounts, percentage) => {
  const suggestions = getTipSuggestions({ cost } as FareStub, { ...policy, type })
  expect(suggestions.map(({ amount }) => amount)).toEqual(amounts)
  expect(suggestions[0]?.percentage).toBe(percentage)
})

test.each([
  ['usd', [100, 200]],
  ['pln', [200]],
  ['huf', []],
] as const)('in %s only what can be charged is suggested', (currency, amounts) => {
  const suggestions = getTipSuggestions({ cost: 1250, currency } as FareStub, policy)
  expect(suggestions.map(({ amount }) => amount)).toEqual(amounts)
})

test('without a threshold the amounts stay fixed', () => {
  const always = { ...policy, type: 'threshold', switchToPercentageThreshold: 0 } as const
  expect(TipHelper.shouldShowPercentage(100_000, always)).toBe(false)
})

test.each([
  [100, 7, 7],
  [334, 15, 51],
])('%i minor units at %i %% come to %i', (cost, percentage, amount) => {
  expect(TipHelper.getTipAmountFromPercentage(cost, percentage)).toBe(amount)
})

test.each([
  ['0.49', 'usd', 49, 'Tip cannot be less than $0.50'],
  ['0.50', 'usd', 50, undefined],
  ['2,50', 'usd', 250, undefined],
  ['.', 'usd', null, undefined],
  ['', 'usd', null, undefined],
  ['500', 'jpy', 500, undefined],
] as const)('"%s" %s read as %s', (text, currency, amount, error) => {
  expect(readTipAmount(text, currency)).toBe(amount)
  if (amount) expect(getTipError(amount, currency)).toBe(error)
})

test.each([
  ['1.2.3', 'usd', false],
  ['1.2', 'usd', true],
  ['1.2', 'jpy', false],
] as const)('the field takes "%s" in %s: %s', (text, currency, isTaken) => {
  expect(isTipTextTaken(text, currency)).toBe(isTaken)
})
