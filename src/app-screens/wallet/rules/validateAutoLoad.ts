/*
 * Checks the fields one by one and gathers the messages, so a single call tells all that is wrong.
 * A field that passes gets no key, and callers take an object without keys as consent to go on.
 * Amounts are in minor units.
 */
import type { Currency } from '@quillon/currency/Currency'
import { CurrencyHelper } from '@quillon/currency/CurrencyHelper'

import { st } from '@/locales'

export type AutoLoadErrors = {
  trigger?: string
  topup?: string
  agree?: string
  paymentMethod?: string
}

/** What is wrong with an automatic top-up, by field. A limit of 0 is none. */
export function validateAutoLoad(
  topUp: number,
  trigger: number,
  agreed: boolean,
  paymentMethodId: string | null | undefined,
  minTopUp: number | null | undefined,
  maxBalance: number | null | undefined,
  currency: Currency,
): AutoLoadErrors {
  const texts = st.screens.setupAutoLoad
  const tooLittle = (min: number) => texts.belowMin({ min: CurrencyHelper.format(min, currency) })
  const tooMuch = (max: number) => texts.aboveMax({ max: CurrencyHelper.format(max, currency) })
  // At least 1 even where no minimum is set, so a top-up of 0 is refused.
  const smallest = Math.max(minTopUp ?? 0, 1)
  const errors: AutoLoadErrors = {}

  if (trigger < 1) errors.trigger = tooLittle(1)
  else if (maxBalance && trigger >= maxBalance) errors.trigger = tooMuch(maxBalance)

  if (topUp < smallest) errors.topup = tooLittle(smallest)
  else if (maxBalance && topUp + trigger > maxBalance) {
    // With a maximum of 5000 and a trigger of 1000, a top-up of 5000 is refused and the message
    // names 4000.
    errors.topup = tooMuch(Math.max(0, maxBalance - trigger))
  }

  if (!agreed) errors.agree = texts.mustAgree()
  if (!paymentMethodId) errors.paymentMethod = texts.fieldRequired()
  return errors
}
