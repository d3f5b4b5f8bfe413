import type { AccessibilityFeature } from '@quillon/domain-logic/accessibility'
import type { RiderType } from '@quillon/domain-logic/rider'

/**
 * How many of an accessibility feature or rider type a trip may have: a `min` above 0 requires it,
 * 0 at both ends forbids it.
 */
export type Approval =
  | { type: 'accessibilityFeature'; fields: Bounds<AccessibilityFeature> }
  | { type: 'riderType'; fields: Bounds<RiderType> }

type Bounds<Type> = { type: Type; min: number; max: number | null }
