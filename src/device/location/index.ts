import * as Location from 'expo-location'

import type { DeviceLocation, Heading, PositionPrecision } from './types'

const toOptions = ({ isHighAccuracy, ...intervals }: PositionPrecision) => ({
  ...intervals,
  accuracy: isHighAccuracy ? Location.Accuracy.High : Location.Accuracy.Balanced,
  // Otherwise Android opens a dialog whenever location by network is off. Closing it counts as a
  // return to the app, which would open it again.
  mayShowUserSettingsDialog: false,
})

/** Android answers only whoever asked for the compass last, so that all who ask at a time share an answer. */
let reading: Promise<Heading> | undefined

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
  getHeading() {
    reading ??= Location.getHeadingAsync().finally(() => (reading = undefined))
    return reading
  },
}
