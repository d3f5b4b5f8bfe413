import type { FleetStatus, FleetType } from '../vocabulary/fleet'

export type FleetStub = {
  id: string
  name: string
  /** Shown to riders in place of `name`. */
  externalName?: string
  type: FleetType
  status: FleetStatus
  logoUrl: string | null
  termsUrl: string | null
  supportUrl: string | null
  /** Riders must accept the outside fleet's terms first. */
  agreementRequired: boolean
  configurationId?: string | null
  /** Seconds that a driver waits at a pickup before escalating. */
  driverWaitTimeThreshold: number
}
