import { useEffect, useMemo, useState } from 'react'

import { Logger } from '@/app-core/logging/Logger'
import { Poller } from '@/app-core/poller/Poller'
import type { PlanTripParams } from '@/app-core/routing/planTripParams'

import { estimatesLastMs, useBulkEstimatesQuery } from './useBulkEstimatesQuery'
import { useEstimateServicesQuery } from './useEstimateServicesQuery'
import { useJourneyOptionsQuery } from './useJourneyOptionsQuery'
import { BulkEstimatesError } from '../rules/BulkEstimatesError'
import { TripInputBuilder } from '../rules/TripInputBuilder'
import { TripOptionBuilder } from '../rules/TripOptionBuilder'
import type {
  IdentifiedJourneyOption,
  ServiceEstimate,
  TripOptionRecord,
} from '../rules/TripOptionRecord'

const none: never[] = []

/** Everything that the rider can choose from for the planned trip, kept up to date. */
export function useTripOptions(rider: { id: string }, params: PlanTripParams) {
  const estimateInput = useMemo(
    () => TripInputBuilder.buildEstimateInput(rider.id, params),
    [rider.id, params],
  )
  const journeyInput = useMemo(
    () => TripInputBuilder.buildJourneyOptionsInput(rider.id, params),
    [rider.id, params],
  )
  const servicesQuery = useEstimateServicesQuery(estimateInput)
  const estimatesQuery = useBulkEstimatesQuery(estimateInput, params, servicesQuery.data ?? none)
  const journeyOptionsQuery = useJourneyOptionsQuery(journeyInput, params)

  const { data: estimates, error: estimatesError } = estimatesQuery
  const { data: journeys, error: journeysError } = journeyOptionsQuery
  const isLoading =
    servicesQuery.isPlaceholderData || estimatesQuery.isLoading || journeyOptionsQuery.isLoading
  const tripOptions = useLatestOptions(estimates, journeys, isLoading)

  const { refetch } = estimatesQuery
  useEffect(() => {
    if (isLoading) return
    // Waits for a rider who looks elsewhere. The next answer that says something new begins anew.
    const timer = new Poller(() => {
      timer.stop()
      return refetch()
    })
    timer.start(estimatesLastMs)
    return () => timer.stop()
  }, [isLoading, estimates, estimatesError, journeys, journeysError, refetch])

  useEffect(() => {
    if (!estimatesError || estimatesError instanceof BulkEstimatesError) return
    Logger.error('Error when fetching estimates in useTripOptions hook', { error: estimatesError })
  }, [estimatesError])
  useEffect(() => {
    if (!journeysError) return
    Logger.error('Error when fetching journeys in useTripOptions hook', { error: journeysError })
  }, [journeysError])

  return {
    tripOptions,
    /** These options aren't known yet. */
    isLoading,
    /** They are asked for, also anew. */
    isFetching:
      servicesQuery.isFetching || estimatesQuery.isFetching || journeyOptionsQuery.isFetching,
    servicesQuery,
    estimatesQuery,
    journeyOptionsQuery,
  }
}

type Estimates = ServiceEstimate[] | undefined
type Journeys = IdentifiedJourneyOption[] | undefined

/** While another trip's options load, the last ones stay. */
function useLatestOptions(estimates: Estimates, journeys: Journeys, isLoading: boolean) {
  const [latest, setLatest] = useState<{
    estimates?: Estimates
    journeys?: Journeys
    options: TripOptionRecord[]
  }>({ options: none })
  if (isLoading || (latest.estimates === estimates && latest.journeys === journeys)) {
    return latest.options
  }
  const options = TripOptionBuilder.buildTripOptions(estimates ?? none, journeys ?? none)
  setLatest({ estimates, journeys, options })
  return options
}
