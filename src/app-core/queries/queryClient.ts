import { focusManager, onlineManager, QueryClient } from '@tanstack/react-query'
import { AxiosError } from 'axios'
import { AppState } from 'react-native'

import { isHttpClientError, isHttpErrorInRange } from '@quillon/http-client-utils/HttpClientError'

import { watchNetworkState } from '@/device/network-state'
import type { NetworkState } from '@/device/network-state/types'

import { isAnswerMissing } from '../errors/actionErrors'

const mostRetries = 3

/** A refusal stands, and who has waited for the whole of a call's time shall not wait for it again. */
export function isWorthAnotherTry(error: unknown): boolean {
  const { ECONNABORTED, ETIMEDOUT } = AxiosError
  const hasTimedOut =
    isHttpClientError(error) && [ECONNABORTED, ETIMEDOUT].includes(error.code ?? '')
  const isRefused = isHttpErrorInRange(error, { min: 400, max: 499 }) && !isAnswerMissing(error)
  return !hasTimedOut && !isRefused
}

/** Holds all server data that screens show, and sends what riders change. */
export const queryClient = new QueryClient({
  defaultOptions: {
    queries: { retry: (failures, error) => failures < mostRetries && isWorthAnotherTry(error) },
    // A change never waits for a connection: it would surprise the rider later on, or pay by itself.
    mutations: { networkMode: 'always' },
  },
})

export const isOnline = ({ isConnected, isInternetReachable }: NetworkState) =>
  isConnected ?? isInternetReachable ?? true

onlineManager.setEventListener((setOnline) =>
  watchNetworkState((state) => setOnline(isOnline(state))),
)

// Nothing is fetched while the app is in the background.
focusManager.setEventListener((setFocused) => {
  const subscription = AppState.addEventListener('change', (state) =>
    setFocused(state === 'active'),
  )
  return () => subscription.remove()
})
