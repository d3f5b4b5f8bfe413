import type { WatchNetworkState } from './types'

export const watchNetworkState: WatchNetworkState = (onChange) => {
  const tell = () => onChange({ isConnected: navigator.onLine, isInternetReachable: null })
  window.addEventListener('online', tell)
  window.addEventListener('offline', tell)
  return () => {
    window.removeEventListener('online', tell)
    window.removeEventListener('offline', tell)
  }
}
