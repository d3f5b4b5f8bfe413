/** The riders and needs of a trip, each with its count. */
export type { RequestAccessibilityFeature } from '@quillon/domain-logic/accessibility'
export type { RiderCount as RequestRiderType } from '@quillon/domain-logic/rider'
