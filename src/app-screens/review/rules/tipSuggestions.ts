import type { FareStub } from '@quillon/api-client/records/fare'
import type { TipPolicy } from '@quillon/api-client/records/tip'
import { TipValidation } from '@quillon/domain-logic/tip'
import type { EnumValue } from '@quillon/schema/defineEnum'

import { TipHelper } from './TipHelper'

export const TipButtonKey = {
  SmallestSuggestion: 'smallest',
  MediumSuggestion: 'medium',
  LargestSuggestion: 'largest',
  NoTip: 'no-tip',
} as const
export type TipButtonKey = EnumValue<typeof TipButtonKey>

type Suggestion = { key: TipButtonKey; amount: number; percentage?: number }

/** The amounts that a policy suggests for a fare; what the card processor would refuse is no suggestion. */
export function getTipSuggestions(fare: FareStub, policy: TipPolicy): Suggestion[] {
  const showsPercentage = TipHelper.shouldShowPercentage(fare.cost, policy)
  const sizes = [
    [
      TipButtonKey.SmallestSuggestion,
      policy.smallestTipAmountSuggestion,
      policy.smallestTipPercentageSuggestion,
    ],
    [
      TipButtonKey.MediumSuggestion,
      policy.mediumTipAmountSuggestion,
      policy.mediumTipPercentageSuggestion,
    ],
    [
      TipButtonKey.LargestSuggestion,
      policy.largestTipAmountSuggestion,
      policy.largestTipPercentageSuggestion,
    ],
  ] as const
  return sizes.flatMap(([key, fixed, percentage]) => {
    const amount = TipHelper.getButtonTipValue(fare, policy, fixed, percentage)
    return amount === null || TipValidation.isAmountBelowMinimum(amount, fare.currency)
      ? []
      : [{ key, amount, percentage: showsPercentage ? (percentage ?? undefined) : undefined }]
  })
}

/** What a choice comes to; null for one that isn't offered. */
export const getTipAmount = (key: TipButtonKey, suggestions: readonly Suggestion[]) =>
  key === TipButtonKey.NoTip
    ? 0
    : (suggestions.find((suggestion) => suggestion.key === key)?.amount ?? null)
