import type { DevicePosition } from '@/device/location/types'

import type { FormerLogin } from '../push/FormerLogins'

/**
 * What the session asks of the stores and services that stand above it or are served by it. The
 * app's wiring hands it over at the start.
 */
export type AccountServices = {
  /** The position when it may be known; never asks the rider. */
  getPosition: () => Promise<DevicePosition | null>
  /** Load what belongs to the signed-in account. They start in this order and run side by side. */
  refresh: readonly ((position: Promise<DevicePosition | null>) => Promise<unknown>)[]
  /** Runs when all of these have ended, for a signed-in rider. */
  afterRefresh: () => void
  /** Ends this device's push notifications for the rider who has signed out of this login. */
  archivePushDevice: (login: FormerLogin) => Promise<void>
  /** Whether the rider may book for others. */
  hasRepresentees: () => boolean
}

export const noAccountServices: AccountServices = {
  getPosition: async () => null,
  refresh: [],
  afterRefresh: () => undefined,
  archivePushDevice: async () => undefined,
  hasRepresentees: () => false,
}
