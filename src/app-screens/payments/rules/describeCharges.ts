import type { Currency } from '@quillon/currency/Currency'
import { CurrencyHelper } from '@quillon/currency/CurrencyHelper'

import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { st } from '@/locales'

import type { ChargeNote } from './chargeNotes'

/** What riders read of money that has bought nothing: how much it is, and what becomes of it. */
export function describeCharges(
  notes: readonly ChargeNote[],
  text: 'chargeKept' | 'chargeToRefund' | 'chargeUncertain',
): string {
  // The agency may have changed its currency between them.
  const totals = new Map<Currency, number>()
  for (const { price } of notes) {
    totals.set(price.currency, (totals.get(price.currency) ?? 0) + price.amount)
  }
  const amount = [...totals]
    .map(([currency, total]) => CurrencyHelper.format(total, currency))
    .join(' + ')
  const { name = '', phoneNumber } = AuthenticatorHelper.organization ?? {}
  const contact = [name, phoneNumber].filter(Boolean).join(', ')
  return st.payments[text]({ amount, contact })
}
