export type LocationPermission = {
  granted: boolean
  /** False when the system would no longer show its prompt. */
  canAskAgain: boolean
}

export type DevicePosition = {
  /** Degrees, metres, metres a second; null where the device can't tell. */
  coords: {
    latitude: number
    longitude: number
    accuracy: number | null
    altitude: number | null
    altitudeAccuracy: number | null
    heading: number | null
    speed: number | null
  }
  /** Time of the fix in Unix milliseconds. */
  timestamp: number
}

/** How exact and how frequent positions are. */
export type PositionPrecision = {
  isHighAccuracy: boolean
  /** Metres and milliseconds between two positions of a watch. */
  distanceInterval: number
  timeInterval: number
}

/** A compass reading. */
export type Heading = {
  /** Degrees clockwise from true north, or -1 when the device can't tell. */
  trueHeading: number
}

/** Where the device is, and whether the app may know. */
export type DeviceLocation = {
  getPermission: () => Promise<LocationPermission>
  /** Shows the system's prompt, unless the rider has decided already. */
  requestPermission: () => Promise<LocationPermission>
  /** Whether location is switched on for the whole device. */
  areServicesEnabled: () => Promise<boolean>
  /** The last position, if it is young and exact enough (milliseconds, metres). */
  getLastKnownPosition: (limits: {
    maxAge: number
    requiredAccuracy: number
  }) => Promise<DevicePosition | null>
  getCurrentPosition: (options: PositionPrecision) => Promise<DevicePosition>
  /**
   * Tells each new position until the function that it gives is called. An error ends the watch,
   * which must then be begun anew.
   */
  watchPosition: (
    options: PositionPrecision,
    onPosition: (position: DevicePosition) => void,
    onError: (reason: unknown) => void,
  ) => Promise<() => void>
  getHeading: () => Promise<Heading>
}
