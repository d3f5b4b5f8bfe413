import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

/** What changed a request's place on a duty. */
export const RequestHistoryContextType = defineEnum([
  'requestInsertion',
  'targetedOptimization',
  'dutyOptimization',
  'globalOptimization',
  'liveGlobalOptimization',
  'triggeredOptimization',
  'breakInsertion',
  'forceMatch',
  'completePickup',
  'completeDropoff',
  'reversePickup',
  'reverseDropoff',
  'reverseNoShow',
  'editDropoff',
  'dropoffAsap',
])
export type RequestHistoryContextType = EnumValue<typeof RequestHistoryContextType>

export const RequestHistoryViewType = defineEnum(['pickup', 'dropoff', 'compare'])
export type RequestHistoryViewType = EnumValue<typeof RequestHistoryViewType>

export const RequestTimelineEventType = defineEnum([
  'requestCreated',
  'requestUnmatched',
  'requestRematched',
  'requestUpdated',
  'requestCancelled',
  'requestDutyCancelled',
  'pickupArrived',
  'pickupCompleted',
  'dropoffArrived',
  'dropoffCompleted',
  'forceMatch',
])
export type RequestTimelineEventType = EnumValue<typeof RequestTimelineEventType>

const optimizations: readonly RequestHistoryContextType[] = [
  RequestHistoryContextType.TargetedOptimization,
  RequestHistoryContextType.DutyOptimization,
  RequestHistoryContextType.GlobalOptimization,
  RequestHistoryContextType.LiveGlobalOptimization,
  RequestHistoryContextType.TriggeredOptimization,
]

/**
 * Whether the platform moved the request on its own account, not for a person or a single event.
 * Unknown for contexts that this vocabulary doesn't have.
 */
export function isAutomatedActionContextType(contextType: RequestHistoryContextType) {
  const isKnown = Object.values(RequestHistoryContextType).includes(contextType)
  return isKnown ? optimizations.includes(contextType) : undefined
}
