import { RequestStatus } from '@quillon/domain-logic/request'

import { INACTIVE_REQUEST_STATUSES } from '@/app-screens/plan-trip/rules/requestStatus'
import type { TimelineJourney } from '@/app-screens/plan-trip/rules/TimelineJourney'
import { OnDemandStatusBadge } from '@/app-screens/trip-timeline'

import { findOnDemandLegs } from '../rules/tripState'

/** Says that the trip doesn't take place. */
export function TripStatusBadge({ journey }: { journey: TimelineJourney }) {
  if (journey.cancelledTs !== null) return <OnDemandStatusBadge status={RequestStatus.Cancelled} />
  const status = findOnDemandLegs(journey)[0]?.status
  return status && INACTIVE_REQUEST_STATUSES.includes(status) ? (
    <OnDemandStatusBadge status={status} />
  ) : null
}
