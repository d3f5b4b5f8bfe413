import { CurrencyHelper } from '@quillon/currency/CurrencyHelper'

import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { st } from '@/locales'

import type { ChargeNote } from './chargeNotes'

/** What riders read of money that has bought nothing: how much it is, and what becomes of it. */
export function describeCharges(
  notes: readonly ChargeNote[],
  text: 'chargeKept' | 'chargeToRefund' | 'chargeUncertain',
): string {
  const total = notes.reduce((sum, { price }) => sum + price.amount, 0)
  const amount = CurrencyHelper.format(total, notes[0]!.price.currency)
  const { name = '', phoneNumber } = AuthenticatorHelper.organization ?? {}
  const contact = [name, phoneNumber].filter(Boolean).join(', ')
  return st.payments[text]({ amount, contact })
}
