/*
 * Types the records that administrators manage, as TypeScript sees them after a request. Stored
 * supplies the id and times that most of them share. Datasets feed graphs, a graph has builds, and
 * an OrganizationGraph ties a graph to an organization; these links are ids, not nested objects,
 * except where a graph carries its datasets. Nothing here is checked at run time.
 */
import type { Polygon } from 'geojson'

import type { ListResponse } from '@quillon/http-client-utils/listing'

import type { ShapeStop } from './records'
import type {
  BackwardsDelayPropagationType,
  GtfsDatasetType,
  GtfsRealtimeDatasetType,
} from './vocabulary/dataset'
import type { GraphBuildStatus, GraphStatus, GraphType } from './vocabulary/graph'
import type { GtfsDirectionType, GtfsRouteMode } from './vocabulary/route'

/* What the operators' consoles manage: feeds, datasets, trip-planner graphs and their builds. */

type Stored = { id: string; createdAt: number; updatedAt: number }

/** An uploaded schedule feed. */
export type Gtfs = Stored & {
  name: string
  boundary: Polygon
  routes: { routeId: string; routeName: string; agencyName: string; agencyId: string }[]
  file: { url: string; name: string; size: number; format: string }
}

/**
 * The id and times may be missing, so test the id before using it in a path. The settings sit
 * under the key that matches type, but the compiler doesn't link the two: after checking for
 * 'flex', flex may still be undefined.
 */
export type GtfsDataset = Partial<Stored> & {
  name: string
  type: GtfsDatasetType
  isArchived?: boolean
  schedule?: { url: string }
  realtime?: {
    url: string
    type: GtfsRealtimeDatasetType
    frequencySec?: number
    backwardsDelayPropagationType?: BackwardsDelayPropagationType
    parentDatasetId?: string
  }
  flex?: { organizationId: string; serviceIds: string[]; config?: object }
  vehicleRental?: { url: string }
}

/** What a trip planner plans on, built from datasets. */
export type GtfsGraph = Stored & {
  name: string
  key: string
  endpoint?: string
  status: GraphStatus
  type: GraphType
  timezone: string
  boundary: Polygon
  /**
   * The ids are required while datasets is optional, so rely on the ids to learn what the graph is
   * made of.
   */
  datasetIds: string[]
  datasets?: GtfsDataset[]
  routerConfig?: object
  otpConfig?: object
  isArchived?: boolean
}

export type GraphBuild = Stored & {
  graphId: string
  status: GraphBuildStatus
  buildHash?: string | null
  /**
   * May be absent, null or a number. Compare with null instead of testing for truth, since 0, the
   * usual code for success, would otherwise pass for a missing value.
   */
  exitCode?: number | null
  buildPath?: string | null
  logFilePath?: string | null
  logFileGeneration?: string | null
  errorMessage?: string | null
  startedAtTs?: number | null
  completedAtTs?: number | null
  otpVersion?: string | null
}

export type GraphBuildListResponse = ListResponse<GraphBuild>

export type GraphBuildPostBody = { graphId: string }

export type OpenTripPlannerServerInfo = {
  version: string
  buildTime: string
  gitBranch: string
  gitCommit: string
  gitCommitTime: string
  otpConfigVersion: string
  buildConfigVersion: string
  routerConfigVersion: string
  otpSerializationVersionId: string
  internalTransitModelTimeZone: string
}

export type OrganizationGraph = Stored & { organizationId: string; graphId: string }

export type FixedRoute = {
  gtfsId: string
  agency: string
  name: string
  color: string
  textColor: string
  mode: GtfsRouteMode
}

/** Which routes riders and administrators see. */
export type FixedRouteForDisplay = Stored & {
  organizationId: string
  riderRouteIds: string[]
  adminRouteIds: string[]
}

type RouteShapeCore = Stored & {
  distributionId: string
  routeId: string
  routeShortName?: string
  routeLongName?: string
  routeColor?: string
  routeTextColor?: string
}

export type RouteShapeWithStopsAndPolylines = RouteShapeCore & {
  polylines: string[]
  stops: ShapeStop[]
}

/**
 * Has an id but no times of its own; the nested route has both.
 */
export type DirectionShape = {
  id: string
  distributionId: string
  routeId: string
  directionId: GtfsDirectionType
  route: RouteShapeCore
  polylines: string[]
  stops: ShapeStop[]
}
