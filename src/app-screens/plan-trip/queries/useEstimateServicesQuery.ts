import { useQuery } from '@tanstack/react-query'

import type { EstimateService } from '@quillon/api-client/records/estimate'
import { Resources } from '@quillon/api-client/vocabulary/resources'

import { busySeconds } from '@/app-core/clients/timeouts'

import { useApiClientBuilder } from './useApiClientBuilder'
import type { EstimateInput } from '../rules/TripInputBuilder'

const none: EstimateService[] = []

/** The services that can carry the planned trip; none until they are known. */
export function useEstimateServicesQuery(input?: EstimateInput) {
  const client = useApiClientBuilder({ clientOptions: { timeoutSeconds: busySeconds } })
  return useQuery({
    queryKey: [Resources.Estimates, 'services', input],
    async queryFn() {
      if (!input) throw new Error('Estimate input is required')
      const { services } = await client.estimates.getServices(input)
      return services ?? none
    },
    enabled: Boolean(input),
    placeholderData: none,
  })
}
