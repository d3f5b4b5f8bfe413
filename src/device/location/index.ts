import * as Location from 'expo-location'

import type { DeviceLocation, PositionPrecision } from './types'

const toOptions = ({ isHighAccuracy, ...intervals }: PositionPrecision) => ({
  ...intervals,
  accuracy: isHighAccuracy ? Location.Accuracy.High : Location.Accuracy.Balanced,
  // Otherwise Android opens a dialog whenever location by network is off. Closing it counts as a
  // return to the app, which would open it again.
  mayShowUserSettingsDialog: false,
})

export const deviceLocation: DeviceLocation = {
  getPermission: () => Location.getForegroundPermissionsAsync(),
  requestPermission: () => Location.requestForegroundPermissionsAsync(),
  areServicesEnabled: () => Location.hasServicesEnabledAsync(),
  getLastKnownPosition: (limits) => Location.getLastKnownPositionAsync(limits),
  getCurrentPosition: (options) => Location.getCurrentPositionAsync(toOptions(options)),
  async watchPosition(options, onPosition, onError) {
    const watch = await Location.watchPositionAsync(toOptions(options), onPosition, onError)
    return () => watch.remove()
  },
  getHeading: () => Location.getHeadingAsync(),
}
