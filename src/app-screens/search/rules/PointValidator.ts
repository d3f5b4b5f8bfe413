import { ZoneDirection } from '@quillon/domain-logic/zone'
import { FeatureFlag } from '@quillon/feature-flags/FeatureFlag'
import { inside } from '@quillon/geometry/containment'
import type { Point } from '@quillon/geometry/geoJson'

import { SearchLocationType } from '@/app-core/routing/tripVocabulary'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import type { StoredZone } from '@/app-screens/plan-trip/stores/ServiceStore'
import { st } from '@/locales'

/** What is wrong with the ends of a trip, in the rider's words. */
export type EndProblems = { origin: string | null; destination: string | null }
export const noProblems: EndProblems = { origin: null, destination: null }

const { Origin, Destination } = SearchLocationType
const texts = st.locationValidation

const outsideMessages = {
  [Origin]: texts.pickupNotInServiceArea,
  [Destination]: texts.dropoffNotInServiceArea,
}
const unavailableMessages = {
  [Origin]: texts.invalidPickupToDropoff,
  [Destination]: texts.invalidDropoffFromPickup,
}
const directions = { [Origin]: ZoneDirection.Pickup, [Destination]: ZoneDirection.Dropoff }

/** Tells whether the organisation's services reach the ends of a trip, where it wants that checked. */
export class PointValidator {
  private readonly isNeeded: boolean
  private readonly zones: readonly StoredZone[]

  /** Without zones nothing is wrong with any place. */
  constructor(zones: ReadonlyMap<string, StoredZone> | undefined) {
    this.zones = [...(zones?.values() ?? [])]
    this.isNeeded =
      zones !== undefined &&
      AuthenticatorHelper.hasFeatureFlag(FeatureFlag.ValidatePickupAndDropoffLocationsRider) &&
      // Buses and trains go farther than the zones.
      !AuthenticatorHelper.hasFeatureFlag(FeatureFlag.Multimodal)
  }

  validatePoint(point: Point, type: SearchLocationType): string | null {
    if (!this.isNeeded) return null
    const zones = this.zonesAt(point)
    if (zones.length === 0) return outsideMessages[type]()
    const isServed = zones.some(
      ({ direction }) => direction === ZoneDirection.Any || direction === directions[type],
    )
    return isServed ? null : unavailableMessages[type]()
  }

  /** When no service reaches both ends, the one other than the active end is told to be wrong. */
  validatePickupAndDropoff(
    pickup: Point,
    dropoff: Point,
    activeType: SearchLocationType,
  ): EndProblems | null {
    if (!this.isNeeded) return null
    const origin = this.validatePoint(pickup, Origin)
    const destination = this.validatePoint(dropoff, Destination)
    if (origin || destination) return { origin, destination }

    const services = new Set(this.zonesAt(pickup).map(({ serviceId }) => serviceId))
    if (this.zonesAt(dropoff).some(({ serviceId }) => services.has(serviceId))) return null
    return activeType === Origin
      ? { origin: null, destination: texts.invalidDropoffFromPickup() }
      : { origin: texts.invalidPickupToDropoff(), destination: null }
  }

  /** What is wrong with those ends that are known. */
  validateEnds(pickup?: Point, dropoff?: Point): EndProblems {
    if (pickup && dropoff) {
      return this.validatePickupAndDropoff(pickup, dropoff, Origin) ?? noProblems
    }
    return {
      origin: pickup ? this.validatePoint(pickup, Origin) : null,
      destination: dropoff ? this.validatePoint(dropoff, Destination) : null,
    }
  }

  private zonesAt(point: Point) {
    return this.zones.filter(({ area }) => area && inside(point, area))
  }
}
