import { RequestStatus } from '@quillon/domain-logic/request'

import { INACTIVE_REQUEST_STATUSES } from '@/app-screens/booked-trips/rules/requestStatus'
import type { TimelineJourney } from '@/app-screens/booked-trips/rules/TimelineJourney'
import { getFirstDemandLeg } from '@/app-screens/plan-trip/rules/journeyModes'
import { OnDemandStatusBadge } from '@/app-screens/trip-timeline'

/** Says that the trip doesn't take place. */
export function TripStatusBadge({ journey }: { journey: TimelineJourney }) {
  if (journey.cancelledTs !== null) return <OnDemandStatusBadge status={RequestStatus.Cancelled} />
  const status = getFirstDemandLeg(journey)?.status
  return status && INACTIVE_REQUEST_STATUSES.includes(status) ? (
    <OnDemandStatusBadge status={status} />
  ) : null
}
