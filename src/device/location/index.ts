import * as Location from 'expo-location'

import type { DeviceLocation } from './types'

export const deviceLocation: DeviceLocation = {
  getPermission: () => Location.getForegroundPermissionsAsync(),
  requestPermission: () => Location.requestForegroundPermissionsAsync(),
  areServicesEnabled: () => Location.hasServicesEnabledAsync(),
  getLastKnownPosition: (limits) => Location.getLastKnownPositionAsync(limits),
  getCurrentPosition: ({ isHighAccuracy, ...intervals }) =>
    Location.getCurrentPositionAsync({
      ...intervals,
      accuracy: isHighAccuracy ? Location.Accuracy.High : Location.Accuracy.Balanced,
    }),
  getHeading: () => Location.getHeadingAsync(),
}
