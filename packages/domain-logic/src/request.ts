import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

/** A request is unmatched while processing or disrupted, then accepted, arriving, in progress and completed. */
export const RequestStatus = defineEnum([
  'processing',
  'noDriversAvailable',
  'serviceDisruption',
  'accepted',
  'arriving',
  'inProgress',
  'cancelled',
  'completed',
])
export type RequestStatus = EnumValue<typeof RequestStatus>

/** Where a request that is not yet matched stands in the dispatch. */
export const RequestDispatchStatus = defineEnum([
  'awaitingDispatch',
  'offeredToFleet',
  'unscheduled',
  'onHold',
])
export type RequestDispatchStatus = EnumValue<typeof RequestDispatchStatus>

/** Whether the requested time is the pickup (leave at) or the drop-off (arrive by). */
export const RequestIntentType = defineEnum(['leaveAt', 'arriveBy'])
export type RequestIntentType = EnumValue<typeof RequestIntentType>

export const MatchingEndpoint = defineEnum(['nextAvailable', 'scheduled', 'flagDown'])
export type MatchingEndpoint = EnumValue<typeof MatchingEndpoint>
