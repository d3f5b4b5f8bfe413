import type { AccessibilityFeature, RequestAccessibilityFeature } from '../../accessibility'
import { RiderSemantics, type RiderCount } from '../../rider'
import { VehicleCapacityType } from '../../vehicle'

type VehicleFeature = {
  type: AccessibilityFeature
  count: number
  /** How many seats one unit in use takes. */
  seatCost: number
}

type Vehicle = {
  capacityType: VehicleCapacityType
  passengerSeats?: number | null
  accessibilityFeatures?: readonly VehicleFeature[] | null
}

type BoardingRequest = {
  riders: readonly RiderCount[]
  accessibilityFeatures: readonly RequestAccessibilityFeature[]
}

/**
 * Follows the seats and the equipment of one vehicle while riders board. Nobody gets off, and after
 * the first request that doesn't fit the counts mean nothing more: a state serves one run.
 */
export class VehicleOccupancyState {
  readonly requestsOnBoard = new Map<string, BoardingRequest>()
  isWellDefined = true
  availableSeats: number
  readonly featureMap: ReadonlyMap<AccessibilityFeature, VehicleFeature>
  readonly availableFeatures: Map<AccessibilityFeature, number>

  constructor({ capacityType, passengerSeats, accessibilityFeatures }: Vehicle) {
    if (capacityType !== VehicleCapacityType.Legacy) {
      throw new Error(`Unsupported vehicle type: ${capacityType}`)
    }
    if (passengerSeats == null || !accessibilityFeatures) {
      throw new Error('A vehicle needs its seats and accessibility features')
    }
    this.availableSeats = passengerSeats
    this.featureMap = new Map(accessibilityFeatures.map((feature) => [feature.type, feature]))
    this.availableFeatures = new Map(accessibilityFeatures.map(({ type, count }) => [type, count]))
  }

  /** Whether the request fits; it is then on board. */
  attemptPickup(requestId: string, request: BoardingRequest): boolean {
    if (!this.isWellDefined) {
      throw new Error(
        'Cannot complete any further operations once vehicle has entered an undefined state',
      )
    }
    this.isWellDefined = this.attemptPickupHelper(requestId, request)
    return this.isWellDefined
  }

  /** The same without a look at the state, which it leaves half changed when the request doesn't fit. */
  attemptPickupHelper(requestId: string, request: BoardingRequest): boolean {
    this.availableSeats -= RiderSemantics.getNumRiders(request.riders)
    for (const { type, count } of request.accessibilityFeatures) {
      const feature = this.featureMap.get(type)
      const units = this.availableFeatures.get(type)
      if (!feature !== (units === undefined)) {
        throw new Error('featureMap is out of sync with availableFeatures')
      }
      if (!feature || units === undefined) return false
      this.availableSeats -= feature.seatCost * count
      if (units < count) return false
      this.availableFeatures.set(type, units - count)
    }
    if (this.availableSeats < 0) return false
    this.requestsOnBoard.set(requestId, request)
    return true
  }
}
