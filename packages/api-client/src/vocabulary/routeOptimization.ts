/*
 * Declares four closed sets of strings for route optimization: what a duty modification touches,
 * the kind of an override, why a result is invalid and how firm a window boundary is. Each set is
 * exported twice under one name, as a runtime object built by defineEnum and as the type derived
 * from it. A value added to a list therefore reaches the type as well.
 */
import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

export const RouteOptimizationDutyModificationsType = defineEnum([
  'patch',
  'route',
  'slot',
  'vehicle',
  'request',
])
export type RouteOptimizationDutyModificationsType = EnumValue<
  typeof RouteOptimizationDutyModificationsType
>

export const RouteOptimizationOverrideType = defineEnum(['estimate', 'request'])
export type RouteOptimizationOverrideType = EnumValue<typeof RouteOptimizationOverrideType>

/**
 * The second argument gives the members their names, so 'TRAVEL_TIME_VIOLATION' is reached as
 * TravelTimeViolation. A new code goes into the list and the map alike, spelt the same in both.
 */
export const RouteOptimizationInvalidReasonCode = defineEnum(
  [
    'TRAVEL_TIME_VIOLATION',
    'ABSOLUTE_TIME_CONSTRAINT_VIOLATION',
    'RELATIVE_TIME_CONSTRAINT_VIOLATION',
    'PASSENGER_SEAT_VIOLATION',
    'ACCESSIBILITY_FEATURE_VIOLATION',
    'FILO_ACCESSIBILITY_FEATURE_VIOLATION',
    'NO_RETURN_TO_PICKUP_OR_DROPOFF_VIOLATION',
    'SLOT_ORDERING_VIOLATION',
    'SERVICE_CONSTRAINT_VIOLATION',
    'SCHEDULED_TIME_VIOLATION',
  ],
  {
    TravelTimeViolation: 'TRAVEL_TIME_VIOLATION',
    AbsoluteTimeConstraintViolation: 'ABSOLUTE_TIME_CONSTRAINT_VIOLATION',
    RelativeTimeConstraintViolation: 'RELATIVE_TIME_CONSTRAINT_VIOLATION',
    PassengerSeatViolation: 'PASSENGER_SEAT_VIOLATION',
    AccessibilityFeatureViolation: 'ACCESSIBILITY_FEATURE_VIOLATION',
    FiloAccessibilityFeatureViolation: 'FILO_ACCESSIBILITY_FEATURE_VIOLATION',
    NoReturnToPickupOrDropoffViolation: 'NO_RETURN_TO_PICKUP_OR_DROPOFF_VIOLATION',
    SlotOrderingViolation: 'SLOT_ORDERING_VIOLATION',
    ServiceConstraintViolation: 'SERVICE_CONSTRAINT_VIOLATION',
    ScheduledTimeViolation: 'SCHEDULED_TIME_VIOLATION',
  },
)
export type RouteOptimizationInvalidReasonCode = EnumValue<
  typeof RouteOptimizationInvalidReasonCode
>

export const GlobalOptimizationWindowBoundaryType = defineEnum(['hard', 'soft'])
export type GlobalOptimizationWindowBoundaryType = EnumValue<
  typeof GlobalOptimizationWindowBoundaryType
>
