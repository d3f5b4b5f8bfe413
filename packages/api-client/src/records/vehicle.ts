import type { AccessibilityFeature } from '@quillon/domain-logic/accessibility'
import type { VehicleCapacityType } from '@quillon/domain-logic/vehicle'

import type { StoredRecord } from './storedRecord'
import type { VehicleAssetStatus, VehicleOwner, VehicleStatus } from '../vocabulary/vehicle'

export type Vehicle = StoredRecord & {
  /** The organisation's own name or number for it. */
  identifier: string
  passengerSeats?: number
  licensePlate: string
  make: string
  color: string
  model: string
  photoUrl: string | null
  ownerUserId?: string | null
  ownerType: VehicleOwner
  accessibilityFeatures?: VehicleAccessibilityFeature[]
  status: VehicleStatus
  metadata: Record<string, unknown>
  emissionsRate?: number | null
  capacityType?: VehicleCapacityType
  vehicleTypeId?: string | null
  eamAssetId?: string | null
  providerId?: string | null
  assetStatus: VehicleAssetStatus
}

export type VehicleAccessibilityFeature = {
  type: AccessibilityFeature
  count: number
  /** Seats that the vehicle loses when the feature is used. */
  seatCost: number
  /** Its rider must board first and leave last. */
  requireFirstInLastOut: boolean
}
