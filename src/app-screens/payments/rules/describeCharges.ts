import type { Price } from '@quillon/api-client/records/fare'
import { CurrencyHelper } from '@quillon/currency/CurrencyHelper'

import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { st } from '@/locales'

/** What riders read of money that has bought nothing. */
export function describeCharges(
  charges: readonly { price: Price }[],
  canPayAgain: boolean,
): string {
  const total = charges.reduce((sum, { price }) => sum + price.amount, 0)
  const amount = CurrencyHelper.format(total, charges[0]!.price.currency)
  if (canPayAgain) return st.payments.chargeKept({ amount })

  const { name = '', phoneNumber } = AuthenticatorHelper.organization ?? {}
  const contact = [name, phoneNumber].filter(Boolean).join(', ')
  return st.payments.chargeToRefund({ amount, contact })
}
