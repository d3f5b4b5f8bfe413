import type { PlanTripParams } from '@/app-core/routing/planTripParams'

/** The trip while the rider is still planning it. */
export type PartialPlanTripParams = Partial<PlanTripParams>

type Given = PartialPlanTripParams | null | undefined

export const isPickupSet = (params: Given): boolean =>
  Boolean(params?.pickupAddress && params.pickupLat && params.pickupLng)

export const isDropoffSet = (params: Given): boolean =>
  Boolean(params?.dropoffAddress && params.dropoffLat && params.dropoffLng)

/** Whether options can be looked for. */
export const arePlanTripParamsComplete = (params: Given): params is PlanTripParams =>
  isPickupSet(params) && isDropoffSet(params)
