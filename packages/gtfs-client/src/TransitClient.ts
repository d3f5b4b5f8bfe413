/*
 * Holds what the transit clients share: one HTTP agent, and the resources that both kinds of
 * client need. A caller starts at build, which turns options into an agent and the agent into a
 * client; subclasses add fields that use the same agent.
 */
import {
  HttpAgentBuilder,
  type HttpAgent,
  type HttpAgentOptions,
} from '@quillon/http-client-utils/HttpAgent'

import { DirectionShapeResource, RouteShapeResource } from './resources/distributionShapes'
import { GtfsResource } from './resources/GtfsResource'
import { RealtimeResource } from './resources/RealtimeResource'

/**
 * Stores the agent one level up because a parent's constructor finishes before a subclass's field
 * initialisers start. Declared as a parameter property of TransitClient itself, the agent could
 * still be undefined when those fields read it under standard class-field semantics.
 */
class AgentOwner {
  constructor(readonly agent: HttpAgent) {}
}

/** What riders' and administrators' clients of the transit-data service have in common. */
export class TransitClient extends AgentOwner {
  readonly gtfs = new GtfsResource(this.agent)
  readonly routeShape = new RouteShapeResource(this.agent)
  readonly directionShape = new DirectionShapeResource(this.agent)
  readonly realtime = new RealtimeResource(this.agent)

  /**
   * The type of this is the class that build is called on, so GtfsClient.build(options) is typed
   * as a GtfsClient and constructs one. A subclass whose constructor needs more than the agent
   * doesn't fit this signature.
   */
  static build<Client>(this: new (agent: HttpAgent) => Client, options: HttpAgentOptions): Client {
    return new this(HttpAgentBuilder.build(options))
  }
}
