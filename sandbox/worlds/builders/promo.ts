import type { Promo, PromoAllocation } from '@quillon/api-client/records/promo'

import type { Agency, World } from '../../core/World'

const day = 24 * 60 * 60

/** Adds a code that riders can redeem for a month. */
export const addPromo = (
  world: World,
  agency: Agency,
  given: Partial<Promo> & { code: string; description: string },
): Promo =>
  agency.promos.add({
    ...world.stamp(),
    status: 'enabled',
    startTs: null,
    expiryTs: world.clock.now() + 30 * day,
    currency: agency.organization.currency,
    maxAmount: null,
    limitRides: null,
    limitUsers: null,
    ...given,
  })

/** What a rider holds of a promotion; without more, all that it gives. */
export const giveRider = (
  world: World,
  agency: Agency,
  rider: { id: string },
  { id, code, description, startTs, expiryTs, maxAmount, limitRides, currency }: Promo,
  given: Partial<PromoAllocation> = {},
): PromoAllocation =>
  agency.promoAllocations.add({
    ...world.stamp(),
    status: 'unused',
    type: 'promo',
    startTs,
    expiryTs,
    maxAmount,
    limitRides,
    currency,
    amountRedeemed: 0,
    usesRedeemed: 0,
    promoId: id,
    userId: rider.id,
    promoCode: code,
    promoDescription: description,
    ...given,
  })
