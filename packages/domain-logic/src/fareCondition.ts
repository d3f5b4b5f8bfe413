/*
 * Builds the validator for the conditions under which a fare applies, from field schemas that the
 * caller supplies. Plain conditions come first as a list of tagged objects; these are then wrapped
 * repeatedly with an "or" whose members are conditions of the level before. The `type` tag selects
 * the shape to check, and the static types are derived from the same list, apart from the
 * recursive "or".
 */
import { z } from 'zod'

import { ConditionType } from './fareRule'
import type { FareRuleFields } from './fareRuleFields'

const MAX_NESTED_ORS = 10

function buildPlainConditions(fields: FareRuleFields) {
  const { wholeNumber, localDateTime, texts, flag, riderTypes, month, day, period } = fields
  // Two digits are required on both sides, so '07:30' passes and '7:30' does not.
  const clockTime = z.string().regex(/^\d{2}:\d{2}$/)
  const range = { min: wholeNumber.optional(), max: wholeNumber.optional() }

  // The `const` type parameter keeps the tag as its literal, such as 'TIME', which lets the union
  // be told apart by `type`.
  const condition = <const Type extends ConditionType, Shape extends z.ZodRawShape>(
    type: Type,
    shape: Shape,
  ) => z.object({ type: z.literal(type), negate: flag, ...shape })

  // `as const` at the end keeps this a tuple, so the type of every entry survives into
  // `PlainCondition` and the discriminated union.
  return [
    condition(ConditionType.Time, {
      days: z.array(z.int().min(1).max(7)).optional(),
      hours: z.array(z.object({ from: clockTime, to: clockTime })).optional(),
      after: localDateTime.optional(),
      before: localDateTime.optional(),
    }),
    condition(ConditionType.PaymentMethod, { ids: texts }),
    condition(ConditionType.Distance, { maxDistance: z.number().nonnegative() }),
    condition(ConditionType.ZoneRoute, {
      routes: z.array(fields.zoneRoute),
      useZoneAreas: flag,
      allBidirectional: flag,
    }),
    condition(ConditionType.RiderCount, {
      riderTypes: riderTypes.optional(),
      count: wholeNumber.optional(),
      minCount: wholeNumber.optional(),
      maxCount: wholeNumber.optional(),
    }),
    condition(ConditionType.WithinZoneTravel, { zoneIds: texts.optional(), useZoneAreas: flag }),
    condition(ConditionType.Services, { ids: texts }),
    condition(ConditionType.HasFarePass, {}),
    condition(ConditionType.HasPromo, {}),
    condition(ConditionType.RideCount, { ...period, ...range }),
    condition(ConditionType.DayCount, { ...period, ...range }),
    condition(ConditionType.CustomField, { key: z.string(), oneOf: texts }),
    condition(ConditionType.RiderComposition, {
      hasRiderTypes: riderTypes.optional(),
      onlyRiderTypes: riderTypes.optional(),
      minCount: wholeNumber.optional(),
    }),
    condition(ConditionType.Multimodal, { requiredLegType: z.string().optional() }),
    condition(ConditionType.CumulativeFare, {
      ...period,
      ...range,
      countAcrossAllServices: flag,
    }),
    condition(ConditionType.CalendarDate, { dates: z.array(z.object({ month, day })) }),
  ] as const
}

type PlainCondition = z.infer<ReturnType<typeof buildPlainConditions>[number]>
/**
 * Written by hand because the type refers to itself. It sets no limit on depth; that limit exists
 * only in the schema.
 */
type OrCondition = {
  type: typeof ConditionType.Or
  negate?: boolean
  conditions: ConditionDefinition[]
}
export type ConditionDefinition = PlainCondition | OrCondition

/** Built from the innermost level outwards, because the innermost "or" holds no further one. */
export function buildConditionSchema(fields: FareRuleFields): z.ZodType<ConditionDefinition> {
  const plainConditions = buildPlainConditions(fields)
  let schema: z.ZodType<ConditionDefinition> = z.discriminatedUnion('type', plainConditions)
  // Each pass permits one more "or" around the previous schema. The first pass allows an "or" of
  // plain conditions, so after ten passes ten nested ones parse and an eleventh meets the plain
  // union, which has no 'OR' tag.
  for (let level = 0; level < MAX_NESTED_ORS; level++) {
    const or = z.object({
      type: z.literal(ConditionType.Or),
      negate: fields.flag,
      conditions: z.array(schema),
    })
    schema = z.discriminatedUnion('type', [...plainConditions, or])
  }
  return schema
}
