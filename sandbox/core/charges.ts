import type { Charge } from '@quillon/api-client/records/charge'
import type { Currency } from '@quillon/currency/Currency'
import { ChargeSemantics } from '@quillon/domain-logic/charge'
import { InsufficientChargeError } from '@quillon/error-types/paymentErrors'

import type { Agency, World } from './World'

/** What a charge can pay for; it names the one purchase that it has paid. */
const purposes = ['requestId', 'farePassAllocationId', 'walletId', 'ticketId'] as const
export type ChargeUse = Partial<Record<(typeof purposes)[number], string>>

/** A charge that has bought nothing yet. */
export const addCharge = (
  world: World,
  agency: Agency,
  given: Pick<Charge, 'userId' | 'amount' | 'currency' | 'paymentMethodId'> & Partial<Charge>,
): Charge =>
  agency.charges.add({
    ...world.stamp(),
    refundReason: null,
    status: 'succeeded',
    requestId: null,
    farePassAllocationId: null,
    walletId: null,
    ticketId: null,
    groupChargeId: null,
    childChargeIds: [],
    ...given,
  })

/**
 * The charges as the platform knows them by now: of what riders have told their banks it hears from the card
 * processor, maybe late.
 */
export function chargesOf({ clock }: World, agency: Agency) {
  for (const [id, { status, heardTs }] of agency.consents) {
    if (heardTs > clock.now()) continue
    agency.charges.change(agency.charges.get(id), { status })
    agency.consents.delete(id)
  }
  return agency.charges
}

/** The rider's charge, if it can still pay for something of this price. */
export function findCharge(
  world: World,
  agency: Agency,
  rider: { id: string },
  chargeId: string,
  amount: number,
  currency: Currency,
): Charge {
  const charge = chargesOf(world, agency).get(chargeId, { userId: rider.id })
  const isPaid = ChargeSemantics.REVERTABLE_STATUSES.includes(charge.status)
  const isUsed = purposes.some((purpose) => charge[purpose] !== null)
  if (!isPaid || isUsed || charge.amount < amount || charge.currency !== currency) {
    throw new InsufficientChargeError()
  }
  return charge
}
