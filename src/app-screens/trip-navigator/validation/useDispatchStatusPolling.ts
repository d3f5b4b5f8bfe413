import { useQuery } from '@tanstack/react-query'

import type { Request } from '@quillon/api-client/records/request'
import { RequestStatus } from '@quillon/domain-logic/request'

import { ApiClientBuilder } from '@/app-core/clients/ApiClientBuilder'
import { Logger } from '@/app-core/logging/Logger'
import { untilAnswered } from '@/app-core/queries/untilAnswered'
import { MINUTE_IN_MS } from '@/app-core/time/constants'
import { ACTIVE_REQUEST_REFRESH_INTERVAL_MS } from '@/app-screens/booked-trips/rules/requestStatus'
import { RequestStore } from '@/app-screens/booked-trips/stores/RequestStore'

/** As long as the dispatch usually needs, and some more. Then a dispatcher may think about the ride for hours. */
const maxPollingAttempts = 24

/** Follows the search for a vehicle, also while another fleet or a dispatcher thinks about the ride. */
export function useDispatchStatusPolling(request: Request | undefined) {
  const { data } = useQuery({
    queryKey: ['dispatchStatusPolling', request?.id],
    async queryFn() {
      try {
        const latest = await ApiClientBuilder.build().requests.get(request!.id)
        await RequestStore.adopt(latest)
        return latest
      } catch (error) {
        RequestStore.missed(request!.id)
        Logger.error('Failed to get dispatch status', { error })
        throw error
      }
    },
    enabled: request?.status === RequestStatus.Processing,
    ...untilAnswered(({ state }: { state: { dataUpdateCount: number } }) =>
      state.dataUpdateCount < maxPollingAttempts
        ? ACTIVE_REQUEST_REFRESH_INTERVAL_MS
        : MINUTE_IN_MS,
    ),
    refetchOnReconnect: false,
    // Each visit counts anew.
    gcTime: 0,
  })
  return data
}
