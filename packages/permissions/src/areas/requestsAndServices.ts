/*
 * Sorts the permissions for requests, services, fleets, journeys, reviews, time rules, trip groups
 * and GTFS data into named permission sets. Each area is built in three dependent steps: a const
 * object holds the set names, a type of the same name is derived from it, and a call to grouping
 * maps every set name to its permissions. All of this runs once, at module load. No set here pulls
 * in another, so a permission that two sets need is written out in both. The rider set spreads the
 * two GTFS groupings through their active property, so edits to those reach riders too.
 */
import type { EnumValue } from '@quillon/schema/defineEnum'

import { grouping } from '../PermissionSetGrouping'
import { PermissionType as P } from '../PermissionType'

/**
 * The values double as the keys of the object passed to grouping below, so a renamed value has to
 * be renamed there as well. Without "as const" they would widen to plain string, and the derived
 * type could no longer tell one set name from another.
 */
export const CancellationReasonPermissionSet = {
  View: 'cancellation_reason_view',
  Write: 'cancellation_reason_write',
  Delete: 'cancellation_reason_delete',
} as const
/**
 * Sharing the const's name is legal because TypeScript keeps types and values in separate
 * namespaces. An import of this one name therefore serves both uses.
 */
export type CancellationReasonPermissionSet = EnumValue<typeof CancellationReasonPermissionSet>
/**
 * Write does not include view or delete. A role that should manage cancellation reasons in full
 * needs all three sets.
 */
export const cancellationReasonPermissionSetGrouping = grouping<CancellationReasonPermissionSet>(
  'CancellationReason',
  {
    cancellation_reason_view: [P.GET_ANY_CANCELLATION_REASON],
    cancellation_reason_write: [P.POST_ANY_CANCELLATION_REASON],
    cancellation_reason_delete: [P.DELETE_ANY_CANCELLATION_REASON],
  },
)

export const CustomReviewPermissionSet = {
  View: 'custom_review_view',
  Write: 'custom_review_write',
} as const
export type CustomReviewPermissionSet = EnumValue<typeof CustomReviewPermissionSet>
/**
 * The rider set also lists P.GET_ANY_CUSTOM_REVIEW directly, so taking it out of the view set here
 * does not take it away from riders.
 */
export const customReviewPermissionSetGrouping = grouping<CustomReviewPermissionSet>(
  'CustomReview',
  {
    custom_review_view: [P.GET_ANY_CUSTOM_REVIEW],
    custom_review_write: [P.WRITE_ANY_CUSTOM_REVIEW],
  },
)

export const FleetPermissionSet = {
  View: 'fleet_view',
  New: 'fleet_new',
  Edit: 'fleet_edit',
  ForceEdit: 'fleet_force_edit',
} as const
export type FleetPermissionSet = EnumValue<typeof FleetPermissionSet>
/**
 * Creating and editing are independent sets that repeat the configuration, limit and break policy
 * permissions, so a change to those usually belongs in both lists. They are not identical: only
 * fleet_new carries P.WRITE_ANY_OPEN_BOOKING_CONFIGURATION. The force set holds just the force
 * permission and not P.PATCH_ANY_FLEET, so it adds to fleet_edit and does not replace it. The
 * matching reads, such as P.GET_ANY_BREAK_POLICY and P.GET_ANY_FAROVAN_LIMIT, sit in service_view
 * and not in fleet_view.
 */
export const fleetPermissionSetGrouping = grouping<FleetPermissionSet>('Fleet', {
  fleet_view: [P.GET_ANY_FLEET, P.LIST_ANY_FLEET, P.LIST_ANY_CUSTOM_FIELD],
  fleet_new: [
    P.POST_ANY_FLEET,
    P.WRITE_ANY_FAROVAN_CONFIGURATION,
    P.WRITE_ANY_FAROVAN_LIMIT,
    P.WRITE_ANY_OPEN_BOOKING_CONFIGURATION,
    P.POST_ANY_BREAK_POLICY,
    P.PATCH_ANY_BREAK_POLICY,
    P.DELETE_ANY_BREAK_POLICY,
  ],
  fleet_edit: [
    P.PATCH_ANY_FLEET,
    P.WRITE_ANY_FAROVAN_CONFIGURATION,
    P.WRITE_ANY_FAROVAN_LIMIT,
    P.POST_ANY_BREAK_POLICY,
    P.PATCH_ANY_BREAK_POLICY,
    P.DELETE_ANY_BREAK_POLICY,
  ],
  fleet_force_edit: [P.WRITE_ANY_FAROVAN_CONFIGURATION_FORCE],
})

export const GtfsPermissionsSet = { View: 'gtfs_view' } as const
export type GtfsPermissionsSet = EnumValue<typeof GtfsPermissionsSet>
/**
 * The rider set spreads gtfs_view, so a permission added to this list is also given to every
 * rider.
 */
export const gtfsPermissionSetGrouping = grouping<GtfsPermissionsSet>('Gtfs', {
  gtfs_view: [P.LIST_GTFS_STOPS, P.LIST_GTFS_TRIPS, P.LIST_GTFS_VEHICLE_RENTAL_STATIONS],
})

export const GtfsRealtimePermissionSet = {
  ViewVehiclePositions: 'gtfs_realtime_view_vehicle_positions',
} as const
export type GtfsRealtimePermissionSet = EnumValue<typeof GtfsRealtimePermissionSet>
/**
 * Kept apart from the Gtfs grouping, so a role can hold stops and trips without live vehicle
 * positions. Riders receive both, because their set spreads this one as well.
 */
export const gtfsRealtimePermissionSetGrouping = grouping<GtfsRealtimePermissionSet>(
  'GtfsRealtime',
  {
    gtfs_realtime_view_vehicle_positions: [P.GET_GTFS_REALTIME_VEHICLE_POSITIONS],
  },
)

export const JourneyPermissionSet = { View: 'journey_view', Write: 'journey_write' } as const
export type JourneyPermissionSet = EnumValue<typeof JourneyPermissionSet>
/**
 * These are the ANY permissions. Riders get P.GET_OWN_JOURNEY and P.WRITE_OWN_JOURNEY from their
 * own set instead.
 */
export const journeyPermissionSetGrouping = grouping<JourneyPermissionSet>('Journey', {
  journey_view: [P.GET_ANY_JOURNEY],
  journey_write: [P.WRITE_ANY_JOURNEY],
})

export const MatchingOutcomePermissionSet = { View: 'matching_outcome_view' } as const
export type MatchingOutcomePermissionSet = EnumValue<typeof MatchingOutcomePermissionSet>
export const matchingOutcomePermissionSetGrouping = grouping<MatchingOutcomePermissionSet>(
  'MatchingOutcome',
  {
    matching_outcome_view: [P.LIST_ANY_MATCHING_OUTCOMES],
  },
)

export const RequestPermissionSet = {
  Estimate: 'request_estimate',
  EstimateWithOverrides: 'request_estimate_with_overrides',
  CreateUnmatchedRequest: 'request_create_unmatched',
  View: 'request_view',
  ViewDiscounts: 'request_view_discounts',
  ViewRequestPredictions: 'request_view_request_predictions',
  ViewConstraintOverrides: 'request_view_constraint_overrides',
  ViewDailyCounts: 'request_view_daily_counts',
  Write: 'request_write',
  Rematch: 'request_rematch',
  ManualIntervention: 'request_manual_intervention',
  ManualInterventionSalesInfo: 'request_manual_intervention_sales_info',
  ExportRequestRecurrences: 'request_export_request_recurrences',
  WriteRestricted: 'request_write_restricted',
  LockToDuty: 'request_lock_to_duty',
  WriteDenial: 'request_write_denial',
  GetDenial: 'request_get_denial',
  DeleteDenial: 'request_delete_denial',
  WriteDenialType: 'request_write_denial_type',
} as const
export type RequestPermissionSet = EnumValue<typeof RequestPermissionSet>
/**
 * Viewing is split finely: discounts, predictions, constraint overrides and daily counts each have
 * a set outside request_view, so a role with request_view alone has none of them. The sets for
 * writing denials, reading denials and writing denial types all repeat P.GET_ANY_DENIAL_TYPE, so
 * each can look up the types when held alone. Writing a denial does not bring P.GET_ANY_DENIAL,
 * which comes with request_get_denial. The sales info set is passed as unassignable, and its name
 * must match its key exactly.
 */
export const requestPermissionSetGrouping = grouping<RequestPermissionSet>(
  'Request',
  {
    request_estimate: [
      P.GET_ESTIMATE_SERVICES,
      P.GET_ESTIMATE_SERVICES_FROM,
      P.GET_ESTIMATE_SERVICES_TO,
      P.GET_SERVICE_AVAILABILITY,
      P.GET_ANY_ESTIMATE_REQUEST,
      P.GET_JOURNEY_ESTIMATES,
      P.GET_JOURNEY_OPTIONS,
      P.GET_AUTOCOMPLETE_SUGGESTIONS,
      P.GET_PLACE_DETAILS,
    ],
    request_estimate_with_overrides: [P.GET_ANY_ESTIMATE_REQUEST_WITH_OVERRIDES],
    request_create_unmatched: [P.CAN_CREATE_ANY_UNMATCHED_REQUEST],
    request_view: [
      P.LIST_ANY_REQUEST,
      P.GET_ANY_REQUEST,
      P.GET_ANY_REQUEST_VEHICLE,
      P.GET_ANY_REQUEST_SLOTS,
      P.GET_ANY_LAST_REQUEST_VL,
      P.GET_ANY_REQUEST_RECURRENCE,
      P.GET_ANY_REQUEST_INSIGHTS,
      P.LIST_ANY_FAROVAN_RECEIPT,
      P.GET_ANY_FAROVAN_RECEIPT,
      P.GET_ANY_REQUEST_PAYMENT_OPTIONS,
      P.LIST_ANY_CUSTOM_FIELD,
      P.GET_ANY_FILE,
      P.GET_ANY_TRIP_GROUP,
      P.GET_ANY_REQUEST_HISTORY,
      P.GET_ANY_REQUEST_MISBOOKING,
    ],
    request_view_discounts: [P.LIST_ANY_FARE_REDEMPTION],
    request_write: [
      P.POST_ANY_REQUEST,
      P.PATCH_ANY_REQUEST,
      P.IMPORT_ANY_REQUEST,
      P.POST_ANY_REQUEST_CANCELLATION,
      P.WRITE_ANY_REQUEST_RECURRENCE,
      P.IMPORT_ANY_REQUEST_RECURRENCE,
      P.POST_ANY_REQUEST_FARE_ESTIMATE,
      P.GET_GEOCODE,
      P.WRITE_ANY_REQUEST_MISBOOKING,
    ],
    request_write_restricted: [P.WRITE_RESTRICTED_SERVICE_REQUEST],
    request_rematch: [P.POST_ANY_REQUEST_REMATCH],
    request_manual_intervention: [
      P.POST_ANY_REQUEST_NO_SHOW_REVERSAL,
      P.POST_ANY_REQUEST_EDIT_DROPOFF,
      P.POST_ANY_REQUEST_UNMATCH,
      P.POST_ANY_REQUEST_REVERSE_PICKUP,
      P.POST_ANY_REQUEST_REVERSE_DROPOFF,
      P.POST_ANY_REQUEST_DROPOFF_ASAP,
      P.POST_ANY_REQUEST_FORCE_MATCH,
      P.COMPLETE_ANY_SLOT,
      P.POST_ANY_REQUEST_REVERSE_CANCELLATION,
    ],
    request_manual_intervention_sales_info: [P.POST_ANY_DODE_CREATE_LEAD_SCHEDULER],
    request_export_request_recurrences: [P.EXPORT_ANY_REQUEST_RECURRENCE],
    request_view_request_predictions: [P.GET_ANY_REQUEST_PREDICTIONS],
    request_view_constraint_overrides: [
      P.GET_ANY_CONSTRAINT_OVERRIDE_ACTION,
      P.GET_ANY_REQUEST_CONSTRAINT_OVERRIDE,
    ],
    request_view_daily_counts: [P.GET_ANY_DAILY_REQUEST_COUNTS],
    request_lock_to_duty: [P.LOCK_REQUEST_TO_DUTY],
    request_write_denial: [P.WRITE_ANY_DENIAL, P.GET_ANY_DENIAL_TYPE],
    request_get_denial: [P.GET_ANY_DENIAL, P.GET_ANY_DENIAL_TYPE],
    request_delete_denial: [P.DELETE_ANY_DENIAL],
    request_write_denial_type: [P.WRITE_ANY_DENIAL_TYPE, P.GET_ANY_DENIAL_TYPE],
  },
  { unassignable: ['request_manual_intervention_sales_info'] },
)

export const ReviewPermissionSet = { View: 'review_view', New: 'review_new' } as const
export type ReviewPermissionSet = EnumValue<typeof ReviewPermissionSet>
/**
 * No set here edits or deletes a review. Riders use P.GET_OWN_REVIEW and P.POST_OWN_REVIEW from
 * their own set.
 */
export const reviewPermissionSetGrouping = grouping<ReviewPermissionSet>('Review', {
  review_view: [P.GET_ANY_REVIEW],
  review_new: [P.POST_ANY_REVIEW],
})

export const ServicePermissionSet = {
  View: 'service_view',
  Write: 'service_write',
  Delete: 'service_delete',
  Share: 'service_share',
  WriteRoute: 'service_write_route',
  Import: 'service_import',
} as const
export type ServicePermissionSet = EnumValue<typeof ServicePermissionSet>
/**
 * The write set covers the service and what it is built from: stops, zones, zone areas, zone stops
 * and fleet links, including their deletion. Deleting the service itself needs service_delete.
 * Routes are read through service_view but written through service_write_route, and fleet access
 * is listed through service_view but granted or removed through service_share. The import set
 * holds the stop import alone.
 */
export const servicePermissionSetGrouping = grouping<ServicePermissionSet>('Service', {
  service_view: [
    P.GET_ANY_SERVICE,
    P.LIST_ANY_SERVICE,
    P.GET_ANY_FILE,
    P.GET_ANY_STOP,
    P.LIST_ANY_STOP,
    P.GET_ANY_ZONE,
    P.LIST_ANY_ZONE,
    P.GET_ANY_ZONE_STOP,
    P.LIST_ANY_SERVICE_FLEET,
    P.GET_ANY_FLEET_PROVIDER,
    P.LIST_ANY_FLEET_ACCESS,
    P.GET_ANY_ROUTE,
    P.LIST_ANY_ROUTE,
    P.GET_ANY_BREAK_POLICY,
    P.GET_ANY_FAROVAN_CONFIGURATION,
    P.LIST_ANY_FAROVAN_CONFIGURATION,
    P.GET_ANY_FAROVAN_LIMIT,
    P.GET_ANY_OPEN_BOOKING_CONFIGURATION,
    P.GET_ANY_ZONE_AREA,
    P.LIST_ANY_ZONE_AREA,
  ],
  service_write: [
    P.WRITE_ANY_SERVICE,
    P.PATCH_ANY_SERVICE_FLEET,
    P.POST_ANY_SERVICE_FLEET,
    P.DELETE_ANY_SERVICE_FLEET,
    P.POST_ANY_STOP,
    P.PATCH_ANY_STOP,
    P.DELETE_ANY_STOP,
    P.DELETE_ANY_MULTIPLE_STOPS,
    P.POST_ANY_ZONE,
    P.PATCH_ANY_ZONE,
    P.DELETE_ANY_ZONE,
    P.POST_ANY_ZONE_AREA,
    P.PATCH_ANY_ZONE_AREA,
    P.DELETE_ANY_ZONE_AREA,
    P.WRITE_ANY_ZONE_STOP,
    P.DELETE_ANY_ZONE_STOP,
    P.POST_ANY_MATCHING_SIMULATION,
  ],
  service_delete: [P.DELETE_ANY_SERVICE],
  service_share: [P.POST_ANY_FLEET_ACCESS, P.DELETE_ANY_FLEET_ACCESS],
  service_write_route: [P.WRITE_ANY_ROUTE],
  service_import: [P.IMPORT_ANY_STOP],
})

export const TimeRulePermissionSet = {
  View: 'time_rule_view',
  New: 'time_rule_new',
  Edit: 'time_rule_edit',
  Delete: 'time_rule_delete',
} as const
export type TimeRulePermissionSet = EnumValue<typeof TimeRulePermissionSet>
/**
 * Creating and editing map to separate POST and PATCH permissions here, unlike areas such as
 * journeys, where one WRITE permission backs a single write set.
 */
export const timeRulePermissionSetGrouping = grouping<TimeRulePermissionSet>('TimeRule', {
  time_rule_view: [P.GET_ANY_TIME_RULE, P.LIST_ANY_TIME_RULE],
  time_rule_new: [P.POST_ANY_TIME_RULE],
  time_rule_edit: [P.PATCH_ANY_TIME_RULE],
  time_rule_delete: [P.DELETE_ANY_TIME_RULE],
})

export const TripGroupPermissionSet = {
  View: 'trip_group_view',
  Write: 'trip_group_write',
  Delete: 'trip_group_delete',
} as const
export type TripGroupPermissionSet = EnumValue<typeof TripGroupPermissionSet>
/**
 * P.GET_ANY_TRIP_GROUP is also part of request_view, so a role can read trip groups without
 * holding trip_group_view. Removing the view set from such a role does not remove that access.
 */
export const tripGroupPermissionSetGrouping = grouping<TripGroupPermissionSet>('TripGroup', {
  trip_group_view: [P.GET_ANY_TRIP_GROUP],
  trip_group_write: [P.WRITE_ANY_TRIP_GROUP],
  trip_group_delete: [P.DELETE_ANY_TRIP_GROUP],
})
