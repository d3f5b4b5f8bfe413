import type { Currency } from '@quillon/currency/Currency'
import { StripeCurrencyHelper } from '@quillon/currency/StripeCurrencyHelper'

export const TipValidation = {
  /** Whether the card processor would refuse the tip as too small. */
  isAmountBelowMinimum: (amount: number, currency: Currency) =>
    amount < StripeCurrencyHelper.minimumCharge(currency),
}
