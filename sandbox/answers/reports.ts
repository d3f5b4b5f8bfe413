import type { z } from 'zod'

import { ValidationError } from '@quillon/error-types/requestErrors'
import {
  reportsDateRangeQuerySchema,
  ReportsTransactionType,
  type reportsTransactionsResponseSchema,
  type reportsTripsResponseSchema,
} from '@quillon/rider-app-client/reports'

import { requestsOf } from './requests'
import { answer } from '../core/answer'
import { number } from '../core/query'
import type { World } from '../core/World'

const period = { from: number, to: number.optional() }

function readPeriod(world: World, { from, to = world.clock.now() }: { from: number; to?: number }) {
  const { error } = reportsDateRangeQuerySchema.safeParse({ from: String(from), to: String(to) })
  if (error) throw new ValidationError(error.issues[0]!.message)
  return (ts: number) => ts >= from && ts <= to
}

/** What the rider's report on trips and payments is made of. */
export const reports = [
  answer('GET /riderApp/reports/trips', {
    query: period,
    reply(asked): z.output<typeof reportsTripsResponseSchema> {
      const isWithin = readPeriod(asked.world, asked.query)
      const trips = requestsOf(asked)
        .filter(({ requestedPickupTs }) => isWithin(requestedPickupTs))
        .map((request) => ({
          tripId: request.id,
          status: request.status,
          requestedPickupTs: request.requestedPickupTs,
          pickupCompletedTs: request.pickupCompletedTs,
          requestedDropoffTs: request.requestedDropoffTs,
          dropoffCompletedTs: request.dropoffCompletedTs,
          pickupAddress: request.requestedPickupAddress,
          dropoffAddress: request.requestedDropoffAddress,
          riders: request.riders,
          fareTotal: request.fare.total,
          paymentMethodId: request.paymentMethodId,
          paymentMethodType:
            asked.agency.paymentMethods.find(request.paymentMethodId)?.brand ?? null,
        }))
      return { trips, total: trips.length, currency: asked.agency.organization.currency }
    },
  }),

  answer('GET /riderApp/reports/transactions', {
    query: period,
    reply({ world, agency, rider, query }): z.output<typeof reportsTransactionsResponseSchema> {
      const isWithin = readPeriod(world, query)
      const charges = agency.charges.all.filter(
        ({ userId, createdAt }) => userId === rider.id && isWithin(createdAt),
      )
      const spent = charges
        .filter(({ status }) => status !== 'refunded')
        .reduce((total, { amount }) => total + amount, 0)
      return {
        transactions: charges.map((charge) => ({
          timestamp: charge.createdAt,
          type: charge.walletId ? ReportsTransactionType.Credit : ReportsTransactionType.Debit,
          chargeStatus: charge.status,
          fareAdjusted: charge.amount,
          paymentMethodId: charge.paymentMethodId,
          walletId: charge.walletId,
          ticketId: charge.ticketId,
          farePassAllocationId: charge.farePassAllocationId,
        })),
        total: charges.length,
        netFareBalance: -spent,
        currency: agency.organization.currency,
      }
    },
  }),
]
