/*
 * Describes the rule entries of the fare data as a union of objects told apart by their `type`.
 * The builder receives the shared field schemas and the condition schema from its caller, so the
 * conditions of a rule are checked by the schema passed in. A local helper gives the variants
 * their literal type and optional conditions, and the rest of the shape is listed per variant.
 * Only the form of a rule is settled here; no price is computed.
 */
import { z } from 'zod'

import { AccessibilityFeature } from './accessibility'
import type { ConditionDefinition } from './fareCondition'
import { DependantOnlyBehavior, RoundingStrategy, RuleType } from './fareRule'
import type { FareRuleFields } from './fareRuleFields'
import { RiderType } from './rider'

/** A rule reprices the riders of a trip or blocks its booking. */
export function buildRuleSchema(
  fields: FareRuleFields,
  conditionSchema: z.ZodType<ConditionDefinition>,
) {
  const { wholeNumber, texts, flag, riderTypes, priceByRiderType, month, day } = fields
  // Starts at 1, whereas `wholeNumber` also takes 0: a `maxCount` of 0 is accepted, a
  // `numRidersToCharge` of 0 is not.
  const positiveNumber = z.int().positive()
  const routes = z.array(fields.zoneRoute)
  const conditions = z.array(conditionSchema).optional()
  // Carries no year, because the period it bounds comes round annually. Hour and minute may be
  // left out.
  const annualPoint = z.object({
    month,
    day,
    hour: z.int().min(0).max(23).optional(),
    minute: z.int().min(0).max(59).optional(),
  })

  // The `const` type parameter keeps the exact literal, which the union needs to tell variants
  // apart. The shape is spread last, so a key named `type` or `conditions` in it would replace the
  // common one.
  const rule = <const Type extends RuleType, Shape extends z.ZodRawShape>(
    type: Type,
    shape: Shape,
  ) => z.object({ type: z.literal(type), conditions, ...shape })

  // The value of `type` picks the one variant to check, so errors concern that variant alone, and
  // an unknown type is refused. Every variant needs a type of its own. The partial records let
  // rider types be left out; a plain record keyed by an enum would demand them all.
  return z.discriminatedUnion('type', [
    rule(RuleType.Dependants, {
      dependantTypes: riderTypes,
      nonDependantTypes: riderTypes,
      freeDependantPerNonDependant: wholeNumber.optional(),
      maxDependantsPerNonDependant: positiveNumber.optional(),
      dependantOnlyBehavior: z.enum(DependantOnlyBehavior).optional(),
      excludeFreeNonDependants: flag,
    }),
    rule(RuleType.FreeRiders, {
      riderTypes: riderTypes.optional(),
      riderTypesWithLimit: z.partialRecord(z.enum(RiderType), wholeNumber).optional(),
      nthRiderOfTypes: z
        .object({ types: riderTypes, positions: z.array(positiveNumber) })
        .optional(),
      timePeriods: z.array(fields.dateTimePeriod).optional(),
      annualDateTimePeriods: z.array(z.object({ start: annualPoint, end: annualPoint })).optional(),
    }),
    rule(RuleType.ChargeFirstNRiders, {
      numRidersToCharge: positiveNumber,
      riderTypes: riderTypes.optional(),
      sortByFare: z.enum(['ascending', 'descending']).optional(),
      remainingRiderFare: z.number().nonnegative().optional(),
    }),
    rule(RuleType.ZoneTravel, { routes, deny: flag }),
    rule(RuleType.HubSpoke, { hubZoneIds: texts, routes: routes.optional(), denyRoutes: flag }),
    rule(RuleType.External, { provider: z.string() }),
    rule(RuleType.RiderTypeConstraint, {
      riderTypes: riderTypes.optional(),
      minCount: wholeNumber.optional(),
      maxCount: wholeNumber.optional(),
    }),
    rule(RuleType.AccessibilityFeatures, {
      requiredFeatures: z.partialRecord(z.enum(RiderType), z.array(z.enum(AccessibilityFeature))),
    }),
    rule(RuleType.DayCountConstraint, { max: positiveNumber, ...fields.period }),
    rule(RuleType.ChargedCountDiscount, {
      countRiderTypes: riderTypes,
      minChargedCount: wholeNumber,
      discounts: priceByRiderType,
    }),
    rule(RuleType.RiderTypeCountDiscount, {
      countRiders: riderTypes,
      discountRiders: riderTypes.optional(),
      discounts: priceByRiderType,
      minCountForDiscount: wholeNumber,
      maxDiscountedPerCountedRider: positiveNumber.optional(),
    }),
    rule(RuleType.FareRounding, { strategy: z.enum(RoundingStrategy) }),
  ])
}

/**
 * Inferred from the builder's return type, since the schema itself exists only once the fields are
 * passed in.
 */
export type RuleDefinition = z.infer<ReturnType<typeof buildRuleSchema>>
