import { z } from 'zod'

import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

import { windowSchema } from './constraint'
import { SlotType } from './slot'

/** A legacy constraint is a fixed window, or an offset from the other end of the trip. */
export const TimeConstraintType = defineEnum(['absolute', 'relative'])
export type TimeConstraintType = EnumValue<typeof TimeConstraintType>

export const OffsetDirection = defineEnum(['before', 'after'])
export type OffsetDirection = EnumValue<typeof OffsetDirection>

/** The tag of a stored override; requests also have a legacy form with one record for each slot. */
export const ConstraintOverrideType = defineEnum(['request', 'dutyEnd', 'absolute', 'relative'], {
  LegacyAbsolute: 'absolute',
  LegacyRelative: 'relative',
})
export type ConstraintOverrideType = EnumValue<typeof ConstraintOverrideType>

/** How far an estimate may override the constraints of trips that are already booked. */
export const OverrideParametersType = defineEnum([
  'NoOverrides',
  'StandardOverrides',
  'ConfigurableOverrides',
])
export type OverrideParametersType = EnumValue<typeof OverrideParametersType>

/** The tag of a rule that is handed to the dispatch engine. */
export const OverrideRuleType = defineEnum(['Estimate', 'Request', 'DutyInterruption', 'None'])
export type OverrideRuleType = EnumValue<typeof OverrideRuleType>

/** The rule that permits no override. */
export const EngineNullOverride = { type: OverrideRuleType.None }

export const windowOverrideSchema = z.object({
  scheduledTs: z.number(),
  constraint: windowSchema,
})

export const timeInVehicleOverrideSchema = z.object({
  timeInVehicle: z.number(),
  maxTimeInVehicle: z.number(),
})

export const requestConstraintOverrideSchema = z.object({
  type: z.literal(ConstraintOverrideType.Request),
  requestId: z.string(),
  pickupOverride: windowOverrideSchema.optional(),
  dropoffOverride: windowOverrideSchema.optional(),
  timeInVehicleOverride: timeInVehicleOverrideSchema.optional(),
  hasPickupWindow: z.boolean(),
  hasDropoffWindow: z.boolean(),
})
export type RequestConstraintOverride = z.infer<typeof requestConstraintOverrideSchema>

export const dutyEndConstraintOverrideSchema = z.object({
  type: z.literal(ConstraintOverrideType.DutyEnd),
  dutyId: z.string(),
  scheduledTs: z.number(),
  endRequestedTs: z.number(),
})
export type DutyEndConstraintOverride = z.infer<typeof dutyEndConstraintOverrideSchema>

export const legacyAbsoluteTimeConstraintSchema = windowSchema.extend({
  type: z.literal(TimeConstraintType.Absolute),
})

export const legacyRelativeTimeConstraintSchema = z.object({
  type: z.literal(TimeConstraintType.Relative),
  maxOffset: z.number(),
  direction: z.enum(OffsetDirection),
})

const legacySlot = {
  slotType: z.enum([SlotType.Dropoff, SlotType.Pickup]),
  requestId: z.string(),
}

export const legacyAbsoluteConstraintOverrideSchema = z.object({
  type: z.literal(ConstraintOverrideType.LegacyAbsolute),
  ...legacySlot,
  scheduledTs: z.number(),
  constraint: legacyAbsoluteTimeConstraintSchema,
})

export const legacyRelativeConstraintOverrideSchema = z.object({
  type: z.literal(ConstraintOverrideType.LegacyRelative),
  ...legacySlot,
  newTimeInVehicle: z.number(),
  constraint: legacyRelativeTimeConstraintSchema,
})

export const legacyRequestConstraintOverrideSchema = z.discriminatedUnion('type', [
  legacyAbsoluteConstraintOverrideSchema,
  legacyRelativeConstraintOverrideSchema,
])
export type LegacyRequestConstraintOverride = z.infer<typeof legacyRequestConstraintOverrideSchema>
