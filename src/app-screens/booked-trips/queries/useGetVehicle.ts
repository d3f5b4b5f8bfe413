import { useQuery, type UseQueryOptions } from '@tanstack/react-query'

import type { Vehicle } from '@quillon/api-client/records/vehicle'
import { Resources } from '@quillon/api-client/vocabulary/resources'
import { errorNameIs } from '@quillon/error-types/errorNameIs'

import { ApiClientBuilder } from '@/app-core/clients/ApiClientBuilder'
import { StaleTime } from '@/app-core/queries/StaleTime'

import { ACTIVE_REQUEST_REFRESH_INTERVAL_MS } from '../rules/requestStatus'

type Options = Omit<UseQueryOptions<Vehicle>, 'queryKey' | 'queryFn'>

const isUnknown = (error: unknown) => errorNameIs(error, 'NotFoundError')

/** The vehicle of a ride, once the ride has one. It is asked for until it is known: riders look out for it. */
export function useGetVehicle(vehicleId: string | null | undefined, options?: Options) {
  const { data, error } = useQuery({
    queryKey: [Resources.Vehicles, vehicleId],
    async queryFn() {
      if (!vehicleId) throw new Error('Vehicle ID is required')
      return ApiClientBuilder.build().vehicles.get(vehicleId)
    },
    enabled: Boolean(vehicleId),
    staleTime: StaleTime.VERY_SHORT_TERM,
    refetchOnWindowFocus: true,
    refetchInterval: ({ state }) =>
      state.data || isUnknown(state.error) ? false : ACTIVE_REQUEST_REFRESH_INTERVAL_MS,
    ...options,
  })
  return { data, isAwaited: Boolean(vehicleId) && !data && !isUnknown(error) }
}
