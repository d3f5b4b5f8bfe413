import { Currency } from '@quillon/currency/Currency'
import { CurrencyHelper } from '@quillon/currency/CurrencyHelper'
import { StripeCurrencyHelper } from '@quillon/currency/StripeCurrencyHelper'
import { TipValidation } from '@quillon/domain-logic/tip'

import { st } from '@/locales'

const wholeCurrencies: readonly Currency[] = [Currency.ISK, Currency.JPY]

/** Whether the field takes the text: one separator at most, and none where nobody pays in fractions. */
export function isTipTextTaken(text: string, currency: Currency): boolean {
  const separators = text.match(/[.,]/g)?.length ?? 0
  return separators <= (wholeCurrencies.includes(currency) ? 0 : 1)
}

/** In minor units; null for a text that is no amount. */
export function readTipAmount(text: string, currency: Currency): number | null {
  const amount = CurrencyHelper.convertAmountToBaseValue(text.replace(',', '.'), currency)
  return Number.isSafeInteger(amount) && amount >= 0 ? amount : null
}

export function getTipError(amount: number, currency: Currency): string | undefined {
  if (!TipValidation.isAmountBelowMinimum(amount, currency)) return undefined
  const minimum = StripeCurrencyHelper.minimumCharge(currency)
  return st.screens.tip.lowAmountValidation({ minAmount: CurrencyHelper.format(minimum, currency) })
}
