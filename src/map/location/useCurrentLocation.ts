import { LocationStore } from '@/app-core/location/LocationStore'
import { useObserverSelector } from '@/app-core/observing/useObserverSelector'

/** The rider's position while the app may know it: a withdrawn permission hides a stored one too. */
export function useCurrentLocation() {
  const isLocationEnabled = useObserverSelector(() => LocationStore.canShowCurrentLocation)
  const position = useObserverSelector(() => LocationStore.currentLocation)
  return { isLocationEnabled, currentLocation: isLocationEnabled ? position : null }
}
