import type { PartialPlanTripParams } from '@/app-core/routing/planTripParams'

type Pickup = Required<Pick<PartialPlanTripParams, 'pickupAddress' | 'pickupLat' | 'pickupLng'>>

/**
 * A ride for now starts where the rider is, unless an address is given. One alone is looked up: with the
 * rider's position it would send the vehicle to another place than it says.
 */
export const withPickupHere = (
  params: PartialPlanTripParams,
  here: Pickup | null,
): PartialPlanTripParams =>
  here && !params.pickupAddress ? { ...params, pickupName: undefined, ...here } : params
