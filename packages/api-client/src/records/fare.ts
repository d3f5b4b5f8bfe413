import type { Currency } from '@quillon/currency/Currency'
import type { DiscountType } from '@quillon/domain-logic/fare'

/** `total` is `cost` less `discount`, all in minor units. */
export type FareStub = {
  cost: number
  discount: number
  total: number
  currency: Currency
}

export type FareRedemptionStub = {
  type: DiscountType
  amount: number
  currency: Currency
}

export type Price = { amount: number; currency: Currency }
