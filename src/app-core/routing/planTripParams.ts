import { z } from 'zod'

import type { AccessibilityFeature } from '@quillon/domain-logic/accessibility'
import type { RiderType } from '@quillon/domain-logic/rider'

import { deserializeCountMap } from './countMap'
import { decimal, text } from './parameters'

const degrees = decimal.pipe(z.number())

const seconds = text
  .refine((value) => value.trim() !== '')
  .transform(Number)
  .pipe(z.number())

/** Counts that can't be read are left out; they don't spoil the rest of the trip. */
const countsOf = <Type extends string>() =>
  text.transform((value) => deserializeCountMap<Type>(value))

const jsonObject = text
  .transform((value, context) => {
    try {
      return JSON.parse(value) as unknown
    } catch {
      context.addIssue('Not JSON')
      return z.NEVER
    }
  })
  .pipe(z.record(z.string(), z.unknown()))

const ends = {
  pickupAddress: text,
  pickupLat: degrees,
  pickupLng: degrees,
  dropoffAddress: text,
  dropoffLat: degrees,
  dropoffLng: degrees,
  riderId: text,
}

const details = {
  pickupName: text.optional(),
  dropoffName: text.optional(),
  pickupTs: seconds.optional(),
  dropoffTs: seconds.optional(),
  riders: countsOf<RiderType>().optional(),
  accessibilityFeatures: countsOf<AccessibilityFeature>().optional(),
  paymentMethodId: text.optional(),
  paymentMethodTypeId: text.optional(),
  notes: text.optional(),
  pickupNotes: text.optional(),
  dropoffNotes: text.optional(),
}

/** The trip that a rider is planning, read from the texts of a route. */
export const PlanTripParamsSchema = z.object({
  ...ends,
  ...details,
  metadata: jsonObject.nullable().default(null),
})
export type PlanTripParams = z.infer<typeof PlanTripParamsSchema>

/** The same while the rider hasn't told everything yet. */
export type PartialPlanTripParams = Partial<PlanTripParams>

/** Reads that from a route. */
export const PlanTripPartialParamsSchema = z
  .object(ends)
  .partial()
  .extend({ ...details, metadata: jsonObject.optional() })

type Given = PartialPlanTripParams | null | undefined

export const isPickupSet = (params: Given): boolean =>
  Boolean(params?.pickupAddress && params.pickupLat && params.pickupLng)

export const isDropoffSet = (params: Given): boolean =>
  Boolean(params?.dropoffAddress && params.dropoffLat && params.dropoffLng)

/** Whether options can be looked for. */
export const arePlanTripParamsComplete = (params: Given): params is PlanTripParams =>
  isPickupSet(params) && isDropoffSet(params)
