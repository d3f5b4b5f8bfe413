import { z } from 'zod'

import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

/** Why a requested time was refused. */
export const ServiceAvailabilityErrorReason = defineEnum([
  'maxAdvanceBookingViolated',
  'minAdvanceBookingFixedOffsetViolated',
  'minAdvanceBookingTimeOfDayViolated',
])
export type ServiceAvailabilityErrorReason = EnumValue<typeof ServiceAvailabilityErrorReason>

/** Which times of a request the organisation's time rules must allow. */
export const TimeRulesBehaviour = defineEnum([
  'onlyRequestedTime',
  'trimRelevantToFit',
  'relevantMustFit',
])
export type TimeRulesBehaviour = EnumValue<typeof TimeRulesBehaviour>

/** What comes with the refusal of a requested time. Times are Unix seconds. */
export const ServiceAvailabilityErrorMetadataSchema = z.discriminatedUnion('reason', [
  z.object({
    reason: z.literal(ServiceAvailabilityErrorReason.MaxAdvanceBookingViolated),
    requestedTime: z.string(),
    currentTime: z.string(),
    requestedTs: z.number(),
    currentTs: z.number(),
    maxAdvanceBookingSeconds: z.number(),
  }),
  z.object({
    reason: z.literal(ServiceAvailabilityErrorReason.MinAdvanceBookingFixedOffsetViolated),
    nowTs: z.number(),
    requestedPickupTs: z.number(),
    minAdvanceBookingSeconds: z.number(),
  }),
  z.object({
    reason: z.literal(ServiceAvailabilityErrorReason.MinAdvanceBookingTimeOfDayViolated),
    nowTs: z.number(),
    requestedPickupTs: z.number(),
    minAdvanceBookingTimeOfDay: z
      .number()
      .describe('Seconds after midnight of the day before, until when one can book'),
  }),
])
export type ServiceAvailabilityErrorMetadata = z.infer<
  typeof ServiceAvailabilityErrorMetadataSchema
>
