import { onlineManager } from '@tanstack/react-query'
import { useCallback, useEffect, useState } from 'react'

import { AnalyticsHelper } from '@/app-core/analytics/AnalyticsHelper'
import { EventName } from '@/app-core/analytics/EventName'
import { Logger } from '@/app-core/logging/Logger'
import { pauseAfter } from '@/app-core/poller/patience'
import { Poller } from '@/app-core/poller/Poller'
import { useAppFonts } from '@/design-system/fonts/useAppFonts'
import { loadLanguage } from '@/locales/loadLanguage'

import { InitState } from './InitState'
import { setUpOnce } from './setUpOnce'
import { startSession } from './startSession'

/**
 * Starts the app once the stores are restored, and again with each `retry`. Without a connection it
 * also tries again by itself: ever more rarely, and at once when the phone has one again.
 */
export function useInitHook(hydrated = false) {
  const [attempt, setAttempt] = useState(1)
  const [ended, setEnded] = useState<{ attempt: number; initState: InitState }>({
    attempt: 0,
    initState: InitState.Loading,
  })
  const [areFontsLoaded, fontError] = useAppFonts()
  const [isLanguageLoaded, setLanguageLoaded] = useState(false)

  useEffect(setUpOnce, [])

  useEffect(() => void loadLanguage().then(() => setLanguageLoaded(true)), [])

  useEffect(() => {
    if (fontError) Logger.warn('Failed to load fonts', { error: fontError })
  }, [fontError])

  useEffect(() => {
    if (!hydrated) return
    void startSession().then((initState) => {
      setEnded({ attempt, initState })
      if (initState === InitState.LoggedIn) AnalyticsHelper.track(EventName.AppLoad)
    })
  }, [hydrated, attempt])

  const isStranded = ended.attempt === attempt && ended.initState === InitState.NoConnection
  const retry = useCallback(() => setAttempt((previous) => previous + 1), [])
  useEffect(() => {
    if (!isStranded) return
    const poller = new Poller(retry)
    poller.start(pauseAfter(attempt))
    const stopWaiting = onlineManager.subscribe((isOnline) => isOnline && retry())
    return () => {
      poller.stop()
      stopWaiting()
    }
  }, [isStranded, attempt, retry])

  return {
    initState: ended.initState,
    retry,
    isLoading: ended.attempt !== attempt || (!areFontsLoaded && !fontError) || !isLanguageLoaded,
  }
}
