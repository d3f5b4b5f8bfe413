import { onlineManager } from '@tanstack/react-query'
import { useCallback, useEffect, useEffectEvent, useState } from 'react'

import { useObserverSelector } from '@/app-core/observing/useObserverSelector'
import { st } from '@/locales'

import { useFocusCallback } from '../accessibility/useFocusCallback'

type Options<Data> = {
  /** Undefined until it is loaded. */
  read: () => Data | undefined
  /** Stores keep their failures to themselves: only what can be read then tells how it went. */
  load: () => Promise<unknown>
  /** For a screen that goes on without what is missing in the end: until then nothing has failed. */
  isAwaited?: () => boolean
  /** Loads whenever the rider comes to the screen, and not only what is missing. */
  isRefreshed?: boolean
  /** Loads with each of them. */
  subject?: string
}

/** What stores hold, in the form of a query, such as for `LoadedContent`. */
export function useStoreQuery<Data>({
  read,
  load,
  isAwaited = () => false,
  isRefreshed = false,
  subject,
}: Options<Data>) {
  const data = useObserverSelector(read)
  const isWaiting = useObserverSelector(isAwaited)
  const [isFetching, setFetching] = useState(true)
  const [isFetched, setFetched] = useState(false)
  const refetch = useCallback(async () => {
    setFetching(true)
    await load()
    setFetched(true)
    setFetching(false)
  }, [load])
  useFocusCallback(() => {
    setFetched(false)
    if (isRefreshed || read() === undefined) void refetch()
    else setFetching(false)
  }, [subject])

  const loadWhatIsMissing = useEffectEvent((isOnline: boolean) => {
    if (isOnline && read() === undefined) void refetch()
  })
  useEffect(() => onlineManager.subscribe(loadWhatIsMissing), [])

  return {
    data,
    error: isWaiting || (isFetching && !isFetched) ? null : { message: st.errors.errorOccurred() },
    isFetching,
    isPaused: !isFetching && !onlineManager.isOnline(),
    refetch,
  }
}
