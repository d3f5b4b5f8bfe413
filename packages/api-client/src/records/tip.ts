import type { Currency } from '@quillon/currency/Currency'

import type { TipPolicyType } from '../vocabulary/tip'

export type Tip = { amount: number; currency: Currency }

export type TipPolicy = {
  id: string
  name: string
  type: TipPolicyType
  /** The fare from which a threshold policy suggests percentages; null for never. */
  switchToPercentageThreshold: number | null
  smallestTipAmountSuggestion: number | null
  mediumTipAmountSuggestion: number | null
  largestTipAmountSuggestion: number | null
  smallestTipPercentageSuggestion: number | null
  mediumTipPercentageSuggestion: number | null
  largestTipPercentageSuggestion: number | null
}
