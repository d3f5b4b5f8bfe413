/*
 * Checks how fare amounts are classified and totalled, and where the minimum for a tip lies. The
 * fares are bare amounts, since the predicates read one field each. A fare reduced to zero by a
 * discount must stay distinct from one that cost nothing to begin with.
 */
import { FareSemantics } from './fare'
import { TipValidation } from './tip'

test.each([
  ['paid', { cost: 500, discount: 100, total: 400 }, [true, false, true]],
  ['covered by a pass', { cost: 500, discount: 500, total: 0 }, [false, false, true]],
  ['free', { cost: 0, discount: 0, total: 0 }, [false, true, false]],
])('a fare that is %s', (_, fare, answers) => {
  const { requiresPayment, isFreeBeforeDiscounts, hasDiscount } = FareSemantics
  expect([requiresPayment, isFreeBeforeDiscounts, hasDiscount].map((ask) => ask({ fare }))).toEqual(
    answers,
  )
})

test('a fare takes on its redemptions in its own currency', () => {
  // The promotion's currency is relabelled from 'cad' to 'usd' with its 500 unchanged, and the
  // redemption without an amount counts as 0, hence 300 - 500 = -200.
  const promo = { type: 'promo', amount: 500, currency: 'cad' } as const
  const unknown = { type: 'storedValue', currency: 'usd' } as const
  expect(FareSemantics.buildFareTarget(300, [promo, unknown], 'usd')).toEqual({
    fare: { cost: 300, discount: 500, total: -200, currency: 'usd' },
    fareRedemptions: [{ ...promo, currency: 'usd' }, unknown],
  })
})

test('a calendar-based redemption is neither pass nor promotion', () => {
  const redemption = { type: 'calendarBased' }
  expect(FareSemantics.usesFarePass(redemption)).toBe(false)
  expect(FareSemantics.usesPromo(redemption)).toBe(false)
})

test('a tip reaches what the card processor charges at least', () => {
  expect(TipValidation.isAmountBelowMinimum(49, 'usd')).toBe(true)
  // The minimum itself is accepted: 49 falls below it, 50 does not.
  expect(TipValidation.isAmountBelowMinimum(50, 'usd')).toBe(false)
  expect(TipValidation.isAmountBelowMinimum(0, 'xof')).toBe(false)
})
