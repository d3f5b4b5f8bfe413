import { LocationStore } from '@/app-core/location/LocationStore'
import { useObserverSelector } from '@/app-core/observing/useObserverSelector'

/** Whether the app may know where the rider is. */
export const useLocationStateVerification = () => ({
  isLocationEnabled: useObserverSelector(() => LocationStore.canShowCurrentLocation),
  isLocationServicesEnabled: useObserverSelector(
    () => LocationStore.isLocationServicesEnabled ?? false,
  ),
  isLocationPermissionGranted: useObserverSelector(() => LocationStore.isGranted()),
  /** Whether only the system's settings can still allow it. */
  isPermissionsRequestBlocked: useObserverSelector(() => LocationStore.isPermissionsRequestBlocked),
})
