import { addFarePass, addFarePassAllocation } from './builders/farePass'
import { addTicket, addTicketType } from './builders/ticket'
import { moveBalance } from '../core/wallet'
import type { Agency, World } from '../core/World'

const hour = 60 * 60
const day = 24 * hour

/** Tickets, and passes of every kind. */
export function addThingsToBuy(world: World, agency: Agency) {
  agency.organization.featureFlags.push('tickets', 'farePasses')
  addTicketType(world, agency)
  addFarePass(world, agency, {
    name: 'Ten Rides',
    description: 'A credit that rides draw down, at a discount.',
    type: 'storedValue',
    cost: 3000,
    amount: 3500,
    color: 'var(--accentBluePrimary)',
  })
  addFarePass(world, agency, {
    name: 'Week Pass',
    description: 'As many rides as you like for seven days.',
    type: 'timeBased',
    cost: 2200,
    validDaysCount: 7,
    color: '#0d7a5f',
  })
  addFarePass(world, agency, {
    name: 'Monthly Pass',
    description: 'Sold at the counter.',
    type: 'calendarBased',
    cost: 7500,
    calendarPeriod: 'monthly',
    purchaseRolloverDay: 20,
    color: '#7a0d3c',
  })
}

/** What the first rider has bought and used of them: something in every state. */
export function addThingsInUse(world: World, agency: Agency) {
  const now = world.clock.now()
  const rider = agency.riders.all[0]!
  const [wallet] = agency.paymentMethods.where({ userId: rider.id, brand: 'wallet' })
  const spend = (amount: number, pickupIn: number) =>
    moveBalance(world, agency, wallet!, {
      type: 'spend',
      amountChanged: -amount,
      createdAt: now - 2 * day,
      tripRequestedPickupTs: now + pickupIn,
    })
  moveBalance(world, agency, wallet!, {
    type: 'autoTopUp',
    amountChanged: 2000,
    createdAt: now - 400 * day,
  })
  spend(400, -day)
  spend(250, day)
  spend(300, day)
  moveBalance(world, agency, wallet!, {
    type: 'refund',
    amountChanged: 100,
    tripRequestedPickupTs: now + day,
  })

  const [credit, week] = agency.farePasses.all
  const lastWeek = { createdAt: now - 9 * day, startTs: now - 9 * day, endTs: now - 2 * day }
  addFarePassAllocation(world, agency, rider, credit!, { amountRedeemed: 1250, timesRedeemed: 4 })
  addFarePassAllocation(world, agency, rider, week!)
  addFarePassAllocation(world, agency, rider, week!, { ...lastWeek, status: 'expired' })
  addFarePassAllocation(world, agency, rider, credit!, {
    amountRedeemed: credit!.amount!,
    status: 'depleted',
  })

  const [{ id: ticketPaymentMethodTypeId } = { id: '' }] = agency.paymentMethodTypes.where({
    configType: 'ticket',
  })
  const give = (given: Partial<Parameters<typeof addTicket>[3]>) =>
    addTicket(world, agency, rider, { ticketPaymentMethodTypeId, ...given })
  give({})
  give({ status: 'active', activatedTs: now - hour, expiryTs: now + hour })
  give({ status: 'expired', activatedTs: now - day, expiryTs: now - day + 2 * hour })
  give({ status: 'cancelled', cancelledTs: now - day })
}
