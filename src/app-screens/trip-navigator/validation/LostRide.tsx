import { useEffect } from 'react'

import type { Request } from '@quillon/api-client/records/request'

import { pauseAfter } from '@/app-core/poller/patience'
import { queryClient } from '@/app-core/queries/queryClient'

import { cancelUnmatchedRide } from './cancelUnmatchedRide'

/**
 * Gives up one ride that nobody drives. Once that has begun it goes on until the outcome is known, for the
 * rider must learn of it: a ride that is cancelled is missing from the next list, and with it this component.
 */
export function LostRide({ ride: { id, estimateId } }: { ride: Request }) {
  useEffect(() => {
    void queryClient.prefetchQuery({
      queryKey: ['lostRide', id],
      queryFn: () => cancelUnmatchedRide({ id, estimateId }).then(() => null),
      retry: true,
      // Each try is several questions.
      retryDelay: (failures) => 3 * pauseAfter(failures + 1),
    })
  }, [id, estimateId])
  return null
}
