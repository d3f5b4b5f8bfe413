import type { TipPolicy } from '@quillon/api-client/records/tip'
import type { CustomReviewTagType } from '@quillon/api-client/vocabulary/review'

import type { Agency, World } from '../../core/World'

/** Reasons that riders can give for a rating, in the order in which they are offered. */
export function addReviewTags(
  world: World,
  agency: Agency,
  type: CustomReviewTagType,
  keys: readonly string[],
) {
  keys.forEach((key, index) =>
    agency.reviewTags.add({ ...world.stamp(), key, type, labels: {}, order: String(index) }),
  )
}

/** Lets riders tip the drivers of a service; it suggests shares of the fare unless told otherwise. */
export function addTipPolicy(world: World, agency: Agency, given: Partial<TipPolicy> = {}) {
  const policy = agency.tipPolicies.add({
    id: world.draws.uuid(),
    name: 'Tips',
    type: 'percentage',
    switchToPercentageThreshold: null,
    smallestTipAmountSuggestion: 100,
    mediumTipAmountSuggestion: 200,
    largestTipAmountSuggestion: 500,
    smallestTipPercentageSuggestion: 15,
    mediumTipPercentageSuggestion: 20,
    largestTipPercentageSuggestion: 25,
    ...given,
  })
  for (const service of agency.services.all) {
    agency.services.change(service, { enableTipping: true, tipPolicyId: policy.id })
  }
}
