import { useQuery } from '@tanstack/react-query'

import { ApiClientBuilder } from '@/app-core/clients/ApiClientBuilder'
import { StaleTime } from '@/app-core/queries/StaleTime'

export const StopQueryKey = 'stop'

export const useStop = (id: string) =>
  useQuery({
    queryKey: [StopQueryKey, id],
    queryFn: () => ApiClientBuilder.build().stops.get(id),
    staleTime: StaleTime.THIRTY_SECONDS,
    gcTime: StaleTime.THIRTY_SECONDS,
  })
