/*
 * Names the two directions of a recurring request and the reasons why one instance of it can fail.
 */
import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

export const RequestRecurrenceInstanceDirection = defineEnum(['outbound', 'return'])
export type RequestRecurrenceInstanceDirection = EnumValue<
  typeof RequestRecurrenceInstanceDirection
>

/**
 * The reasons cover different subjects: the rider, the recurrence, one direction of it, or the
 * single request for that day.
 */
export const RequestRecurrenceInstanceErrorReason = defineEnum([
  'riderNotFound',
  'recurrenceDoesNotSpanDate',
  'userBanned',
  'otherDirectionNotPossible',
  'internalError',
  'individualRequestModified',
  'conflictingRequest',
  'requestTooSoon',
  'directionDisabled',
  'recurrenceDisabled',
  'requestCreationFailed',
  'requestUpdateFailed',
  'conditionalEligibility',
])
export type RequestRecurrenceInstanceErrorReason = EnumValue<
  typeof RequestRecurrenceInstanceErrorReason
>
