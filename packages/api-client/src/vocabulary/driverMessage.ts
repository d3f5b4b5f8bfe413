/*
 * Defines the attributes of messages between drivers and dispatch, and reads from them the state
 * of a driver's ask to cancel for a no-show. Asks and responses extend a common loose shape, so
 * keys that the schemas don't know survive parsing. The readers at the end take unknown data and
 * give null for whatever is not a no-show ask.
 */
import { z } from 'zod'

import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

import { RequestCancellationReason } from './cancellation'

export const MessageAuthor = defineEnum(['driver', 'dispatcher'])
export type MessageAuthor = EnumValue<typeof MessageAuthor>

/**
 * Says 'dispatch' where MessageAuthor says 'dispatcher', so the two values can't stand in for each
 * other.
 */
export const DutyConversationAuthorType = defineEnum(['driver', 'dispatch'])
export type DutyConversationAuthorType = EnumValue<typeof DutyConversationAuthorType>

export const DriverMessageType = defineEnum(['cancellationAsk', 'cancellationResponse'])
export type DriverMessageType = EnumValue<typeof DriverMessageType>

/** What became of a driver's wish to cancel a request; without a status nobody has looked at it. */
export const CancellationAskStatus = defineEnum([
  'approved',
  'rejected',
  'dismissed',
  'reversed',
  'callingRider',
])
export type CancellationAskStatus = EnumValue<typeof CancellationAskStatus>

/**
 * The states shown for review. The value 'needsReview' is never stored on an ask; it stands for a
 * missing status.
 */
export const DriverAskStatus = defineEnum(['needsReview', 'approved', 'rejected', 'dismissed'])
export type DriverAskStatus = EnumValue<typeof DriverAskStatus>

/** Authors of messages that are no persons. */
export const KnownInternalMessageAuthorId = {
  Tarnel: '00000000-0000-0000-0000-000000000000',
} as const
export type KnownInternalMessageAuthorId = EnumValue<typeof KnownInternalMessageAuthorId>

/** The platform's assistant, in the shape of a person. */
export const tarnelAuthor = {
  id: KnownInternalMessageAuthorId.Tarnel,
  firstName: 'Tarnel',
  lastName: '',
  photoUrl: null,
} as const

/**
 * Loose, so that extra keys are kept; author and authorType are the only required ones.
 */
const commonMessageAttributesSchema = z.looseObject({
  authorType: z.enum(MessageAuthor),
  author: z.object({
    id: z.string(),
    firstName: z.string().nullable(),
    lastName: z.string().nullable(),
    photoUrl: z.string().nullable(),
  }),
  type: z.enum(DriverMessageType).optional(),
  isVisibleToDriver: z.boolean().optional(),
  aiVoiceConversationId: z.string().optional(),
})

export const cancellationAskMessageAttributesSchema = commonMessageAttributesSchema.extend({
  type: z.literal(DriverMessageType.CancellationAsk),
  cancellationReason: z.enum(RequestCancellationReason),
  requestId: z.string(),
  status: z.enum(CancellationAskStatus).optional(),
  matchingRequestId: z.string().optional(),
  isCurrentTripOutbound: z.boolean().optional(),
  cancelledBothTrips: z.boolean().optional(),
  reversedRequestId: z.string().optional(),
  handledByTarnel: z.boolean().optional(),
})
type CancellationAsk = z.infer<typeof cancellationAskMessageAttributesSchema>

export const cancellationResponseMessageAttributesSchema = commonMessageAttributesSchema.extend({
  type: z.literal(DriverMessageType.CancellationResponse),
  requestId: z.string(),
  approved: z.boolean(),
})
type CancellationResponse = z.infer<typeof cancellationResponseMessageAttributesSchema>

/**
 * The union takes the first shape that fits, so the plain shape comes last. It also accepts an ask
 * without a reason, which means that passing this schema doesn't prove an ask complete.
 */
export const messageAttributesSchema = z.union([
  cancellationAskMessageAttributesSchema,
  cancellationResponseMessageAttributesSchema,
  commonMessageAttributesSchema,
])

/**
 * Not loose like the message attributes: unknown keys are dropped here.
 */
export const dutyConversationAttributesSchema = z.object({
  organizationId: z.string().optional(),
  dutyId: z.string().optional(),
  assignedAdminId: z.string().nullable().optional(),
})

/**
 * The null check is needed because typeof null is 'object', and the in operator throws on values
 * that are not objects.
 */
const isOfType = (attributes: unknown, type: DriverMessageType) =>
  typeof attributes === 'object' &&
  attributes !== null &&
  'type' in attributes &&
  attributes.type === type

export function isCancellationAskMessageAttributes(
  attributes: unknown,
): attributes is CancellationAsk {
  // Looks at the type alone; the other fields are checked by the schema, not here.
  return isOfType(attributes, DriverMessageType.CancellationAsk)
}

export function isCancellationResponseMessageAttributes(
  attributes: unknown,
): attributes is CancellationResponse {
  return isOfType(attributes, DriverMessageType.CancellationResponse)
}

function getDriverAskStatus({ status }: CancellationAsk): DriverAskStatus | null {
  if (!status) return DriverAskStatus.NeedsReview
  // Approved, rejected and dismissed carry over unchanged. Reversed and callingRider have no
  // counterpart in DriverAskStatus and give null.
  return Object.values(DriverAskStatus).find((askStatus) => askStatus === status) ?? null
}

const isNoShowAsk = (attributes: unknown): attributes is CancellationAsk =>
  isCancellationAskMessageAttributes(attributes) &&
  attributes.cancellationReason === RequestCancellationReason.NoShow

export function getDriverAskStatusForNoShow(attributes: unknown) {
  return isNoShowAsk(attributes) ? getDriverAskStatus(attributes) : null
}

export function getDriverAskRequestIdForNoShow(attributes: unknown) {
  // Doesn't depend on the status, so the id is there even where the status function gives null.
  return isNoShowAsk(attributes) ? attributes.requestId : null
}
