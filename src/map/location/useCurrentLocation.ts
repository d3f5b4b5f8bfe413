import { LocationStore } from '@/app-core/location/LocationStore'
import { useObserverSelector } from '@/app-core/observing/useObserverSelector'

import { findRider } from './findRider'

export const useCurrentLocation = () => ({
  isLocationEnabled: useObserverSelector(() => LocationStore.canShowCurrentLocation),
  currentLocation: useObserverSelector(findRider),
})
