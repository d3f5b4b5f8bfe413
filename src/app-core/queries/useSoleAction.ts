import { useIsMutating, useMutation, useQueryClient } from '@tanstack/react-query'
import { useCallback } from 'react'

import { Logger } from '../logging/Logger'

type Options<Input, Result> = {
  act: (input: Input) => Promise<Result>
  /** Runs also when the rider has left the screen. What fails in it doesn't undo the success. */
  onSuccess?: (result: Result, input: Input) => unknown
  onError: (error: Error) => void
}

/**
 * Buys, books, activates: of this name the whole app has one action at a time under way, also when the
 * rider leaves the screen and comes back to it. It never waits for the network to be sent later.
 */
export function useSoleAction<Input = void, Result = unknown>(
  name: string,
  { act, onSuccess, onError }: Options<Input, Result>,
) {
  const queryClient = useQueryClient()
  const mutationKey = [name]
  const isBusy = useIsMutating({ mutationKey }) > 0
  const { mutate } = useMutation({
    mutationKey,
    mutationFn: act,
    async onSuccess(result, input) {
      try {
        await onSuccess?.(result, input)
      } catch (error) {
        Logger.error('Failed to go on after an action', { error, extra: { name } })
      }
    },
    onError,
  })
  const run = useCallback(
    (input: Input) => {
      if (queryClient.isMutating({ mutationKey: [name] }) === 0) mutate(input)
    },
    [queryClient, name, mutate],
  )
  return { isBusy, run }
}
