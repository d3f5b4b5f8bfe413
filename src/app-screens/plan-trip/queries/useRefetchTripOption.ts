import { useFocusEffect } from 'expo-router'
import { useCallback, useEffect, useMemo, useState } from 'react'

import type { PlanTripParams } from '@/app-core/routing/planTripParams'

import { estimatesLastMs, useBulkEstimatesQuery } from './useBulkEstimatesQuery'
import { areTripsUnknown } from '../rules/BulkEstimatesError'
import { TripInputBuilder } from '../rules/TripInputBuilder'
import { TripOptionBuilder } from '../rules/TripOptionBuilder'
import type { ServiceEstimate, TripOptionRecord } from '../rules/TripOptionRecord'
import { PlanTripStore } from '../stores/PlanTripStore'

const none: never[] = []

const toOption = (estimate?: ServiceEstimate): TripOptionRecord | null =>
  (estimate && TripOptionBuilder.buildTripOptions([estimate], none)[0]) ?? null

/**
 * Keeps the chosen option fresh; null once its service offers nothing more. A journey stays as it was
 * chosen.
 */
export function useRefetchTripOption(
  rider: { id: string },
  params: PlanTripParams,
  tripOption: TripOptionRecord,
) {
  const service = tripOption.estimate?.service
  const input = useMemo(
    () => TripInputBuilder.buildEstimateInput(rider.id, params),
    [rider.id, params],
  )
  const { data, error, isLoading, refetch } = useBulkEstimatesQuery(
    input,
    params,
    useMemo(() => (service ? [service] : none), [service]),
    { refetchInterval: estimatesLastMs },
  )

  const [current, setCurrent] = useState(tripOption as TripOptionRecord | null)
  const [answer, setAnswer] = useState<ServiceEstimate[] | Error | null>(null)
  const latest = data ?? error
  if (service && !isLoading && latest !== answer) {
    setAnswer(latest)
    // A lost answer says nothing of the ride.
    if (data || !areTripsUnknown(error)) setCurrent(toOption(data?.[0]))
  }

  // The rider may have picked another time meanwhile.
  useFocusEffect(
    useCallback(() => {
      const picked = service && PlanTripStore.selectedAlternateEstimates.get(service.serviceId)
      if (picked) setCurrent(toOption({ ...picked, service }))
    }, [service]),
  )
  // Other steps, such as the one for other times, then speak of the same offer.
  useEffect(() => {
    if (current?.estimate) PlanTripStore.setTripOption(current)
  }, [current])
  return { data: current, isLoading, refetch }
}
