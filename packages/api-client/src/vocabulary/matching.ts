/*
 * Vocabularies for matching requests to duties: what started a matching run, what it was for, how
 * it ended and who intervened.
 */
import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

export const MatchingContextType = defineEnum([
  'requestInsertion',
  'deepSearch',
  'dutyOptimization',
  'globalOptimization',
  'liveGlobalOptimization',
  'triggeredOptimization',
  'dutyModification',
  'matchBreak',
])
export type MatchingContextType = EnumValue<typeof MatchingContextType>

export const MatchingTargetType = defineEnum(['estimate', 'request', 'virtual'])
export type MatchingTargetType = EnumValue<typeof MatchingTargetType>

/**
 * One value stands for success and three for the absence of a match, where `matchingRuntimeError`
 * keeps a failed run apart from one that finished without a result.
 */
export const MatchingOutcomeType = defineEnum([
  'successfulMatch',
  'noDriversAvailable',
  'noImprovementFound',
  'matchingRuntimeError',
])
export type MatchingOutcomeType = EnumValue<typeof MatchingOutcomeType>

/** Who forced a request onto a duty. */
export const ForceMatchDutySource = defineEnum(['user', 'system'])
export type ForceMatchDutySource = EnumValue<typeof ForceMatchDutySource>

/** Who overrode a request's constraints. */
export const ConstraintOverrideActionActorType = defineEnum(['engine', 'user'])
/**
 * The non-human actor is `engine` here but `system` in `ForceMatchDutySource`, so values of the
 * two types can't be exchanged.
 */
export type ConstraintOverrideActionActorType = EnumValue<typeof ConstraintOverrideActionActorType>
