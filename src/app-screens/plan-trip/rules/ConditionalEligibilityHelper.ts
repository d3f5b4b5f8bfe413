import type { ConditionalEligibility } from '@quillon/api-client/records/bookingOption'
import { FeatureFlag } from '@quillon/feature-flags/FeatureFlag'

import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'

type Approvals = readonly { isMet: boolean }[]
type GroupConditions = readonly { isMet: boolean; requiresValidation: boolean }[]
/** What decides of a rider's group memberships. A list that is missing asks for nothing. */
type Eligibility = { approvals?: Approvals; groupConditions?: GroupConditions }

/** Whether the rider's group memberships allow the offered trip. */
export const ConditionalEligibilityHelper = {
  isEligible(eligibility: ConditionalEligibility | null | undefined): boolean {
    const isAsked = AuthenticatorHelper.hasFeatureFlag(FeatureFlag.ConditionalEligibility)
    if (!isAsked || !eligibility) return true
    const { isEveryRestrictionMet, hasMetCondition, conditionRequiresValidation } =
      ConditionalEligibilityHelper
    return (
      isEveryRestrictionMet(eligibility) &&
      (hasMetCondition(eligibility) || conditionRequiresValidation(eligibility))
    )
  },

  isEveryRestrictionMet: ({ approvals = [] }: Eligibility) => approvals.every(({ isMet }) => isMet),

  hasMetCondition: ({ groupConditions = [] }: Eligibility) =>
    groupConditions.length === 0 || groupConditions.some(({ isMet }) => isMet),

  conditionRequiresValidation: ({ groupConditions = [] }: Eligibility) =>
    groupConditions.some(({ requiresValidation }) => requiresValidation),
}
