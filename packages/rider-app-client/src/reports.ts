/*
 * Defines the rider's two reports, trips and transactions: their query, their answers and their
 * routes. Both routes take the same date range schema, so a change to its limits reaches both. The
 * response schemas serve at run time and also give the exported types, while their descriptions
 * feed the API description built from the contract.
 */
import { z } from 'zod'

import { Currency } from '@quillon/currency/Currency'
import { ChargeStatus } from '@quillon/domain-logic/charge'
import { RequestStatus } from '@quillon/domain-logic/request'
import { RiderTypeSchema } from '@quillon/domain-logic/rider'
import type { Contract } from '@quillon/http-client-utils/typed-rest/contract'
import { queryNumber } from '@quillon/http-client-utils/typed-rest/schemas'
import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'
import { Time } from '@quillon/time/Time'
import { DAY } from '@quillon/time/units'

/** 14 months of 31 days. */
const MAX_RANGE_SECONDS = 14 * 31 * DAY

/**
 * The rules across both fields stand in `superRefine` because neither field can be judged alone.
 * The default for `to` holds only inside that check: a parsed query without `to` still comes out
 * without it.
 */
export const reportsDateRangeQuerySchema = z
  .object({
    from: queryNumber().describe('Start of the reporting period, in Unix seconds'),
    to: queryNumber()
      .optional()
      .describe('End of the reporting period, in Unix seconds; now when absent'),
  })
  .superRefine(({ from, to = Time.getNowTs() }, context) => {
    // Equal bounds pass. When `to` is absent, a `from` in the future fails here, and the issue
    // names `to` although the caller did not send it.
    if (to < from) {
      context.addIssue({ code: 'custom', path: ['to'], message: '"to" must not be before "from"' })
    } else if (to - from > MAX_RANGE_SECONDS) {
      // The limit is 434 days, or 37,497,600 seconds. A period of exactly that length passes, and
      // one second more is refused. The issue points at `from`, the one bound that is sure to have
      // been sent.
      const message = 'Date range must not exceed 14 months'
      context.addIssue({ code: 'custom', path: ['from'], message })
    }
  })

export const riderCountSchema = RiderTypeSchema

/**
 * The nullable fields must still be present: null stands for no value, and a missing key is
 * refused.
 */
export const tripSchema = z.object({
  tripId: z.string().describe("The trip's id"),
  status: z.enum(RequestStatus).describe("The trip's status"),
  requestedPickupTs: z.number().describe('Requested pickup time, in Unix seconds'),
  pickupCompletedTs: z.number().nullable().describe('Actual pickup time'),
  requestedDropoffTs: z.number().nullable().describe('Requested drop-off time'),
  dropoffCompletedTs: z.number().nullable().describe('Actual drop-off time'),
  pickupAddress: z.string().describe('Pickup address'),
  dropoffAddress: z.string().describe('Drop-off address'),
  riders: z.array(riderCountSchema).describe('Riders by type'),
  fareTotal: z.number().describe('The fare'),
  paymentMethodId: z.string().nullable().describe('The payment method used'),
  paymentMethodType: z.string().nullable().describe('The kind of payment method'),
})
export type ReportTrip = z.infer<typeof tripSchema>

/**
 * `total` and the length of `trips` are not compared by the schema, so whoever builds the answer
 * must keep them in step.
 */
export const reportsTripsResponseSchema = z.object({
  trips: z.array(tripSchema),
  total: z.number().describe('Number of trips'),
  currency: z.enum(Currency),
})

/** The direction of the money in a transaction. */
export const ReportsTransactionType = defineEnum(['CREDIT', 'DEBIT'], {
  Credit: 'CREDIT',
  Debit: 'DEBIT',
})
/**
 * The type is the union `'CREDIT' | 'DEBIT'`, the values rather than the keys `Credit` and
 * `Debit`.
 */
export type ReportsTransactionType = EnumValue<typeof ReportsTransactionType>

/**
 * The four ids are independent and each may be null; no rule here demands that one of them be set.
 */
const transactionSchema = z.object({
  timestamp: z.number().describe("The transaction's date, in Unix seconds"),
  type: z.enum(ReportsTransactionType).describe('Direction of the money'),
  chargeStatus: z.enum(ChargeStatus).describe("The charge's status in the payment system"),
  fareAdjusted: z.number().describe('The adjusted fare amount'),
  paymentMethodId: z.string().nullable().describe('Payment method'),
  walletId: z.string().nullable().describe('Wallet'),
  ticketId: z.string().nullable().describe('Ticket'),
  farePassAllocationId: z.string().nullable().describe('Fare-pass allocation'),
})
export type ReportTransaction = z.infer<typeof transactionSchema>

/**
 * The sign of `netFareBalance` carries the direction for the whole period, whereas each
 * transaction states its own in `type`.
 */
export const reportsTransactionsResponseSchema = z.object({
  transactions: z.array(transactionSchema),
  total: z.number().describe('Number of transactions'),
  netFareBalance: z.number().describe('Negative for a net spend, positive for a net credit'),
  currency: z.enum(Currency),
})

/**
 * `as const` keeps the method and path as literal types for the typed client, and `satisfies`
 * checks the shape without widening them. The path leaves out the version, which the requests
 * carry as `/v1` in front.
 */
export const reportsTripsRouter = {
  list: {
    method: 'GET',
    path: '/riderApp/reports/trips',
    query: reportsDateRangeQuerySchema,
    responses: { 200: reportsTripsResponseSchema },
    summary: "Lists the rider's trips of a period",
  },
} as const satisfies Contract

/**
 * The period follows the same rules as for trips, including the 434 days.
 */
export const reportsTransactionsRouter = {
  list: {
    method: 'GET',
    path: '/riderApp/reports/transactions',
    query: reportsDateRangeQuerySchema,
    responses: { 200: reportsTransactionsResponseSchema },
    summary: "Lists the rider's transactions of a period",
  },
} as const satisfies Contract
