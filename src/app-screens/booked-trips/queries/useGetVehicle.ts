import { useQuery, type UseQueryOptions } from '@tanstack/react-query'

import type { Vehicle } from '@quillon/api-client/records/vehicle'
import { Resources } from '@quillon/api-client/vocabulary/resources'

import { ApiClientBuilder } from '@/app-core/clients/ApiClientBuilder'
import { StaleTime } from '@/app-core/queries/StaleTime'
import { untilAnswered } from '@/app-core/queries/untilAnswered'
import { useIsAwaited } from '@/app-core/queries/useIsAwaited'

type Options = Omit<UseQueryOptions<Vehicle>, 'queryKey' | 'queryFn'>

/** The vehicle of a ride, once the ride has one. It is asked for until it is known: riders look out for it. */
export function useGetVehicle(vehicleId: string | null | undefined, options?: Options) {
  const query = useQuery({
    queryKey: [Resources.Vehicles, vehicleId],
    async queryFn() {
      if (!vehicleId) throw new Error('Vehicle ID is required')
      return ApiClientBuilder.build().vehicles.get(vehicleId)
    },
    enabled: Boolean(vehicleId),
    staleTime: StaleTime.VERY_SHORT_TERM,
    refetchOnWindowFocus: true,
    ...untilAnswered(),
    ...options,
  })
  return { data: query.data, isAwaited: useIsAwaited(query, Boolean(vehicleId)) }
}
