/*
 * Pins down how minor units are displayed, how typed amounts become minor units and which rules
 * the card processor has for each currency.
 */
import { CurrencyHelper, StripeCurrencyHelper } from './index'

test.each([
  [1250, 'usd', '$12.50'],
  [0, 'eur', '0,00 €'],
  [1999, 'eur', '19,99 €'],
  [500, 'jpy', '¥500'],
  [1950, 'bnd', '$19,50'],
  [49, 'isk', '0,49 kr.'],
  [123450, 'nok', 'kr 1 234,50'],
] as const)('%i minor units of %s read as %s', (amount, currency, text) => {
  // Turns any whitespace character, non-breaking ones included, into a plain space so that the
  // expected texts can be typed normally.
  expect(CurrencyHelper.format(amount, currency).replace(/\s/g, ' ')).toBe(text)
})

test('a fraction of a minor unit is no amount', () => {
  expect(() => CurrencyHelper.format(12.5, 'usd')).toThrow('expected to be an integer')
})

// In floating point 100 * 0.29 falls just short of 29, so this case fails if the conversion
// truncates; 0.125 gives 12.5 and rounds up to 13.
test.each([
  ['12.345', 'usd', 1235],
  ['0.29', 'usd', 29],
  [0.125, 'usd', 13],
  ['12,50', 'eur', 1250],
  ['12', 'jpy', 12],
] as const)('%s typed in %s counts %i minor units', (typed, currency, amount) => {
  expect(CurrencyHelper.convertAmountToBaseValue(typed, currency)).toBe(amount)
})

test('the card processor has rules of its own for each currency', () => {
  const { isSupported, isZeroDecimal, minimumCharge } = StripeCurrencyHelper
  expect(['gbp', 'huf', 'xof'].map(minimumCharge)).toEqual([30, 17500, 0])
  // The lookups are case-sensitive, so upper-case codes count as unknown.
  expect(['jpy', 'JPY', 'huf'].map(isZeroDecimal)).toEqual([true, false, false])
  expect(['usd', 'USD', 'kwd'].map(isSupported)).toEqual([true, false, false])
  expect(CurrencyHelper.isCurrency('kwd')).toBe(true)
})
