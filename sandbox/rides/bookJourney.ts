import type { NewJourney, NewJourneyLeg } from '@quillon/api-client/client/journeys'
import type { MultimodalJourney } from '@quillon/api-client/records/journey'
import { ForbiddenError } from '@quillon/error-types/accessErrors'

import { bookFor, mayBookFor, type NewRide } from './bookFor'
import type { Asked } from '../core/answer'

/** Books a journey with the rides among its legs, of which it keeps only the ids. */
export function bookJourney(asked: Asked, body: NewJourney): MultimodalJourney {
  const { world, agency, rider } = asked
  if (!mayBookFor(asked, body.riderId)) throw new ForbiddenError()
  const isRide = (leg: NewJourneyLeg): leg is NewJourneyLeg & NewRide => leg.mode === 'onDemand'
  const rides = bookFor(asked, body.legs.filter(isRide).map(withOnePayment))
  return agency.journeys.add({
    ...world.stamp(),
    ...body,
    representativeId: body.riderId === rider.id ? null : rider.id,
    legs: body.legs.map(({ directionId, ...leg }) =>
      isRide(leg) ? { id: rides.shift()!.id, mode: leg.mode } : leg,
    ),
    cancelledTs: null,
    cancelledBy: null,
    cancellationReason: null,
  })
}

/** Legs name the method also beside a charge that was made with it. */
const withOnePayment = ({ chargeId, paymentMethodId, ...ride }: NewRide): NewRide =>
  chargeId ? { ...ride, chargeId } : { ...ride, paymentMethodId }
