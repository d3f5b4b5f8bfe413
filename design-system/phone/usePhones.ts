import { useQuery } from '@tanstack/react-query'

import { queryClient } from '@/app-core/queries/queryClient'

import { loadPhones } from './loadPhones'

/** What is known of phone numbers, loaded like a query: a browser may lose the script on the way. */
export const usePhones = () =>
  useQuery(
    {
      queryKey: ['phones'],
      queryFn: loadPhones,
      staleTime: Infinity,
      gcTime: Infinity,
      // Phones have the script with the app, and need no connection for it.
      networkMode: 'offlineFirst',
      structuralSharing: false,
    },
    queryClient,
  )
