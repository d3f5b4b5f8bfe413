import type { LineString, Point, Polygon } from '@quillon/geometry/geoJson'

import type {
  GeographyStatus,
  TurnRuleAction,
  TurnRuleValidationResult,
  WayFilterOperation,
  WayOverrideAction,
  WayOverrideValidationResult,
} from './vocabulary'

type Stored = { id: string; createdAt: number; updatedAt: number }

/** A named area with routing data of its own. */
export type GeographyResponse = {
  id: string
  name: string
  status: GeographyStatus
  updatedAt: number
}

export type PublicFileResponse = { url?: string; name?: string; format?: string; size?: number }

/** What the roads of an area allow to a kind of vehicle. */
export type RoutingDataInput = {
  area?: Polygon
  leftHandTraffic?: boolean
  avoidAlleys?: boolean
  avoidUTurnPenalty?: boolean
  avoidTolls?: boolean
  ignoreSideOfRoad?: boolean
  uTurnPenalty?: 'none' | 'normal' | 'high'
  vehicleClass?: 'car' | 'bus'
  /** Degrees. */
  maxLeftTurnAngle?: number | null
  maxRightTurnAngle?: number | null
  changeSetFile?: PublicFileResponse | null
}

export type RoutingDataResponse = RoutingDataInput & {
  createdAt?: number
  updatedAt?: number
  url?: string
  version?: string
  geographyId?: string
}

/** Chooses ways by their tags. Without a value, every value of the key counts. */
export type WayFilterBody = { operation: WayFilterOperation; key: string; value?: string | null }
export type WayFilterResponse = Stored & WayFilterBody

/** Takes one way in or leaves it out. */
export type WayOverrideBody = { osmWayId: string; action: WayOverrideAction; geometry: LineString }
export type WayOverrideResponse = Stored &
  WayOverrideBody & { validationResult?: WayOverrideValidationResult }

/** Allows or forbids the turn from one way through a node to another. */
export type TurnRuleBody = {
  fromOsmWayId: string
  viaOsmNodeId: string
  toOsmWayId: string
  /** Degrees from true north. */
  fromBearing: number
  toBearing: number
  action: TurnRuleAction
  viaLocation: Point
}
export type TurnRuleResponse = Stored &
  TurnRuleBody & { validationResult?: TurnRuleValidationResult }
