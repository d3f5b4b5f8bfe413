import { CurrencyHelper } from '@quillon/currency/CurrencyHelper'
import { FareSemantics } from '@quillon/domain-logic/fare'

import { st } from '@/locales'

import type { RideOptionProps } from './TripOptionRecord'

export type FareTarget = RideOptionProps['fareTarget']

/** What a trip costs the rider. */
export const FareRenderer = {
  renderPriceAmount: ({ fare }: FareTarget) => CurrencyHelper.format(fare.total, fare.currency),

  renderZeroFare: (target: FareTarget) =>
    FareRenderer.isFree(target) ? st.helpers.payment.free() : st.helpers.payment.noCharge(),

  /** Not so when a pass pays: that was bought. */
  isFree: (target: FareTarget) =>
    FareSemantics.isFreeBeforeDiscounts(target) ||
    (!FareSemantics.requiresPayment(target) &&
      (target.fareRedemptions ?? []).every(FareSemantics.usesPromo)),
}
