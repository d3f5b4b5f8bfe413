import type { Request } from '@quillon/api-client/records/request'
import type { RiderMeResponse } from '@quillon/api-client/records/rider'
import type { Service } from '@quillon/api-client/records/service'

import type { Agency, World } from '../../core/World'
import { bookRide } from '../../rides/bookRide'
import { estimateRide } from '../../rides/estimateRide'
import { corners, places, toPosition } from '../../town'

export const placeOf = (name: string) => ({
  position: toPosition([...places, ...corners].find((place) => place.name === name)!.point),
})

/** Books a ride between two places or corners of the town, whose vehicle comes in so many seconds. */
export function addRide(
  world: World,
  agency: Agency,
  rider: RiderMeResponse,
  {
    from,
    to,
    pickupIn,
    service = agency.services.all[0]!,
  }: { from: string; to: string; pickupIn: number; service?: Service },
): Request {
  const ride = estimateRide(world, agency, {
    riderId: rider.id,
    service,
    from: placeOf(from),
    to: placeOf(to),
    pickupTs: world.clock.now() + pickupIn,
  })
  if (!ride) throw new Error(`${agency.organization.name} has no vehicle left`)
  return bookRide(world, agency, ride, {
    riderId: rider.id,
    creatorId: rider.id,
    paymentMethodId: rider.defaultPaymentMethodId,
    paymentMethodTypeId: agency.paymentMethodTypes.all[0]?.id,
  })
}
