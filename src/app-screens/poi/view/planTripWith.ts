import { routeToStartPlanTrip } from '@/app-screens/plan-trip/stores/routeToStartPlanTrip'

export type TripEnd = 'pickup' | 'dropoff'

/** What a trip remembers of one of its ends; without an address it would count as missing. */
export type EndPlace = { name?: string; address: string; latitude: number; longitude: number }

/** Starts to plan a trip from or to a place. */
export function planTripWith(
  end: TripEnd,
  { name, address, latitude: lat, longitude: lng }: EndPlace,
) {
  routeToStartPlanTrip(
    end === 'pickup'
      ? { pickupName: name, pickupAddress: address, pickupLat: lat, pickupLng: lng }
      : { dropoffName: name, dropoffAddress: address, dropoffLat: lat, dropoffLng: lng },
  )
}
