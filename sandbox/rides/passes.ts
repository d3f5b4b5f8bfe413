import type { FarePassAllocation } from '@quillon/api-client/records/farePass'
import type { Request } from '@quillon/api-client/records/request'
import type { FarePassType } from '@quillon/api-client/vocabulary/farePass'

import type { Agency } from '../core/World'

type Ride = Pick<Request, 'riderId' | 'fareRedemptions'>

const findHeld = (agency: Agency, userId: string | null | undefined, type: FarePassType) =>
  agency.farePassAllocations
    .where({ userId: userId ?? '', status: 'active' })
    .filter(({ farePass }) => farePass.type === type)

const leftOf = ({ farePass, amountRedeemed }: FarePassAllocation) =>
  (farePass.amount ?? 0) - amountRedeemed

const sumOf = (amounts: number[]) => amounts.reduce((sum, amount) => sum + amount, 0)

/** What passes of stored value have paid of a ride. */
const getRedeemed = ({ fareRedemptions = [] }: Ride) =>
  sumOf(fareRedemptions.flatMap(({ type, amount }) => (type === 'storedValue' ? amount : [])))

/** What the rider's passes take off a fare. A booked ride keeps the credit that it has used. */
export function findPassDiscounts(agency: Agency, riderId?: string | null, booked?: Ride) {
  const credit = sumOf(findHeld(agency, riderId, 'storedValue').map(leftOf))
  return [
    ...findHeld(agency, riderId, 'timeBased').map(() => ({
      type: 'timeBased' as const,
      amount: Infinity,
    })),
    { type: 'storedValue' as const, amount: booked ? getRedeemed(booked) : credit },
  ]
}

/** Takes from the rider's passes what a booked ride owes to them. */
export function redeemPasses(agency: Agency, ride: Ride) {
  let due = getRedeemed(ride)
  for (const held of findHeld(agency, ride.riderId, 'storedValue')) {
    const used = Math.min(due, leftOf(held))
    if (!used) continue
    due -= used
    agency.farePassAllocations.change(held, {
      amountRedeemed: held.amountRedeemed + used,
      timesRedeemed: held.timesRedeemed + 1,
      status: used === leftOf(held) ? 'depleted' : 'active',
    })
  }
}

/** Gives back to the rider's passes what a cancelled ride has taken from them. */
export function returnToPasses(agency: Agency, ride: Ride) {
  let due = getRedeemed(ride)
  for (const held of agency.farePassAllocations.where({ userId: ride.riderId ?? '' })) {
    const returned = held.status === 'expired' ? 0 : Math.min(due, held.amountRedeemed)
    if (!returned) continue
    due -= returned
    agency.farePassAllocations.change(held, {
      amountRedeemed: held.amountRedeemed - returned,
      timesRedeemed: held.timesRedeemed - 1,
      status: 'active',
    })
  }
}
