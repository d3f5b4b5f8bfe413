import { CurrencyHelper } from '@quillon/currency/CurrencyHelper'

import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { st } from '@/locales'

import type { ChargeNote } from './chargeNotes'

/** What riders read of money that has bought nothing. */
export function describeCharges(
  notes: readonly ChargeNote[],
  canPayAgain: boolean,
  isSure = true,
): string {
  const total = notes.reduce((sum, { price }) => sum + price.amount, 0)
  const amount = CurrencyHelper.format(total, notes[0]!.price.currency)
  if (canPayAgain) return st.payments.chargeKept({ amount })

  const { name = '', phoneNumber } = AuthenticatorHelper.organization ?? {}
  const contact = [name, phoneNumber].filter(Boolean).join(', ')
  const { chargeToRefund, chargeUncertain } = st.payments
  return (isSure ? chargeToRefund : chargeUncertain)({ amount, contact })
}
