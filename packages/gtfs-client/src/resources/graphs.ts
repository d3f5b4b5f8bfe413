/*
 * Manages the datasets and graphs of a trip planner, the builds of a graph and the graph assigned
 * to an organisation. Plain record operations come from the builders of `GenericResource`; what
 * belongs to one graph is read below that graph's path. Builds can be reached both ways: under
 * their graph through `GraphResource`, or at a path of their own through `GraphBuildResource`.
 */
import { GenericResource } from '@quillon/http-client-utils/GenericResource'
import type { HttpAgent } from '@quillon/http-client-utils/HttpAgent'

import type {
  GraphBuild,
  GraphBuildListResponse,
  GraphBuildPostBody,
  GtfsDataset,
  GtfsGraph,
  OpenTripPlannerServerInfo,
  OrganizationGraph,
} from '../operatorRecords'
import { read } from './read'
import { Resources } from '../vocabulary/resources'

/** Feeds that a trip planner's graph is built from. */
export class DatasetResource extends GenericResource {
  readonly list = this.buildList<GtfsDataset>()
  readonly get = this.buildGet<GtfsDataset>()
  readonly post = this.buildPost<GtfsDataset>()
  readonly patch = this.buildPatch<GtfsDataset>()
  readonly del = this.buildDel()

  constructor(agent: HttpAgent) {
    super(`gtfs/${Resources.Datasets}`, agent)
  }
}

export class GraphResource extends GenericResource {
  readonly list = this.buildList<GtfsGraph>()
  readonly get = this.buildGet<GtfsGraph>()
  readonly post = this.buildPost<GtfsGraph>()
  readonly patch = this.buildPatch<GtfsGraph>()
  readonly del = this.buildDel()

  constructor(agent: HttpAgent) {
    super(`gtfs/${Resources.Graph}`, agent)
  }

  async getServices(graphId: string): Promise<{ serviceIds: string[] }> {
    return read(this.agent, this.path(graphId, 'services'))
  }

  async getServerInfo(graphId: string): Promise<OpenTripPlannerServerInfo> {
    return read(this.agent, this.path(graphId, 'server-info'))
  }

  /**
   * For a graph `g1` the path is `gtfs/graphs/g1/builds`. An absent `limit` or `skip` is left out
   * of the query, which leaves the page to the server.
   */
  async listBuilds(
    graphId: string,
    params?: { limit?: number; skip?: number },
  ): Promise<GraphBuildListResponse> {
    return read(this.agent, this.path(graphId, 'builds'), params)
  }

  async getBuild(graphId: string, buildId: string): Promise<GraphBuild> {
    return read(this.agent, this.path(graphId, 'builds', buildId))
  }

  /**
   * Despite its name this is no operation builder like `buildGet`: it posts to the path that
   * `listBuilds` reads. It resolves with the first answer and doesn't wait or poll, so follow the
   * build's progress with `getBuild` and the id of the graph.
   */
  async buildGraph(graphId: string, body: GraphBuildPostBody): Promise<GraphBuild> {
    const { data } = await this.agent.post<GraphBuild>(this.path(graphId, 'builds'), body)
    return data
  }
}

/**
 * Offers no `del`, unlike the datasets and graphs above.
 */
export class GraphBuildResource extends GenericResource {
  readonly list = this.buildList<GraphBuild>()
  readonly get = this.buildGet<GraphBuild>()
  readonly post = this.buildPost<GraphBuild>()
  readonly patch = this.buildPatch<GraphBuild>()

  constructor(agent: HttpAgent) {
    super(`gtfs/${Resources.GraphBuild}`, agent)
  }
}

/** The graph that an organisation's riders plan on. */
export class OrganizationGraphResource extends GenericResource {
  readonly get = this.buildGet<OrganizationGraph>()
  readonly post = this.buildPost<OrganizationGraph>()
  readonly patch = this.buildPatch<OrganizationGraph>()
  readonly list = this.buildList<OrganizationGraph>()
  readonly delete = this.buildDel()

  /**
   * No `gtfs/` is added here, because the value of this resource name already contains it.
   */
  constructor(agent: HttpAgent) {
    super(Resources.OrganizationGraph, agent)
  }
}
