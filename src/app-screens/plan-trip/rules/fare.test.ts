import type { DiscountType } from '@quillon/domain-logic/fare'

import { DiscountNameRenderer } from './DiscountNameRenderer'
import { FareRenderer } from './FareRenderer'
import { DiscountDetailsStore } from '../stores/DiscountDetailsStore'

const currency = 'usd' as const
const redemption = (type: DiscountType, amount: number) => ({ type, amount, currency })

test.each<[number, number, DiscountType[], string]>([
  [0, 0, [], 'Free'],
  [500, 500, ['promo'], 'Free'],
  [500, 500, ['promo', 'timeBased'], 'No charge'],
])('a fare of %i less %i by %j: %s', (cost, discount, types, text) => {
  const fareTarget = {
    fare: { cost, discount, total: cost - discount, currency },
    fareRedemptions: types.map((type) => redemption(type, 250)),
  }
  expect(FareRenderer.renderZeroFare(fareTarget)).toBe(text)
})

test('discounts are listed by their kind, the largest first', () => {
  const fare = { cost: 800, discount: 800, total: 0, currency }
  DiscountDetailsStore.setDetails(fare, [
    redemption('promo', 200),
    redemption('timeBased', 100),
    redemption('promo', 500),
  ])
  const rows = DiscountDetailsStore.details?.fareRedemptions.map(({ type, amount }) => [
    DiscountNameRenderer.getDiscountName(type),
    amount,
  ])
  expect(rows).toEqual([
    ['Promo', 500],
    ['Promo', 200],
    ['Time Based Pass', 100],
  ])
  expect(DiscountNameRenderer.getDiscountName('calendarBased')).toBe('Discount • Calendar Based')
})
