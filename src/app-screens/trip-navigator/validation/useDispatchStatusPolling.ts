import { useQuery } from '@tanstack/react-query'

import type { Request } from '@quillon/api-client/records/request'

import { ApiClientBuilder } from '@/app-core/clients/ApiClientBuilder'
import { Logger } from '@/app-core/logging/Logger'
import { untilAnswered } from '@/app-core/queries/untilAnswered'
import { ACTIVE_REQUEST_REFRESH_INTERVAL_MS } from '@/app-screens/booked-trips/rules/requestStatus'
import { isLost, isUnconfirmed } from '@/app-screens/booked-trips/rules/shouldUseValidationScreen'
import { RequestStore } from '@/app-screens/booked-trips/stores/RequestStore'

/** As long as the dispatch usually needs, and some more. */
const maxPollingAttempts = 24

/**
 * Follows the search for a vehicle. Only of a ride that the rider has booked, and whose service keeps none
 * without a vehicle: anyone can make a link to this screen.
 */
export function useDispatchStatusPolling(request: Request | undefined) {
  const isWanted = request !== undefined && isUnconfirmed(request) && !isLost(request)

  useQuery({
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
    enabled: isWanted,
    ...untilAnswered(({ state }: { state: { dataUpdateCount: number } }) =>
      state.dataUpdateCount < maxPollingAttempts ? ACTIVE_REQUEST_REFRESH_INTERVAL_MS : false,
    ),
    refetchOnWindowFocus: false,
    refetchOnReconnect: false,
    // Each visit counts anew.
    gcTime: 0,
  })
}
