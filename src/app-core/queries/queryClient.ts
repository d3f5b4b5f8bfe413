import { focusManager, onlineManager, QueryClient } from '@tanstack/react-query'
import { AppState } from 'react-native'

import { watchNetworkState } from '@/device/network-state'
import type { NetworkState } from '@/device/network-state/types'

/** Holds all server data that screens show, and sends what riders change. */
export const queryClient = new QueryClient({
  // A change never waits for a connection: it would surprise the rider later on, or pay by itself.
  defaultOptions: { mutations: { networkMode: 'always' } },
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
