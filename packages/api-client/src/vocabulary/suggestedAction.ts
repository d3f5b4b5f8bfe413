/*
 * Validates suggested actions and tells their variants apart. The action string is the
 * discriminator: zod picks the variant whose literal equals it and checks args against that
 * variant alone. SuggestedAction is inferred from the schema, and the guards at the end narrow a
 * parsed value to one variant. A new action needs a value in the type enum, a variant in the union
 * and a guard.
 */
import { z } from 'zod'

import { SlotType } from '@quillon/domain-logic/slot'
import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

import { RequestCancellationReason } from './cancellation'
import { DriverBreakReasonType } from './driverBreak'

export const DutyConversationAnalysisSuggestedActionType = defineEnum([
  'sendMessage',
  'createInterruption',
  'cancelRequest',
  'editLocation',
])
export type DutyConversationAnalysisSuggestedActionType = EnumValue<
  typeof DutyConversationAnalysisSuggestedActionType
>

export const DutyConversationAnalysisSuggestedActionStatus = defineEnum([
  'pending',
  'declined',
  'expired',
  'completed',
])
export type DutyConversationAnalysisSuggestedActionStatus = EnumValue<
  typeof DutyConversationAnalysisSuggestedActionStatus
>

export const DutyConversationAnalysisSuggestedActionUrgency = defineEnum(['low', 'medium', 'high'])
export type DutyConversationAnalysisSuggestedActionUrgency = EnumValue<
  typeof DutyConversationAnalysisSuggestedActionUrgency
>

const Type = DutyConversationAnalysisSuggestedActionType

/**
 * A plain object of fields rather than a schema, so that each variant can spread it into its own
 * z.object. Confidence includes both ends of its range: 1 passes, 1.01 fails.
 */
const reasons = {
  urgency: z.enum(DutyConversationAnalysisSuggestedActionUrgency),
  reasoning: z.string(),
  confidence: z.number().min(0).max(1),
}

/**
 * The start window may shrink to one instant, 60 to 60, but 61 to 60 is refused. The path pins
 * that failure to earliestStartTs instead of the object as a whole.
 */
const interruption = z
  .object({
    breakLength: z.number().min(0),
    earliestStartTs: z.number().min(0),
    latestStartTs: z.number().min(0),
    breakReasonType: z.enum(DriverBreakReasonType),
    notes: z.string().optional(),
  })
  .refine(({ earliestStartTs, latestStartTs }) => earliestStartTs <= latestStartTs, {
    path: ['earliestStartTs'],
    error: 'earliestStartTs must be less than or equal to latestStartTs',
  })

/** What the analysis of a duty's conversation proposes to the dispatcher. */
export const SuggestedActionSchema = z.discriminatedUnion('action', [
  z.object({
    ...reasons,
    action: z.literal(Type.SendMessage),
    args: z.object({ message: z.string() }),
  }),
  z.object({
    ...reasons,
    action: z.literal(Type.CancelRequest),
    args: z.object({ reason: z.enum(RequestCancellationReason), notes: z.string().optional() }),
  }),
  z.object({ ...reasons, action: z.literal(Type.CreateInterruption), args: interruption }),
  z.object({
    ...reasons,
    action: z.literal(Type.EditLocation),
    args: z.object({
      location: z.string(),
      slotType: z.enum([SlotType.Pickup, SlotType.Dropoff]),
    }),
  }),
])
export type SuggestedAction = z.infer<typeof SuggestedActionSchema>

/**
 * Makes a guard for one action. T is inferred as the literal passed in, so Extract leaves the
 * matching variant and args has its exact shape wherever the guard holds.
 */
const isAction =
  <T extends SuggestedAction['action']>(type: T) =>
  (suggestion: SuggestedAction): suggestion is Extract<SuggestedAction, { action: T }> =>
    suggestion.action === type

export const isSuggestedActionSendMessageResponse = isAction(Type.SendMessage)
export const isSuggestedActionCancelRequestResponse = isAction(Type.CancelRequest)
export const isSuggestedActionEditLocationResponse = isAction(Type.EditLocation)
export const isSuggestedActionCreateInterruptionResponse = isAction(Type.CreateInterruption)
