import { hashKey, useQuery, type UseQueryOptions } from '@tanstack/react-query'
import { runInAction } from 'mobx'

import type { BookingOptionsQuery } from '@quillon/api-client/client/estimates'
import type { BookingOptions } from '@quillon/api-client/records/bookingOption'
import type { EstimateService } from '@quillon/api-client/records/estimate'
import { Resources } from '@quillon/api-client/vocabulary/resources'

import { ApiClientBuilder } from '@/app-core/clients/ApiClientBuilder'
import { busySeconds } from '@/app-core/clients/timeouts'
import { Logger } from '@/app-core/logging/Logger'
import type { PlanTripParams } from '@/app-core/routing/planTripParams'

import { BulkEstimatesError } from '../rules/BulkEstimatesError'
import { getAlternateEstimates, getScheduledEstimates } from '../rules/offers'
import type { EstimateInput } from '../rules/TripInputBuilder'
import type { ServiceEstimate } from '../rules/TripOptionRecord'
import { PlanTripStore } from '../stores/PlanTripStore'

/** Offers go out of date: vehicles drive on and are taken by others. */
export const estimatesLastMs = 20_000

type Options = Omit<UseQueryOptions<ServiceEstimate[]>, 'queryKey' | 'queryFn'>

/** One offer of each service that has any. The platform is asked service by service. */
export function useBulkEstimatesQuery(
  input: EstimateInput | undefined,
  params: PlanTripParams | null | undefined,
  services: readonly EstimateService[],
  options?: Options,
) {
  return useQuery({
    queryKey: [Resources.Estimates, services.map(({ serviceId }) => serviceId), input, params],
    queryFn() {
      if (!input || !params) throw new Error('Estimate input and params are required')
      return getBulkEstimates(input, params, services)
    },
    enabled: services.length > 0 && Boolean(params),
    retry: false,
    // Whoever comes back to a screen finds no offers of minutes ago.
    staleTime: estimatesLastMs,
    refetchOnWindowFocus: false,
    ...options,
  })
}

type Time = Pick<BookingOptionsQuery, 'requestedPickupTs' | 'requestedDropoffTs'>

/** When to ask a service about; nothing when it takes no rides for the planned time. */
function getTimeFor(
  { serviceAllowScheduledLeaveAtBooking, serviceAllowScheduledArriveByBooking }: EstimateService,
  { pickupTs, dropoffTs }: PlanTripParams,
): Time | undefined {
  if (pickupTs === undefined && dropoffTs === undefined) return {}
  if (pickupTs !== undefined && serviceAllowScheduledLeaveAtBooking) {
    return { requestedPickupTs: pickupTs }
  }
  return dropoffTs !== undefined && serviceAllowScheduledArriveByBooking
    ? { requestedDropoffTs: dropoffTs }
    : undefined
}

async function getBulkEstimates(
  input: EstimateInput,
  params: PlanTripParams,
  services: readonly EstimateService[],
): Promise<ServiceEstimate[]> {
  const client = ApiClientBuilder.build({ timeoutSeconds: busySeconds })
  const estimates: ServiceEstimate[] = []
  const errors: unknown[] = []
  for (const service of services) {
    const { serviceId } = service
    const time = getTimeFor(service, params)
    if (!time) continue
    try {
      const query = { ...input, serviceId, deepSearch: true, ...time }
      const answer = await client.estimates.getBookingOptions(query)
      const estimate = keepOffers(serviceId, answer, time, params)
      if (estimate) estimates.push({ ...estimate, service })
    } catch (error) {
      Logger.error('Failed to get booking options', { error })
      errors.push(error)
    }
  }
  if (estimates.length === 0 && errors.length > 0) throw new BulkEstimatesError(errors)
  return estimates
}

/** Picks the offer that stands for the service, and keeps its other times for the rider to choose. */
function keepOffers(
  serviceId: string,
  answer: BookingOptions,
  { requestedPickupTs, requestedDropoffTs }: Time,
  params: PlanTripParams,
) {
  const isScheduled = (requestedPickupTs ?? requestedDropoffTs) !== undefined
  const alternates = getAlternateEstimates(answer, isScheduled)
  const estimate = isScheduled
    ? getScheduledEstimates(answer, requestedPickupTs !== undefined)
    : alternates[0]

  // The rider may plan another trip by now.
  if (hashKey([PlanTripStore.getParams()]) === hashKey([params])) {
    runInAction(() =>
      PlanTripStore.serviceAlternateEstimates.set(serviceId, estimate ? alternates : []),
    )
  }
  return estimate
}
