import { useQuery } from '@tanstack/react-query'
import { useEffect } from 'react'

import { FeatureFlag } from '@quillon/feature-flags/FeatureFlag'

import { untilAnswered } from '@/app-core/queries/untilAnswered'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { JourneyStore } from '@/app-screens/booked-trips/stores/JourneyStore'
import { PlanTripStore } from '@/app-screens/plan-trip/stores/PlanTripStore'

export const ActiveJourneyRefresherQueryKey = 'activeJourneyRefresher'

const interval = 5000

/** Keeps the journey under way up to date while home is open. For observers. */
export function useActiveJourneyRefresher() {
  const { rider, userOrgToken } = AuthenticatorHelper
  const riderId = rider ? PlanTripStore.getRider().id : undefined
  useEffect(() => {
    // Also where nobody is asked regularly: the journey may have been booked elsewhere.
    if (riderId) void JourneyStore.refreshJourneyData()
  }, [riderId, userOrgToken])

  const { data, isFetchedAfterMount } = useQuery({
    queryKey: [ActiveJourneyRefresherQueryKey, riderId],
    queryFn: async () => (riderId && (await JourneyStore.fetchFollowedJourney(riderId))) || null,
    // Until then the store itself asks again and again.
    enabled:
      JourneyStore.refreshJourneyData.isAnswered &&
      Boolean(riderId) &&
      AuthenticatorHelper.hasFeatureFlag(FeatureFlag.Multimodal),
    refetchOnMount: false,
    refetchOnWindowFocus: false,
    ...untilAnswered(interval),
  })
  useEffect(() => {
    // What an earlier visit found may be over, or not be known to it yet.
    if (isFetchedAfterMount && data !== undefined) JourneyStore.setActiveJourney(data ?? undefined)
  }, [isFetchedAfterMount, data])
}
