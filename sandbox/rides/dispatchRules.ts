import { z } from 'zod'

import { AccessibilityFeature } from '@quillon/domain-logic/accessibility'
import { DiscountType } from '@quillon/domain-logic/fare'
import { RiderType } from '@quillon/domain-logic/rider'

import type { Agency } from '../core/World'

const bounds = { min: z.int().min(0), max: z.int().min(0).nullable() }

/** What riders meet when they ask a service for a ride; a world or a tester changes it. */
export const dispatchFields = {
  /** "takenAtFirst": only later than asked for, or earlier when arriving by a time. */
  vehicles: z.enum(['free', 'takenAtFirst', 'taken']),
  /** Whatever is asked about its rides fails. */
  isDown: z.boolean(),
  /** What the first rider costs, in minor units. When it is 0, nobody pays. */
  fare: z.int().min(0),
  /** By this much fares go up just when somebody books: that booking is refused, the next is not. */
  fareRise: z.int().min(0),
  discounts: z.array(z.strictObject({ type: z.enum(DiscountType), amount: z.int().min(1) })),
  /** Whom a trip must have among its riders, or must not have, to be open to them. */
  approvals: z.array(
    z.discriminatedUnion('type', [
      z.strictObject({
        type: z.literal('riderType'),
        fields: z.strictObject({ type: z.enum(RiderType), ...bounds }),
      }),
      z.strictObject({
        type: z.literal('accessibilityFeature'),
        fields: z.strictObject({ type: z.enum(AccessibilityFeature), ...bounds }),
      }),
    ]),
  ),
  /** What the search for a vehicle comes to after a booking: "never" goes on until it is too late. */
  match: z.enum(['found', 'unscheduled', 'never']),
  /** How long that takes. */
  matchSeconds: z.int().min(0),
  /** How much sooner than planned a vehicle may come. */
  earlySeconds: z.int().min(0),
}

export type DispatchRules = z.output<z.ZodObject<typeof dispatchFields>>

const usualRules: DispatchRules = {
  vehicles: 'free',
  isDown: false,
  fare: 350,
  fareRise: 0,
  discounts: [],
  approvals: [],
  match: 'found',
  matchSeconds: 0,
  earlySeconds: 0,
}

export const rulesOf = (agency: Agency, serviceId: string): DispatchRules =>
  agency.dispatch.get(serviceId) ?? usualRules

/** Changes the rules that are given. */
export function changeRules(agency: Agency, serviceId: string, changes: Partial<DispatchRules>) {
  agency.dispatch.set(serviceId, { ...rulesOf(agency, serviceId), ...changes })
}
