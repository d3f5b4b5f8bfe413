import { findCurrency, format } from 'currency-formatter'

import { Currency } from './Currency'
import { StripeCurrencyHelper } from './StripeCurrencyHelper'

const currencies: ReadonlySet<unknown> = new Set(Object.values(Currency))

/** Amounts are stored in minor units; their style follows the currency, not the device's language. */
export const CurrencyHelper = {
  format(amount: number, currency: Currency): string {
    if (!Number.isInteger(amount)) {
      throw new Error(
        'Current amount is expected to be an integer because it should always be in the base unit of the supplied currency',
      )
    }
    return CurrencyHelper.localizeAmount(CurrencyHelper.normalizeAmount(amount, currency), currency)
  },

  getCurrencySymbol(currency: Currency): string {
    const code = currency.toUpperCase()
    return findCurrency(code)?.symbol ?? code
  },

  normalizeAmount: (amount: number, currency: Currency) =>
    StripeCurrencyHelper.isZeroDecimal(currency) ? amount : amount / 100,

  /** Displays an amount in major units. */
  localizeAmount(value: number, currency: Currency) {
    const code = currency.toUpperCase()
    const precision = StripeCurrencyHelper.isZeroDecimal(currency)
      ? 0
      : // Some countries leave out the cents, which are charged all the same.
        Math.max(2, findCurrency(code)?.decimalDigits ?? 0)
    return format(value, { code, precision })
  },

  /** Turns an amount as typed, with "." or "," before its decimals, into minor units. */
  convertAmountToBaseValue(value: string | number, currency: Currency): number {
    if (StripeCurrencyHelper.isZeroDecimal(currency)) {
      return typeof value === 'string' ? parseInt(value, 10) : value
    }
    const amount = typeof value === 'string' ? parseFloat(value.replace(',', '.')) : value
    return Math.round(100 * amount)
  },

  isCurrency: (value: unknown): value is Currency => currencies.has(value),
}
