/*
 * Builds the validator for fare modifiers from the caller's field schemas, with the `type` tag
 * deciding which other fields are required. `ModifierDefinition` is inferred from the builder's
 * result, so a variant added to the union reaches the type without a second edit.
 */
import { z } from 'zod'

import { ModifierType } from './fareRule'
import type { FareRuleFields } from './fareRuleFields'

/** A modifier turns a rider's price into another, by the rider's type or position on the trip. */
export function buildModifierSchema({ wholeNumber, riderTypes, priceByRiderType }: FareRuleFields) {
  // Tags must stay distinct, because the union finds the variant by its tag alone.
  return z.discriminatedUnion('type', [
    z.object({ type: z.literal(ModifierType.RiderType), prices: priceByRiderType }),
    z.object({ type: z.literal(ModifierType.ExplicitFares), prices: z.array(z.number()) }),
    z.object({
      type: z.literal(ModifierType.RiderIndex),
      minIndex: wholeNumber,
      price: z.number(),
    }),
    z.object({
      type: z.literal(ModifierType.RiderIndexTiers),
      tiers: z.array(
        z.object({
          startIndex: wholeNumber,
          endIndex: wholeNumber.optional(),
          price: z.number(),
        }),
      ),
      riderTypes: riderTypes.optional(),
    }),
  ])
}

export type ModifierDefinition = z.infer<ReturnType<typeof buildModifierSchema>>
