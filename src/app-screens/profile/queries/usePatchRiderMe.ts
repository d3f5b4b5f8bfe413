import { useMutation, useQueryClient } from '@tanstack/react-query'

import type { RiderMeChange } from '@quillon/api-client/client/users'
import type { RiderMeResponse } from '@quillon/api-client/records/rider'

import { ApiClientBuilder } from '@/app-core/clients/ApiClientBuilder'
import { Logger } from '@/app-core/logging/Logger'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { noteSession } from '@/app-core/session/noteSession'
import { RiderMeQueryKey } from '@/app-core/session/riderMeQuery'

type Options = {
  onSuccess?: (rider: RiderMeResponse) => unknown
  onError?: (error: Error, change: RiderMeChange) => void
}

/** Changes the signed-in rider's record. Screens show the change at once, and take it back if it fails. */
export function usePatchRiderMe({ onSuccess, onError }: Options = {}) {
  const queryClient = useQueryClient()
  return useMutation({
    mutationFn: (change: RiderMeChange) => ApiClientBuilder.build().users.patchMeRider(change),
    // One after the other, as the last one shall win.
    scope: { id: 'rider' },

    async onMutate(change) {
      const isSameSession = noteSession()
      await queryClient.cancelQueries({ queryKey: RiderMeQueryKey })
      const previous = queryClient.getQueryData<RiderMeResponse>(RiderMeQueryKey)
      if (previous) queryClient.setQueryData(RiderMeQueryKey, { ...previous, ...change })
      return { previous, isSameSession }
    },
    async onSuccess(rider, _change, { isSameSession }) {
      if (!isSameSession()) return
      AuthenticatorHelper.setRider(rider)
      await onSuccess?.(rider)
    },
    onError(error, change, noted) {
      if (noted?.previous && noted.isSameSession()) {
        queryClient.setQueryData(RiderMeQueryKey, noted.previous)
      }
      Logger.error('Failed to update rider', { error })
      onError?.(error, change)
    },
    onSettled: () => queryClient.invalidateQueries({ queryKey: RiderMeQueryKey }),
  })
}
