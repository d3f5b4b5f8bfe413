/*
 * Chooses the rule that tells the engine what it may override while it computes an estimate. The
 * type of the parameters decides: no overrides gives the engine's null value, the standard and
 * configurable kinds give an estimate rule, and a request rule that exists already passes through.
 * Both estimate kinds start from one base filled from the service, and the configurable kind then
 * replaces its flags and id sets.
 */
import {
  EngineNullOverride,
  OverrideParametersType,
  OverrideRuleType,
} from '../../constraintOverride'
import { usesGuaranteedWindows, type ScheduledRequestFlexWindowType } from '../../service'

type OverrideParameters =
  | { type: typeof OverrideParametersType.NoOverrides }
  | { type: typeof OverrideParametersType.StandardOverrides }
  | {
      type: typeof OverrideParametersType.ConfigurableOverrides
      includeCurrentRequest: boolean
      includeMatchedRequests: boolean
      excludeRequestIds: readonly string[]
      dutyIdsToExtend: readonly string[]
    }

/** A rule that was built before and is handed on. */
type RequestRule = { type: typeof OverrideRuleType.Request }

type Service = {
  organizationId: string
  /** Seconds. */
  maxConstraintOverride: number
  scheduledRequestFlexWindowType: ScheduledRequestFlexWindowType
}

/** What the dispatch engine may change of booked trips to fit in the one that is estimated. */
export type EstimateOverrideRule<MaxByServiceId> = {
  type: typeof OverrideRuleType.Estimate
  organizationId: string
  organizationIds: string[]
  maxOverride: number
  maxOverrideByServiceId: MaxByServiceId
  includeCurrentRequest: boolean
  includeMatchedRequests: boolean
  excludeRequestIds: ReadonlySet<string>
  dutyIdsToExtend: ReadonlySet<string>
}

export const ConstraintOverrideRuleBuilder = {
  buildForEstimates<Rule extends RequestRule, MaxByServiceId>(
    parameters: OverrideParameters | Rule,
    service: Service,
    maxOverrideByServiceId: MaxByServiceId,
  ): Rule | EstimateOverrideRule<MaxByServiceId> | typeof EngineNullOverride | undefined {
    // The sets are created anew on each call, so two standard rules never share one.
    const standard = {
      type: OverrideRuleType.Estimate,
      organizationId: service.organizationId,
      organizationIds: [service.organizationId],
      maxOverride: service.maxConstraintOverride,
      maxOverrideByServiceId,
      includeCurrentRequest: false,
      includeMatchedRequests: true,
      excludeRequestIds: new Set<string>(),
      dutyIdsToExtend: new Set<string>(),
    }
    switch (parameters.type) {
      case OverrideParametersType.NoOverrides:
        return EngineNullOverride
      case OverrideParametersType.StandardOverrides:
        return standard
      case OverrideParametersType.ConfigurableOverrides:
        // The spread comes first so that the keys after it win. A true `includeCurrentRequest`
        // takes effect only if the service uses guaranteed windows; otherwise it ends up false
        // without an error. Duplicate ids collapse in the sets.
        return {
          ...standard,
          includeCurrentRequest: parameters.includeCurrentRequest && usesGuaranteedWindows(service),
          includeMatchedRequests: parameters.includeMatchedRequests,
          excludeRequestIds: new Set(parameters.excludeRequestIds),
          dutyIdsToExtend: new Set(parameters.dutyIdsToExtend),
        }
      // Hands back the same object, not a copy; the service and `maxOverrideByServiceId` have no
      // influence on it.
      case OverrideRuleType.Request:
        return parameters
    }
  },
}
