import type { AccessibilityFeature } from '@quillon/domain-logic/accessibility'
import type { RiderType } from '@quillon/domain-logic/rider'

/** What the services that can carry the planned trip let the rider set. */
export type ServiceData = {
  availableRiderTypes: RiderType[]
  availableAccessibilityFeatures: AccessibilityFeature[]
  /** Absent when there is no limit. */
  maxRiders?: number
  /** Some service can be booked ahead. */
  allowScheduling: boolean
}
