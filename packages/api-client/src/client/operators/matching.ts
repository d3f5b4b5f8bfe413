/*
 * Declares clients for route optimisation, simulations and dispatch from method names and route
 * strings; where a route has no id, the sole argument is what gets sent.
 */
import { defineOperations, defineResource, listAt } from '../defineResource'

export class RouteOptimizationResource extends defineResource([], {
  globallyOptimize: 'POST routeOptimization/globallyOptimize',
  matchRequest: 'POST routeOptimization/matchRequest',
  optimizeDuty: 'POST routeOptimization/optimizeDuty',
  modifyDuty: 'POST routeOptimization/modifyDuty',
  reduceDutyHours: 'POST routeOptimization/reduceDutyHours',
  matchBreak: 'POST routeOptimization/matchBreak',
}) {
  /**
   * Built as the instance is constructed, after the parent constructor has run, so it keeps the
   * agent held at that moment.
   */
  readonly listMatchingOutcomes = listAt('routeOptimization/matchingOutcomes', this.agent)
}

export class MatchingSimulationResource extends defineResource(['post']) {}

export class TriggeredOptimizationResource extends defineResource(['post']) {}

export class ExternalDispatchResource extends defineOperations({
  updateStatus: 'POST farovans/status -> nothing',
}) {}
