import type { EstimateOutput } from '@quillon/api-client/records/estimate'
import type { RiderMeResponse } from '@quillon/api-client/records/rider'
import type { Service } from '@quillon/api-client/records/service'

import { ApiClientBuilder } from '@/app-core/clients/ApiClientBuilder'

type Ends = Record<'pickupLat' | 'pickupLng' | 'dropoffLat' | 'dropoffLng', number>

/** Across the sandbox's town. */
export const tripThroughTown = {
  pickupAddress: '1 Main Street',
  pickupLat: 45.35311,
  pickupLng: -74.194834,
  dropoffAddress: '2 Main Street',
  dropoffLat: 45.369946,
  dropoffLng: -74.214995,
}

/** What a service offers a rider for now, as the app asks for it. */
export async function findOffer(
  { id: riderId }: RiderMeResponse,
  { id: serviceId }: Service,
  { pickupLat, pickupLng, dropoffLat, dropoffLng }: Ends = tripThroughTown,
): Promise<EstimateOutput> {
  const { bookingOptions } = await ApiClientBuilder.build().estimates.getBookingOptions({
    riderId,
    serviceId,
    createdInterface: 'riderInterface',
    numRiders: 1,
    requestedPickupAddress: tripThroughTown.pickupAddress,
    requestedDropoffAddress: tripThroughTown.dropoffAddress,
    requestedPickupLatitude: pickupLat,
    requestedPickupLongitude: pickupLng,
    requestedDropoffLatitude: dropoffLat,
    requestedDropoffLongitude: dropoffLng,
  })
  return bookingOptions![0]!.payload as EstimateOutput
}
