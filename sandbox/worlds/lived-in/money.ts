import type { FarePassAllocation } from '@quillon/api-client/records/farePass'
import type { RiderMeResponse } from '@quillon/api-client/records/rider'
import type { TicketInstanceRecord } from '@quillon/api-client/records/ticket'

import { added } from './newValues'
import { addCharge } from '../../core/charges'
import { moveBalance } from '../../core/wallet'
import type { Agency, World } from '../../core/World'
import { addFarePass, addFarePassAllocation } from '../builders/farePass'
import { addGroup } from '../builders/group'
import { addCard, addPaymentMethod } from '../builders/payment'
import { addPromo, giveRider } from '../builders/promo'
import { addTicket } from '../builders/ticket'
import { addThingsToBuy } from '../thingsToBuy'
import { addWaysToPay } from '../waysToPay'

const day = 24 * 60 * 60

/** What the agency's staff, its counter and the card processor have left in a rider's purse. */
export function addMoneyOfYears(world: World, agency: Agency, robin: RiderMeResponse) {
  world.processorLateSeconds = 5
  addWaysToPay(world, agency, robin)
  addThingsToBuy(world, agency)
  addOldCards(world, agency, robin)
  addCorrections(world, agency, robin)
  addPassesOfStaff(world, agency, robin)
  addOldTickets(world, agency, robin)
}

function addOldCards(world: World, agency: Agency, robin: RiderMeResponse) {
  const [cards] = agency.paymentMethodTypes.all
  const expiryYear = new Date(world.clock.now() * 1000).getUTCFullYear() - 1
  const old = { default: false, createdAt: world.clock.now() - 900 * day }
  const expired = addCard(world, agency, robin, cards!, { ...old, last4Digits: '1881', expiryYear })
  const removed = addCard(world, agency, robin, cards!, { ...old, status: 'archived' })
  addCard(world, agency, robin, cards!, { ...old, brand: added('eftpos'), last4Digits: '0412' })
  // A way to pay that the processor has taken on since, without digits.
  addPaymentMethod(world, agency, robin, cards!, { ...old, brand: 'unknown' })

  // The wallet still counts on the card that is gone.
  const [wallet] = agency.paymentMethods.where({ userId: robin.id, brand: 'wallet' })
  agency.paymentMethods.change(wallet!, {
    walletAutoTopUp: {
      ...world.stamp(),
      userId: robin.id,
      walletId: wallet!.id,
      paymentMethodId: removed.id,
      amount: 2000,
      triggerAmount: 500,
      hasRiderAgreed: true,
      createdInterface: 'adminInterface',
      creatorId: null,
    },
  })

  // Who has saved a transit card has it still, but by now it is for pupils.
  const pupils = addGroup(world, agency, { name: 'Ferrow Pupils', secretCode: 'satchel' })
  const [nimoca] = agency.paymentMethodTypes.where({ name: 'nimoca' })
  agency.paymentMethodTypes.change(nimoca!, { availableToGroups: [pupils.id] })

  const price = { userId: robin.id, amount: 350, currency: agency.organization.currency }
  addCharge(world, agency, { ...price, paymentMethodId: expired.id, status: 'failed' })
  addCharge(world, agency, { ...price, paymentMethodId: removed.id, status: 'requiresAction' })
  addCharge(world, agency, { ...price, paymentMethodId: expired.id, status: added('inReview') })
}

/** Money that was moved by hand has no trip, and a promotion without a code has no words. */
function addCorrections(world: World, agency: Agency, robin: RiderMeResponse) {
  const [wallet] = agency.paymentMethods.where({ userId: robin.id, brand: 'wallet' })
  const createdAt = world.clock.now() - 3 * day
  moveBalance(world, agency, wallet!, { type: 'spend', amountChanged: -350, createdAt })
  moveBalance(world, agency, wallet!, { type: 'refund', amountChanged: 350 })
  moveBalance(world, agency, wallet!, { type: added('loyalty'), amountChanged: 100 })
  const promo = addPromo(world, agency, { code: 'SORRY', description: '', maxAmount: 500 })
  giveRider(world, agency, robin, promo, { promoCode: null, promoDescription: null, promoId: null })
  giveRider(world, agency, robin, promo, { type: added('loyalty') })
}

function addPassesOfStaff(world: World, agency: Agency, robin: RiderMeResponse) {
  const now = world.clock.now()
  const [credit, week, month] = agency.farePasses.all
  const withdrawn = addFarePass(world, agency, {
    name: 'Summer 2019',
    description: '',
    type: 'storedValue',
    status: 'archived',
    cost: 0,
    amount: 1000,
    color: '#FFF',
    termsOfUseUrl: '',
  })
  const rides = addFarePass(world, agency, {
    name: 'Six rides ',
    description: '',
    type: added('perRide'),
    cost: 1800,
    color: '',
  })
  const give = (pass = credit, given: Partial<FarePassAllocation> = {}) =>
    addFarePassAllocation(world, agency, robin, pass!, {
      createdInterface: 'adminInterface',
      creatorId: world.draws.uuid(),
      notes: 'For the missed ride',
      ...given,
    })
  // What is left of the credits pays only a part of the next ride.
  give(credit, { amountRedeemed: credit!.amount! - 50, timesRedeemed: 10 })
  // Sold at the counter for the month that comes.
  give(month, { startTs: now + 10 * day, endTs: now + 40 * day })
  give(week, { status: 'deactivated' })
  give(rides)
  give(withdrawn, { amountRedeemed: 980, startTs: null, createdAt: now - 2000 * day })
}

function addOldTickets(world: World, agency: Agency, robin: RiderMeResponse) {
  const now = world.clock.now()
  const [type] = agency.paymentMethodTypes.where({ configType: 'ticket' })
  const give = (given: Partial<TicketInstanceRecord>) =>
    addTicket(world, agency, robin, {
      ticketPaymentMethodTypeId: type!.id,
      createdInterface: 'adminInterface',
      creatorId: world.draws.uuid(),
      ...given,
    })
  give({ cost: 0 })
  give({ status: 'cancelled', cancelledTs: now - day })
  const isOver = { activatedTs: now - day, expiryTs: now + day }
  give({ status: 'cancelled', cancelledTs: now - day / 2, ...isOver })
  // From the time before options had keys; none of them is on sale any longer.
  give({
    createdAt: now - 1500 * day,
    ticketOption: { name: 'Harbour ferry' },
    riderOption: { name: 'Pupil' },
    expiryOption: { name: 'Month ticket', type: 'calendar', period: 'month' },
  })
}
