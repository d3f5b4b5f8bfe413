import type { DeviceLocation, DevicePosition, LocationPermission } from './types'

/** Some browsers grant single uses and go on calling the permission undecided. */
let wasGranted = false

async function getPermission(): Promise<LocationPermission> {
  const status = await navigator.permissions?.query({ name: 'geolocation' })
  return {
    granted: status?.state === 'granted' || (status?.state !== 'denied' && wasGranted),
    canAskAgain: status?.state !== 'denied',
  }
}

async function getCurrentPosition(options?: PositionOptions): Promise<DevicePosition> {
  const { coords, timestamp } = await new Promise<GeolocationPosition>((resolve, reject) =>
    navigator.geolocation.getCurrentPosition(resolve, reject, { timeout: 10_000, ...options }),
  )
  wasGranted = true
  const { latitude, longitude, accuracy, altitude, altitudeAccuracy, heading, speed } = coords
  return {
    coords: { latitude, longitude, accuracy, altitude, altitudeAccuracy, heading, speed },
    timestamp,
  }
}

export const deviceLocation: DeviceLocation = {
  getPermission,

  async requestPermission() {
    // Only asking for a position makes the browser ask the rider.
    await getCurrentPosition().catch(() => undefined)
    return getPermission()
  },

  // Browsers tell no position to pages that come without encryption.
  areServicesEnabled: async () => isSecureContext && 'geolocation' in navigator,

  // The browser keeps it to itself, and gives it as the current one while it is young.
  getLastKnownPosition: async () => null,
  getCurrentPosition: ({ isHighAccuracy, timeInterval }) =>
    getCurrentPosition({ enableHighAccuracy: isHighAccuracy, maximumAge: timeInterval }),

  getHeading: async () => ({ trueHeading: -1 }),
}
