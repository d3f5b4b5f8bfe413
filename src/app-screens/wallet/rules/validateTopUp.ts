/*
 * Decides which amounts are suggested for a single top-up and whether the one entered may be paid
 * in. Both functions take the wallet's settings and count in minor units.
 */
import type { WalletClientSafe } from '@quillon/api-client/vocabulary/paymentProvider'
import type { Currency } from '@quillon/currency/Currency'
import { CurrencyHelper } from '@quillon/currency/CurrencyHelper'
import { StripeCurrencyHelper } from '@quillon/currency/StripeCurrencyHelper'

import { st } from '@/locales'

/**
 * The same numbers serve every currency: 1000 is $10 in usd but ¥1,000 in jpy.
 */
const presets = [500, 1000, 1500, 2000, 5000, 10_000]

/** What the agency or the card processor would refuse isn't suggested. */
export function getPresets({ minTopUp = 0 }: WalletClientSafe, currency: Currency) {
  // The higher minimum counts. If it is above the last preset, the list is empty.
  const smallest = Math.max(minTopUp, StripeCurrencyHelper.minimumCharge(currency))
  return presets.filter((preset) => preset >= smallest)
}

export type TopUpErrors = { topUp?: string; paymentMethod?: string }

/** What is wrong with a top-up, by field. */
export function validate(
  balance: number,
  topUp: number,
  paymentMethodId: string | null | undefined,
  { minTopUp = 0, maxBalance }: WalletClientSafe,
  currency: Currency,
): TopUpErrors {
  const texts = st.screens.addBalance
  const smallest = Math.max(minTopUp, 1)
  const errors: TopUpErrors = {}
  if (topUp < smallest) {
    errors.topUp = texts.belowMin({ min: CurrencyHelper.format(smallest, currency) })
  } else if (maxBalance && balance + topUp > maxBalance) {
    // A balance of 4000 under a maximum of 5000 leaves 1000: exactly that passes, 1500 doesn't. A
    // balance already above the maximum leaves 0, not a negative amount.
    const room = Math.max(0, maxBalance - balance)
    errors.topUp = texts.aboveMax({ max: CurrencyHelper.format(room, currency) })
  }
  if (!paymentMethodId) errors.paymentMethod = texts.fieldRequired()
  return errors
}
