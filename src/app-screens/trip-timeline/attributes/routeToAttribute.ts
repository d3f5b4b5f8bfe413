import { routeTo } from '@/app-core/routing/navigation'

import { TripAttributeType } from './TripAttributeType'

type BookedRide = { requestId: string; serviceId: string }

/** Leads to where riders change who travels with a booked ride, or what they need. */
export const routeToAttribute = (attribute: TripAttributeType, ride: BookedRide) =>
  routeTo(
    attribute === TripAttributeType.Riders
      ? 'EditTripRiderOptions'
      : 'EditTripAccessibilityOptions',
    { params: ride },
  )
