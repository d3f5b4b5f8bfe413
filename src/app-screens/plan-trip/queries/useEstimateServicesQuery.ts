import { useQuery } from '@tanstack/react-query'

import type { EstimateService } from '@quillon/api-client/records/estimate'
import { Resources } from '@quillon/api-client/vocabulary/resources'

import { ApiClientBuilder } from '@/app-core/clients/ApiClientBuilder'
import { busySeconds } from '@/app-core/clients/timeouts'
import { isWorthAnotherTry } from '@/app-core/queries/queryClient'

import type { EstimateInput } from '../rules/TripInputBuilder'
import { ServiceStore } from '../stores/ServiceStore'

const none: EstimateService[] = []

/** The services that can carry the planned trip; none until they are known. */
export function useEstimateServicesQuery(input?: EstimateInput) {
  return useQuery({
    queryKey: [Resources.Estimates, 'services', input],
    async queryFn() {
      if (!input) throw new Error('Estimate input is required')
      const client = ApiClientBuilder.build({ timeoutSeconds: busySeconds })
      const { services } = await client.estimates.getServices(input)
      await ServiceStore.learnOf(services?.map(({ serviceId }) => serviceId) ?? [])
      return services ?? none
    },
    enabled: Boolean(input),
    // Who waits for the options asks again.
    retry: (failures, error) => failures < 1 && isWorthAnotherTry(error),
    placeholderData: none,
  })
}
