import type { RiderMeResponse } from '@quillon/api-client/records/rider'
import type { TicketConfiguration, TicketInstanceRecord } from '@quillon/api-client/records/ticket'

import { addPaymentMethodType } from './payment'
import { describeRider } from './rider'
import type { Agency, World } from '../../core/World'

const hour = 60 * 60

/** Single rides and day tickets, for the town or the region, which children have for half. */
const configuration: TicketConfiguration = {
  ticketOptions: [
    { key: 'town', name: 'Town', description: 'All stops within the ring road' },
    { key: 'region', name: 'Region', description: 'Town, harbour and hills' },
  ],
  expiryOptions: [
    { key: 'single', name: 'Single ride', type: 'duration', durationSeconds: 2 * hour },
    { key: 'day', name: 'Day ticket', type: 'calendar', period: 'day' },
    { key: 'week', name: 'Week ticket', type: 'calendar', period: 'week' },
  ],
  riderOptions: [
    { key: 'adult', name: 'Adult' },
    { key: '50+ & more', name: 'Senior', description: 'From the 50th birthday' },
    { key: 'child', name: 'Child', description: '6 to 14 years; younger ones ride free' },
  ],
  costMatrix: {
    town: {
      single: { adult: 250, '50+ & more': 200, child: 125 },
      day: { adult: 600, '50+ & more': 500, child: 300 },
      week: { adult: 2200, '50+ & more': 1800, child: 0 },
    },
    region: {
      single: { adult: 400, child: 200 },
      day: { adult: 950, child: 475 },
    },
  },
}

/** Adds the way to pay that sells tickets. */
export const addTicketType = (world: World, agency: Agency) =>
  addPaymentMethodType(world, agency, {
    name: 'Tickets',
    description: 'Bought in the app and shown to the driver',
    configType: 'ticket',
    config: configuration,
  })

/** Gives a rider a ticket; without more, one for an adult's single ride that isn't activated. */
export const addTicket = (
  world: World,
  agency: Agency,
  rider: RiderMeResponse,
  given: Partial<TicketInstanceRecord> & { ticketPaymentMethodTypeId: string },
): TicketInstanceRecord =>
  agency.tickets.add({
    ...world.stamp(),
    riderId: rider.id,
    activatedTs: null,
    cancelledTs: null,
    expiryTs: null,
    cost: configuration.costMatrix.town!.single!.adult!,
    expiryOption: configuration.expiryOptions[0]!,
    riderOption: configuration.riderOptions[0]!,
    ticketOption: configuration.ticketOptions[0]!,
    status: 'inactive',
    creatorId: rider.id,
    createdInterface: 'riderInterface',
    charge: null,
    user: describeRider(rider),
    ...given,
  })
