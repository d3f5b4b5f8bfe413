import { useEffect, useRef, useState } from 'react'

import { useObserverSelector } from '@/app-core/observing/useObserverSelector'

import { usePaymentData } from './usePaymentData'

/**
 * Settings that come with a way to pay, for `LoadedContent`. Without them a screen has nothing to show:
 * the app looks for them once more, and then says that something is wrong.
 */
export function useTypeSettings<Settings>(find: () => Settings | null | undefined) {
  const { query } = usePaymentData()
  const settings = useObserverSelector(find) ?? undefined
  const { data: isLoaded, isFetching, refetch } = query
  const isMissing = Boolean(isLoaded) && !isFetching && settings === undefined

  const isAskedAgain = useRef(false)
  const [isKnownToMiss, setKnownToMiss] = useState(false)
  useEffect(() => {
    if (!isMissing || isAskedAgain.current) return
    isAskedAgain.current = true
    void refetch().then(() => setKnownToMiss(true))
  }, [isMissing, refetch])

  return {
    ...query,
    data: isLoaded && settings,
    error: isLoaded && !isKnownToMiss ? null : query.error,
  }
}
