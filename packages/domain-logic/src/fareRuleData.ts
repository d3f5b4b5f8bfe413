/*
 * Builds the zod schema for a set of fares and rules, and parses unknown input against it. The
 * shared field schemas are built first and passed to the condition, modifier and rule builders, so
 * these check common fields alike. The static types are inferred from the schema, so a field
 * changed there changes the types too. Parsing throws on a mismatch, while the separate shape
 * check merely answers yes or no.
 */
import { z } from 'zod'

import { buildConditionSchema } from './fareCondition'
import { buildModifierSchema } from './fareModifier'
import { DistanceStrategy } from './fareRule'
import { buildRuleSchema } from './fareRuleDefinition'
import { buildFareRuleFields } from './fareRuleFields'

function buildFareRuleV2DataSchema() {
  const fields = buildFareRuleFields()
  const conditionSchema = buildConditionSchema(fields)
  const modifiers = z.array(buildModifierSchema(fields)).optional()
  // A price may be negative, an amount may be zero but not less, and an interval must be above
  // zero.
  const price = z.number().optional()
  const amount = z.number().nonnegative().optional()
  const interval = z.number().positive().optional()

  const fareSchema = z.object({
    fare: price,
    conditions: z.array(conditionSchema).optional(),
    fareOverrideModifiers: modifiers,
    baseFareModifiers: modifiers,
    perDistanceFare: z.object({ fare: price, modifiers, distanceInterval: interval }).optional(),
    includedDistance: amount,
    perDurationFare: z.object({ fare: price, modifiers, durationInterval: interval }).optional(),
    includedDuration: amount,
    minimumFare: amount,
    maximumFare: amount,
    maximumFareModifiers: modifiers,
  })

  return z.object({
    fares: z.array(fareSchema),
    rules: z.array(buildRuleSchema(fields, conditionSchema)),
    distanceMeasurement: z.enum(DistanceStrategy).optional(),
  })
}

/** Fares are tried in order, and the first that fits prices the trip; then the rules run in order. */
export const FareRuleV2DataSchema = z.lazy(buildFareRuleV2DataSchema)
export type FareRuleV2Data = z.infer<typeof FareRuleV2DataSchema>
export type FareDefinition = FareRuleV2Data['fares'][number]

export function parseFareRuleV2Data(value: unknown): FareRuleV2Data {
  return FareRuleV2DataSchema.parse(value)
}

/** Tells this form of fare data from others, before it is parsed. */
export function isV2FareRuleData(value: unknown): boolean {
  // Looks for the two keys and not at their values: `{ fares: null, rules: 1 }` passes here and
  // then fails in the parse.
  return typeof value === 'object' && value !== null && 'fares' in value && 'rules' in value
}
