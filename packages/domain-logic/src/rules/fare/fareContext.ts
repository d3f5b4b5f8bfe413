import type { AccessibilityFeature } from '../../accessibility'
import type { DistanceUnit } from '../../fareRule'
import type { RiderCount, RiderType } from '../../rider'

/** The facts of one trip, worked out by the caller: the calculator knows no clock, zones or history. */
export type FareContext = {
  riders: readonly RiderCount[]
  /** Local time without a zone, as in the fare-rule data: "2024-03-01T06:00:00". */
  pickupDateTime?: string
  pickupDay?: number
  pickupTime?: string
  pickupMonth?: number
  pickupDayOfMonth?: number
  paymentMethodId?: string
  customFields?: Readonly<Record<string, string>>
  serviceId?: string
  pickupZoneId?: string
  dropoffZoneId?: string
  pickupZoneAreaId?: string
  dropoffZoneAreaId?: string
  distanceMeters?: number
  durationSeconds?: number
  priorRideCount?: number
  priorDayCount?: number
  priorFareSum?: number
  hasFarePass?: boolean
  hasPromo?: boolean
  isMultimodal?: boolean
  accessibilityFeatures?: readonly AccessibilityFeature[]
}

/** The unit of every distance in the fare-rule data. */
export type FareCalculationSettings = { distanceUnit: DistanceUnit }

/** One rider of the trip; `index` counts within the rider's entry in the context. */
export type ExpandedRider = { type: RiderType; index: number }

/** Amounts are real numbers of minor units; only a rounding rule rounds them. */
export type RiderFare = {
  riderType: RiderType
  index: number
  /** The price before any rule. */
  baseCents: number
  finalCents: number
  blocked: boolean
}

export function expandRiders(riders: readonly RiderCount[]): ExpandedRider[] {
  return riders.flatMap(({ type, count }) =>
    Array.from({ length: Math.max(0, count) }, (_, index) => ({ type, index })),
  )
}
