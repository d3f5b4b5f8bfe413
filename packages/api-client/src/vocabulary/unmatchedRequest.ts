import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

/** The interfaces on which a service may let requests be booked that no vehicle serves yet. */
export const AllowCreatingNewUnmatchedRequestsTypes = defineEnum([
  'adminPanel',
  'riderApp',
  'aiVoice',
  'aiChat',
])
export type AllowCreatingNewUnmatchedRequestsTypes = EnumValue<
  typeof AllowCreatingNewUnmatchedRequestsTypes
>

/** Why a request lost its duty. */
export const RequestUnmatchedReason = defineEnum([
  'dutyUpdate',
  'driverBreakCreate',
  'manualUnmatch',
])
export type RequestUnmatchedReason = EnumValue<typeof RequestUnmatchedReason>
