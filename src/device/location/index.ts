import * as Location from 'expo-location'

import type { DeviceLocation, PositionPrecision } from './types'

const toOptions = ({ isHighAccuracy, ...intervals }: PositionPrecision) => ({
  ...intervals,
  accuracy: isHighAccuracy ? Location.Accuracy.High : Location.Accuracy.Balanced,
  // Android would ask to switch on the position by network, again at each return to the app; the
  // dialog's own end is such a return.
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
