import { useMutation } from '@tanstack/react-query'

import type { RiderLocationBody } from '@quillon/rider-app-client/riderLocation'

import { useRiderAppClientBuilder } from '@/app-core/clients/useRiderAppClientBuilder'

export const LocationShareQueryKey = ['locationShare'] as const

/** Tells the platform where the rider of a ride is. */
export function useLocationShareMutation(requestId: string) {
  const client = useRiderAppClientBuilder()
  return useMutation({
    mutationKey: [LocationShareQueryKey, requestId],
    async mutationFn(body: RiderLocationBody) {
      const answer = await client.rider.location.post({ params: { requestId }, body })
      return answer.body
    },
  })
}
