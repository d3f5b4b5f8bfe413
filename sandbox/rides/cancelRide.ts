import type { CancellationDetails, Request } from '@quillon/api-client/records/request'
import { ConflictError } from '@quillon/error-types/requestErrors'

import { hasEnded } from './Ride'
import type { Agency, World } from '../core/World'

/** Whoever sits in the vehicle can't cancel any more. */
export const mayCancel = ({ status }: Request) => !hasEnded(status) && status !== 'inProgress'

export function cancelRide(
  world: World,
  agency: Agency,
  request: Request,
  details: Omit<CancellationDetails, 'metadata'>,
): CancellationDetails {
  if (!mayCancel(request)) throw new ConflictError()
  const cancellationDetails = { ...details, metadata: {} }
  request.dispatchStatus = undefined
  agency.requests.change(request, {
    status: 'cancelled',
    statusChanges: [...request.statusChanges, { status: 'cancelled', ts: world.clock.now() }],
    cancellationDetails,
    pickupEta: null,
    dropoffEta: null,
  })
  return cancellationDetails
}
