import { useQuery, type UseQueryOptions } from '@tanstack/react-query'

import type { Vehicle } from '@quillon/api-client/records/vehicle'
import { Resources } from '@quillon/api-client/vocabulary/resources'

import { ApiClientBuilder } from '@/app-core/clients/ApiClientBuilder'
import { readSeconds } from '@/app-core/clients/timeouts'
import { StaleTime } from '@/app-core/queries/StaleTime'

type Options = Omit<UseQueryOptions<Vehicle>, 'queryKey' | 'queryFn'>

/** The vehicle of a ride, once the ride has one. */
export const useGetVehicle = (vehicleId: string | null | undefined, options?: Options) =>
  useQuery({
    queryKey: [Resources.Vehicles, vehicleId],
    async queryFn() {
      if (!vehicleId) throw new Error('Vehicle ID is required')
      return ApiClientBuilder.build({ timeoutSeconds: readSeconds }).vehicles.get(vehicleId)
    },
    enabled: Boolean(vehicleId),
    staleTime: StaleTime.VERY_SHORT_TERM,
    refetchOnWindowFocus: true,
    ...options,
  })
