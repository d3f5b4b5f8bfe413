/*
 * Types the shapes and rental stations that riders' programs show. A station comes in two sizes,
 * the short one from the list and the longer one from the read of a single station, which extends
 * it.
 */
import type { FixedRouteShapeCore } from './schemas'
import type { GtfsDirectionType } from './vocabulary/route'
import type {
  VehicleRentalFormFactor,
  VehicleRentalPropulsionType,
} from './vocabulary/vehicleRental'

export type ShapeStop = {
  id: string
  stopLat: number
  stopLon: number
  stopName?: string
}

/** The way of a route in one direction. */
export type FixedRouteDirectionShape = {
  routeId: string
  /** Some answers have the colour as `routeColor`. */
  route: FixedRouteShapeCore & { routeColor?: string }
  /** Encoded. */
  polylines: string[]
  stops: ShapeStop[]
  name?: string
  directionId?: GtfsDirectionType
}

export type MinimalGtfsVehicleRentalStation = {
  id: string
  name: string
  latitude: number
  longitude: number
  operative: boolean
}

export type GtfsVehicleRentalStation = MinimalGtfsVehicleRentalStation & {
  /**
   * The object may be missing as a whole; when it is there, it has all three keys, and a platform
   * without a link holds null.
   */
  rentalUris?: { ios: string | null; android: string | null; web: string | null }
  rentalNetwork?: { url: string | null }
  /**
   * Undefined means that no figures came, which differs from an empty byType list.
   */
  availableVehicles?: { byType: VehicleRentalAvailability[] }
  availableSpaces?: { byType: VehicleRentalAvailability[] }
}

export type VehicleRentalAvailability = {
  count: number
  vehicleType: {
    formFactor: VehicleRentalFormFactor
    propulsionType: VehicleRentalPropulsionType
  }
}
