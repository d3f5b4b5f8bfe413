import { keepPreviousData, useQuery, type UseQueryOptions } from '@tanstack/react-query'
import { useIsFocused } from 'expo-router'

import type { GtfsVehicleRentalStation } from '@quillon/gtfs-client/records'
import { Resources } from '@quillon/gtfs-client/vocabulary/resources'

import { GtfsClientBuilder } from '@/app-core/clients/GtfsClientBuilder'
import { StaleTime } from '@/app-core/queries/StaleTime'

type Options = Omit<UseQueryOptions<GtfsVehicleRentalStation>, 'queryKey' | 'queryFn'>

/** One rental station, with what it has to rent. */
export function useVehicleRentalStation({ id }: { id: string }, options: Options = {}) {
  const isFocused = useIsFocused()
  return useQuery({
    queryKey: [Resources.VehicleRentalStation, id],
    queryFn: () => GtfsClientBuilder.build().vehicleRentalStation.get(id),
    enabled: isFocused,
    subscribed: isFocused,
    staleTime: StaleTime.ONE_MINUTE,
    refetchOnWindowFocus: true,
    placeholderData: keepPreviousData,
    ...options,
  })
}
