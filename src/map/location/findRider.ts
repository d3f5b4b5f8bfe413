import { LocationStore } from '@/app-core/location/LocationStore'

/** The rider's position while the app may know it: a withdrawn permission hides a stored one too. */
export const findRider = () =>
  LocationStore.canShowCurrentLocation ? LocationStore.currentLocation : null
