import type { Currency } from '@quillon/currency/Currency'
import { CurrencyHelper } from '@quillon/currency/CurrencyHelper'

import { st } from '@/locales'

/** What a change of a booked ride costs or gives back, in minor units. */
export function getFareChange(amount: number, currency: Currency): string {
  const { fareIncrease, fareDecrease, fareUnchanged } = st.components.editRideOptions
  const fare = CurrencyHelper.format(Math.abs(amount), currency)
  if (amount > 0) return fareIncrease({ fare })
  return amount < 0 ? fareDecrease({ fare }) : fareUnchanged()
}
