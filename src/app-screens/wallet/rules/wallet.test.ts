/*
 * Tries the wallet's rules on plain values, with no screen rendered. Tables cover the reading of
 * typed text, the presets and the limits on top-ups; two single tests follow for missing input and
 * pending amounts. Limits are compared by their full English message, so a change of wording fails
 * here too.
 */
import type { WalletTransaction } from '@quillon/api-client/records/wallet'
import type { Currency } from '@quillon/currency/Currency'

import { formatPreset, readBalance, type BalanceText } from './balanceText'
import { getPendingAmount } from './getPendingAmount'
import { validateAutoLoad } from './validateAutoLoad'
import { getPresets, validate } from './validateTopUp'

// Undefined means that the field refuses the change. An empty text and a lone "." are taken with
// an amount of 0, or the rider couldn't clear the field or begin with a decimal. The long row of
// nines is past the safe integers, and "5." fails in jpy because the separator alone already opens
// a decimal part.
test.each<[typed: string, Currency, BalanceText | undefined]>([
  ['12.5', 'usd', { text: '12.5', amount: 1250 }],
  ['12,5', 'eur', { text: '12,5', amount: 1250 }],
  ['2a5', 'usd', { text: '25', amount: 2500 }],
  ['020', 'usd', { text: '20', amount: 2000 }],
  ['', 'usd', { text: '', amount: 0 }],
  ['.', 'usd', { text: '.', amount: 0 }],
  ['12.345', 'usd', undefined],
  ['1.2.3', 'usd', undefined],
  ['99999999999999999999', 'usd', undefined],
  ['500', 'jpy', { text: '500', amount: 500 }],
  ['5.', 'jpy', undefined],
])('"%s" typed as an amount in %s', (typed, currency, balance) => {
  expect(readBalance(typed, currency)).toEqual(balance)
})

test.each<[number, Currency, string]>([
  [1000, 'usd', '$10'],
  [1050, 'usd', '$10.50'],
  [1000, 'eur', '10 €'],
  [1000, 'jpy', '¥1,000'],
])('the preset %i in %s reads "%s"', (amount, currency, text) => {
  // Formatters may put a non-breaking space before the €; it is swapped for a plain one so that
  // the texts compare.
  expect(formatPreset(amount, currency).replace(/\s/, ' ')).toBe(text)
})

// The czk row has no minimum in its settings, so it is the processor's minimum charge that drops
// 500 and 1000.
test.each([
  [{ minTopUp: 1000 }, 'usd', [1000, 1500, 2000, 5000, 10_000]],
  [{}, 'usd', [500, 1000, 1500, 2000, 5000, 10_000]],
  [{}, 'czk', [1500, 2000, 5000, 10_000]],
] as const)('presets with %j in %s begin at the smallest top-up', (settings, currency, amounts) => {
  expect(getPresets(settings, currency)).toEqual(amounts)
})

const moreThan = (amount: string) => `This field must be greater than ${amount}`
const lessThan = (amount: string) => `This field must be less than ${amount}`

// The rows sit on both sides of each limit: 999 and 1000 around the minimum, 5500 and 5000 in
// total around the maximum. The last shows that a maximum of 0 limits nothing.
test.each([
  [0, 999, { minTopUp: 1000 }, moreThan('$10.00')],
  [0, 1000, { minTopUp: 1000 }, undefined],
  [0, 0, {}, moreThan('$0.01')],
  [4000, 1500, { maxBalance: 5000 }, lessThan('$10.00')],
  [4000, 1000, { maxBalance: 5000 }, undefined],
  [4000, 1500, { maxBalance: 0 }, undefined],
])('to a balance of %i a top-up of %i with %j', (balance, topUp, settings, error) => {
  expect(validate(balance, topUp, 'card', settings, 'usd').topUp).toBe(error)
})

// Minimum 2000, maximum 5000. A trigger of 5000 is refused because it has to stay below the
// maximum, and it leaves no room for a top-up, hence $0.00.
test.each([
  [4000, 1000, {}],
  [5000, 1000, { topup: lessThan('$40.00') }],
  [1999, 1000, { topup: moreThan('$20.00') }],
  [2000, 5000, { trigger: lessThan('$50.00'), topup: lessThan('$0.00') }],
  [0, 0, { trigger: moreThan('$0.01'), topup: moreThan('$20.00') }],
])('AutoLoad of %i at a balance of %i', (topUp, trigger, errors) => {
  expect(validateAutoLoad(topUp, trigger, true, 'card', 2000, 5000, 'usd')).toEqual(errors)
})

test('all that is missing for AutoLoad is said at once', () => {
  const errors = validateAutoLoad(0, 0, false, null, null, null, 'usd')
  expect(Object.keys(errors).sort()).toEqual(['agree', 'paymentMethod', 'topup', 'trigger'])
})

test('pending is what trips ahead hold', () => {
  const now = 1_000_000
  // Just the two fields that getPendingAmount reads; the cast covers the rest.
  const row = (amountChanged: number, tripRequestedPickupTs: number | null) =>
    ({ amountChanged, tripRequestedPickupTs }) as WalletTransaction
  const rows = [row(-250, now + 1), row(-300, now + 9), row(100, now + 9)]
  // -250 - 300 + 100 is -450, given as 450. A pickup at this very moment and a row without a
  // pickup don't count.
  expect(getPendingAmount([...rows, row(-400, now), row(500, null)], now)).toBe(450)
})
