/*
 * Gives access to the geography service through resource objects that share one HTTP agent.
 * Geographies and routing data are ready as fields, while filters, overrides and turn rules belong
 * to one geography and are made on request with its id.
 */
import {
  HttpAgentBuilder,
  type HttpAgent,
  type HttpAgentOptions,
} from '@quillon/http-client-utils/HttpAgent'

import { GeographyResource } from './GeographyResource'
import { RoutingDataResource } from './RoutingDataResource'
import { TurnRuleResource, WayFilterResource, WayOverrideResource } from './ruleResources'

/**
 * Speaks to the service that keeps the road data of vehicle routing.
 *
 *     const client = GeographyClient.build({ host, token })
 *     await client.turnRules(geographyId).list({ isValid: false })
 */
export class GeographyClient {
  readonly geographies: GeographyResource
  readonly routingData: RoutingDataResource

  /**
   * Takes a finished agent, so a caller can supply its own; `build` is the shorter way from host
   * and token.
   */
  constructor(readonly agent: HttpAgent) {
    this.geographies = new GeographyResource(agent)
    this.routingData = new RoutingDataResource(agent)
  }

  static build(options: HttpAgentOptions) {
    return new GeographyClient(HttpAgentBuilder.build(options))
  }

  /**
   * Makes a new resource on each call and keeps none, so hold on to the result when using it
   * repeatedly.
   */
  wayFilters(geographyId: string) {
    return new WayFilterResource(geographyId, this.agent)
  }

  wayOverrides(geographyId: string) {
    return new WayOverrideResource(geographyId, this.agent)
  }

  turnRules(geographyId: string) {
    return new TurnRuleResource(geographyId, this.agent)
  }
}
