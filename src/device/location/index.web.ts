import { buildPoint, type Point } from '@quillon/geometry/geoJson'
import { distance } from '@quillon/geometry/measures'

import type { DeviceLocation, DevicePosition, LocationPermission } from './types'

/** Some browsers allow a single use and still report the permission as "prompt". */
let wasGranted = false

const readStatus = async () => navigator.permissions?.query({ name: 'geolocation' })

async function getPermission(): Promise<LocationPermission> {
  const status = await readStatus()
  return {
    granted: status?.state === 'granted' || (status?.state !== 'denied' && wasGranted),
    canAskAgain: status?.state !== 'denied',
  }
}

/** The fields of the browser's object are getters, which spreading or JSON would leave out. */
function toPosition({ coords, timestamp }: GeolocationPosition): DevicePosition {
  const { latitude, longitude, accuracy, altitude, altitudeAccuracy, heading, speed } = coords
  return {
    coords: { latitude, longitude, accuracy, altitude, altitudeAccuracy, heading, speed },
    timestamp,
  }
}

async function getCurrentPosition(options?: PositionOptions): Promise<DevicePosition> {
  const position = await new Promise<GeolocationPosition>((resolve, reject) =>
    navigator.geolocation.getCurrentPosition(resolve, reject, { timeout: 10_000, ...options }),
  )
  wasGranted = true
  return toPosition(position)
}

export const deviceLocation: DeviceLocation = {
  getPermission,

  async requestPermission() {
    const status = await readStatus()
    // The position itself may take long after the rider's answer.
    const answer = new Promise((resolve) => {
      status?.addEventListener('change', resolve, { once: true })
    })
    // Only asking for a position makes the browser ask the rider.
    await Promise.race([answer, getCurrentPosition().catch(() => undefined)])
    return getPermission()
  },

  // Browsers tell no position to pages that come without encryption.
  areServicesEnabled: async () => isSecureContext && 'geolocation' in navigator,

  // Browsers have no call for it; `maximumAge` below lets them reuse a recent position.
  getLastKnownPosition: async () => null,
  getCurrentPosition: ({ isHighAccuracy, timeInterval }) =>
    getCurrentPosition({ enableHighAccuracy: isHighAccuracy, maximumAge: timeInterval }),

  async watchPosition({ isHighAccuracy, distanceInterval, timeInterval }, onPosition, onError) {
    let last: Point | undefined
    const watch = navigator.geolocation.watchPosition(
      (position) => {
        // Browsers tell one every second, and of a rider who stands still a slightly different one.
        const place = buildPoint(position.coords.longitude, position.coords.latitude)
        if (last && distance(last, place, { round: false }) < distanceInterval) return
        last = place
        onPosition(toPosition(position))
      },
      onError,
      { enableHighAccuracy: isHighAccuracy, maximumAge: timeInterval },
    )
    return () => navigator.geolocation.clearWatch(watch)
  },

  getHeading: async () => ({ trueHeading: -1 }),
}
