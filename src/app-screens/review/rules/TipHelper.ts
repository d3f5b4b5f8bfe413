import type { FareStub } from '@quillon/api-client/records/fare'
import type { Request } from '@quillon/api-client/records/request'
import type { TipPolicy } from '@quillon/api-client/records/tip'
import { TipPolicyType } from '@quillon/api-client/vocabulary/tip'
import { TipValidation } from '@quillon/domain-logic/tip'

import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'

import { TipPolicyStore } from '../stores/TipPolicyStore'
import { TipStore } from '../stores/TipStore'

type Policy = Pick<TipPolicy, 'type' | 'switchToPercentageThreshold'>

/* Multiplied before it is divided, as fractions of percents aren't exact. */
const shareOf = (cost: number, percentage: number) => (cost * percentage) / 100

/** What a rider may give the driver, in minor units. */
export const TipHelper = {
  /** The amount as a share of the fare; nothing is a share of a free ride. */
  tipPercentage: (cost: number, amount: number): string | undefined =>
    cost > 0 ? String(Math.round((100 * amount) / cost)) : undefined,

  getTipAmountFromPercentage: (cost: number, percentage: number) =>
    Math.ceil(shareOf(cost, percentage)),

  /** What one suggestion comes to; null for one that isn't made. */
  getButtonTipValue(
    { cost }: Pick<FareStub, 'cost'>,
    policy: Policy,
    fixedAmount: number | null,
    percentage: number | null,
  ): number | null {
    if (!Object.values(TipPolicyType).includes(policy.type)) return null
    if (!TipHelper.shouldShowPercentage(cost, policy)) return fixedAmount ?? null
    return percentage ? Math.round(shareOf(cost, percentage)) : null
  },

  shouldShowPercentage(
    cost: number,
    { type, switchToPercentageThreshold: threshold }: Policy,
  ): boolean {
    if (type === TipPolicyType.PercentageOnly) return true
    return type === TipPolicyType.PercentageThreshold && Boolean(threshold) && cost >= threshold!
  },

  /** Whether the ride's service takes tips, and suggests none that the card processor refuses. */
  async isTipPolicyValid(request: Request): Promise<boolean> {
    const policy = await TipPolicyStore.getTipPolicyResponse(request)
    if (!policy) return false
    if (policy.type !== TipPolicyType.PercentageOnly) return true
    const { cost, currency } = request.fare
    const smallest = TipHelper.getTipAmountFromPercentage(
      cost,
      policy.smallestTipPercentageSuggestion ?? 0,
    )
    return !TipValidation.isAmountBelowMinimum(smallest, currency)
  },

  /** Somebody else's ride is theirs to tip. */
  isOwnRide: ({ riderId }: Pick<Request, 'riderId'>) =>
    !riderId || riderId === AuthenticatorHelper.userId,

  async checkRiderCanTip(request: Request): Promise<boolean> {
    if (!TipHelper.isOwnRide(request)) return false
    const tip = await TipStore.getTipResponse(request.id)
    return (await TipHelper.isTipPolicyValid(request)) && !tip
  },
}
