import type { FarePass, FarePassAllocation } from '@quillon/api-client/records/farePass'
import type { RiderMeResponse } from '@quillon/api-client/records/rider'

import { describeRider } from './rider'
import type { Agency, World } from '../../core/World'

/** Adds a pass to what the organisation sells in this app. */
export const addFarePass = (
  world: World,
  agency: Agency,
  given: Pick<FarePass, 'name' | 'description' | 'type' | 'cost' | 'color'> & Partial<FarePass>,
): FarePass =>
  agency.farePasses.add({
    ...world.stamp(),
    validDaysCount: null,
    amount: null,
    calendarPeriod: null,
    riderTypeRestriction: null,
    currency: agency.organization.currency,
    status: 'launched',
    simpleTermsOfUse: '',
    termsOfUseUrl: agency.organization.termsUrl ?? '',
    activeAllocationCount: 0,
    availableToInterfaces: ['adminInterface', 'riderInterface'],
    ...given,
  })

/** Gives a rider a pass, with a copy of it as it is now. */
export function addFarePassAllocation(
  world: World,
  agency: Agency,
  rider: RiderMeResponse,
  pass: FarePass,
  given: Partial<FarePassAllocation> = {},
): FarePassAllocation {
  const { createdAt, updatedAt, activeAllocationCount, ...farePass } = pass
  const now = world.clock.now()
  return agency.farePassAllocations.add({
    id: world.draws.uuid(),
    createdAt: now,
    status: 'active',
    farePass,
    paymentMethod: null,
    amountRedeemed: 0,
    timesRedeemed: 0,
    userId: rider.id,
    farePassId: pass.id,
    chargeId: null,
    notes: null,
    startTs: now,
    endTs: pass.validDaysCount && now + pass.validDaysCount * 24 * 60 * 60,
    creatorId: rider.id,
    createdInterface: 'riderInterface',
    user: describeRider(rider),
    charge: null,
    ...given,
  })
}
