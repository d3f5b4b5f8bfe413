/*
 * Sells tickets and follows them from inactive through active to expired. A purchase is checked
 * against the agency's ticket configuration, paid and stored; activation then fixes the moment at
 * which the ticket ends. No timer runs: tickets expire when they are read, so reads go through the
 * two helpers at the top, which also keep riders to their own tickets.
 */
import { isDeepStrictEqual } from 'node:util'
import { z } from 'zod'

import type {
  TicketConfiguration,
  TicketExpiryOption,
  TicketInstanceRecord,
} from '@quillon/api-client/records/ticket'
import { CreatedInterface } from '@quillon/api-client/vocabulary/createdInterface'
import { TicketCalendarExpiryPeriod, TicketExpiryType } from '@quillon/api-client/vocabulary/ticket'
import { ForbiddenError } from '@quillon/error-types/accessErrors'
import { NotFoundError } from '@quillon/error-types/NotFoundError'
import { ConflictError, ValidationError } from '@quillon/error-types/requestErrors'
import { moment } from '@quillon/time/moment'

import { answer, type Asked } from '../core/answer'
import { listAnswer } from '../core/list'
import { preparePayment } from '../core/pay'
import { addTicket } from '../worlds/builders/ticket'

/** A ticket ends by itself. */
function ticketsOf({ world, agency, rider }: Asked): TicketInstanceRecord[] {
  const now = world.clock.now()
  // Stores the new status as well as returning it. A ticket whose expiryTs equals now is still
  // active; it expires a second later.
  return agency.tickets
    .where({ riderId: rider.id })
    .map((ticket) =>
      ticket.status === 'active' && ticket.expiryTs && ticket.expiryTs < now
        ? agency.tickets.change(ticket, { status: 'expired' })
        : ticket,
    )
}

function ticketOf(asked: Asked & { params: { id: string } }) {
  // Called for its effect: it expires what is due, so that the ticket fetched next has its current
  // status.
  ticketsOf(asked)
  return asked.agency.tickets.get(asked.params.id, { riderId: asked.rider.id })
}

/** Calendar tickets end with the day, week or month, by the organisation's clock. */
function getExpiryTs(
  { timezone }: { timezone: string },
  { type, durationSeconds = 0, period = 'day' }: TicketExpiryOption,
  ts: number,
) {
  // Counts in seconds: activated at 1000 with a duration of 3600, a ticket ends at 4600. Without a
  // duration it ends at the second of its activation.
  if (type === 'duration') return ts + durationSeconds
  const end = moment.unix(ts).tz(timezone)
  // An ISO week runs from Monday to Sunday whatever the locale, so a weekly ticket activated on a
  // Wednesday ends that Sunday at 23:59:59 local time. Without a period the ticket ends with the
  // day.
  return end.endOf(period === 'week' ? 'isoWeek' : period).unix()
}

const option = {
  name: z.string(),
  key: z.string().optional(),
  description: z.string().optional(),
}

/**
 * Compares whole options, not just keys, so a buyer cannot keep the key of an offered ticket and
 * send a longer duration with it.
 */
const isOffered = (options: readonly object[], chosen: object) =>
  options.some((each) => isDeepStrictEqual(each, chosen))

/** Tickets, which are bought one by one and activated before boarding. */
export const tickets = [
  listAnswer('GET /ticketInstances', {
    filters: { riderId: z.uuid().optional() },
    rows(asked) {
      // The filter may be left out or name the rider, but nobody else.
      const { riderId = asked.rider.id } = asked.query
      if (riderId !== asked.rider.id) throw new ForbiddenError()
      return ticketsOf(asked)
    },
  }),

  answer('GET /ticketInstances/:id', { reply: ticketOf }),

  answer('POST /ticketInstances', {
    body: {
      riderId: z.uuid(),
      expiryOption: z.strictObject({
        ...option,
        type: z.enum(TicketExpiryType),
        durationSeconds: z.number().optional(),
        period: z.enum(TicketCalendarExpiryPeriod).optional(),
      }),
      riderOption: z.strictObject(option),
      ticketOption: z.strictObject(option),
      paymentMethodId: z.uuid(),
      createdInterface: z.enum(CreatedInterface),
    },
    status: 201,
    reply({ world, agency, rider, body }): TicketInstanceRecord {
      const { riderId, expiryOption, riderOption, ticketOption, paymentMethodId } = body
      if (riderId !== rider.id) throw new ForbiddenError()
      const [type] = agency.paymentMethodTypes.where({ configType: 'ticket' })
      if (!type) throw new NotFoundError('paymentMethodType')
      const sold = type.config as TicketConfiguration
      // The price is found by ticket, then expiry, then rider key. A key that is missing at any
      // level gives undefined instead of an error.
      const cost =
        sold.costMatrix[ticketOption.key ?? '']?.[expiryOption.key ?? '']?.[riderOption.key ?? '']
      const isOnSale =
        isOffered(sold.ticketOptions, ticketOption) &&
        isOffered(sold.expiryOptions, expiryOption) &&
        isOffered(sold.riderOptions, riderOption)
      // A cost of 0 is refused just like a missing one.
      if (!cost || !isOnSale) throw new ValidationError('There is no such ticket')

      const price = { amount: cost, currency: agency.organization.currency }
      // The payment is prepared before the ticket exists, so an error here leaves no ticket
      // behind. Taking it has to wait, because the charge needs the ticket's id.
      const { take } = preparePayment(world, agency, rider, { paymentMethodId }, price)
      const ticket = addTicket(world, agency, rider, {
        ticketPaymentMethodTypeId: type.id,
        cost,
        expiryOption,
        riderOption,
        ticketOption,
      })
      const charge = take({ ticketId: ticket.id })
      // There may be no charge; the ticket then gets that empty value instead of a summary.
      return agency.tickets.change(ticket, {
        charge: charge && { id: charge.id, externalId: null, status: charge.status },
      })
    },
  }),

  answer('POST /ticketInstances/:id/activate', {
    reply(asked) {
      const ticket = ticketOf(asked)
      // Only an inactive ticket can start, so a second activation cannot move its end.
      if (ticket.status !== 'inactive') throw new ConflictError()
      const { world, agency } = asked
      const activatedTs = world.clock.now()
      const expiryTs = getExpiryTs(agency.organization, ticket.expiryOption, activatedTs)
      agency.tickets.change(ticket, { status: 'active', activatedTs, expiryTs })
    },
  }),
]
