import type { QueryClient, QueryKey } from '@tanstack/react-query'

import { ErrorHelper } from '@/app-core/errors/ErrorHelper'
import { Logger } from '@/app-core/logging/Logger'
import { noteSession } from '@/app-core/session/noteSession'

type Noted<Item> = {
  /** The list as it was before the change; absent when none was cached. */
  previousData: Item[] | undefined
  tempId: string | undefined
  /** Whether the cache can't be trusted to hold all that the platform knows. */
  isIncomplete: boolean
  isSameSession: () => boolean
}

type Settings<Item, Input, Result> = {
  queryClient: QueryClient
  /** Of the cached list. */
  queryKey: QueryKey
  updateFn: (items: Item[], input: Input, noted: Noted<Item>) => Item[]
  generateTempId?: () => string
  /** Puts the platform's answer into the list. Without it the list is fetched again. */
  mergeFn?: (items: Item[], result: Result, noted: Noted<Item>) => Item[]
  /** Leaves it to the caller to tell the rider of a failure. */
  silent?: boolean
}

/**
 * The steps of an operation on a cached list that shows at once, before the platform has agreed to
 * it, and is taken back when it doesn't.
 */
export function createOptimisticMutation<Item, Input, Result>({
  queryClient,
  queryKey,
  updateFn,
  generateTempId,
  mergeFn,
  silent = false,
}: Settings<Item, Input, Result>) {
  const getItems = () => queryClient.getQueryData<Item[]>(queryKey)
  const refetch = () => void queryClient.invalidateQueries({ queryKey })

  return {
    async onMutate(input: Input): Promise<Noted<Item>> {
      const isSameSession = noteSession()
      const isFetching = queryClient.isFetching({ queryKey }) > 0
      // An answer to an earlier question would overwrite the change with the old list.
      await queryClient.cancelQueries({ queryKey })
      const previousData = getItems()
      const noted: Noted<Item> = {
        previousData,
        tempId: generateTempId?.(),
        isIncomplete: isFetching || !previousData,
        isSameSession,
      }
      queryClient.setQueryData(queryKey, updateFn(previousData ?? [], input, noted))
      return noted
    },

    onSuccess(result: Result, _input: Input, noted: Noted<Item>) {
      if (!noted.isSameSession()) return
      if (mergeFn) queryClient.setQueryData(queryKey, mergeFn(getItems() ?? [], result, noted))
      if (!mergeFn || noted.isIncomplete) refetch()
    },

    onError(error: Error, _input: Input, noted: Noted<Item> | undefined) {
      Logger.error('Error while handling optimistic mutation', { error })
      if (!noted?.isSameSession()) return
      if (noted.previousData) {
        queryClient.setQueryData(queryKey, noted.previousData)
        // Another operation may have changed the list since.
        refetch()
      } else {
        void queryClient.resetQueries({ queryKey })
      }
      if (!silent) ErrorHelper.displayErrorAlert(error)
    },
  }
}
