import { isPickupSet, type PartialPlanTripParams } from '@/app-core/routing/planTripParams'

type Pickup = Required<Pick<PartialPlanTripParams, 'pickupAddress' | 'pickupLat' | 'pickupLng'>>

/**
 * A ride for now starts where the rider is, unless the whole pickup is given: half of one would send
 * the vehicle to another place than the address says.
 */
export const withPickupHere = (
  params: PartialPlanTripParams,
  here: Pickup | null,
): PartialPlanTripParams =>
  here && !isPickupSet(params) ? { ...params, pickupName: undefined, ...here } : params
