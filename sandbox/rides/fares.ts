/*
 * Prices a ride from the service's rules and the number of riders, then lets discounts and passes
 * pay for it in turn.
 */
import type { FareRedemptionStub, FareStub } from '@quillon/api-client/records/fare'
import type { RequestRiderType } from '@quillon/api-client/records/party'
import { FareSemantics } from '@quillon/domain-logic/fare'
import { RiderSemantics } from '@quillon/domain-logic/rider'

import { rulesOf } from './dispatchRules'
import type { findPassDiscounts } from './passes'
import type { Agency } from '../core/World'

const fareOfOthers = 200

/** What a ride costs now, and what lowers it: the service's discounts, and passes. */
export function fareFor(
  agency: Agency,
  serviceId: string,
  riders: readonly RequestRiderType[],
  passes: ReturnType<typeof findPassDiscounts> = [],
): { fare: FareStub; fareRedemptions: FareRedemptionStub[] } {
  const { currency } = agency.organization
  const { fare, discounts } = rulesOf(agency, serviceId)
  // Three riders at a fare of 350 cost 350 + 2 * 200 = 750, while a fare of 0 stays 0 for any
  // number.
  const cost = fare && fare + fareOfOthers * (RiderSemantics.getNumRiders(riders) - 1)
  let left = cost
  // Order matters: of 750, a discount of 100 leaves 650, an endless pass takes that, and later
  // entries find nothing and are dropped.
  const redemptions = [...discounts, ...passes].flatMap(({ type, amount }) => {
    const used = Math.min(amount, left)
    left -= used
    return used ? [{ type, amount: used, currency }] : []
  })
  return FareSemantics.buildFareTarget(cost, redemptions, currency)
}
