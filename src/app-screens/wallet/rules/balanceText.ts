import type { Currency } from '@quillon/currency/Currency'
import { CurrencyHelper } from '@quillon/currency/CurrencyHelper'
import { StripeCurrencyHelper } from '@quillon/currency/StripeCurrencyHelper'

/** The text as the field shows it, and the amount that it stands for, in minor units. */
export type BalanceText = { text: string; amount: number }

export const writeBalance = (amount: number, currency: Currency): BalanceText => ({
  text: String(CurrencyHelper.normalizeAmount(amount, currency)),
  amount,
})

/** Drops what belongs to no amount, and the 0 that was there before. Undefined: the field doesn't take the change. */
export function readBalance(typed: string, currency: Currency): BalanceText | undefined {
  const text = typed.replace(/[^\d.,]/g, '').replace(/^0+(?=\d)/, '')
  const [, decimals, ...others] = text.split(/[.,]/)
  const mayHaveDecimals = !StripeCurrencyHelper.isZeroDecimal(currency)
  if (others.length || (decimals !== undefined && !mayHaveDecimals)) return undefined
  if (decimals && decimals.length > 2) return undefined
  const amount = CurrencyHelper.convertAmountToBaseValue(text, currency) || 0
  return Number.isSafeInteger(amount) ? { text, amount } : undefined
}

/** Round amounts without their decimals: "$10". */
export const formatPreset = (amount: number, currency: Currency) =>
  CurrencyHelper.format(amount, currency).replace(/[.,]00(?=\D*$)/, '')
