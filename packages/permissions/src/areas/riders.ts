/*
 * Defines the permission sets that staff roles use to manage riders and their data, and the one
 * large set that riders themselves hold. Staff sets are built mainly from ANY permissions, while
 * the rider set leans on OWN permissions and adds ANY reads for shared data such as services,
 * stops and zones. The rider set is assembled at module load by spreading lists from other
 * groupings, so the imported modules must have finished loading first, and an import cycle back to
 * this module could break that. The group grouping must also stay above the rider one, because a
 * const cannot be read before its declaration has run.
 */
import type { EnumValue } from '@quillon/schema/defineEnum'

import { grouping } from '../PermissionSetGrouping'
import { PermissionType as P } from '../PermissionType'
import { organizationPermissionSetGrouping, userOwnPermissionSetGrouping } from './administration'
import { casePermissionSetGrouping } from './cases'
import { paymentMethodTypePermissionSetGrouping } from './fares'
import { gtfsPermissionSetGrouping, gtfsRealtimePermissionSetGrouping } from './requestsAndServices'

/**
 * As in the other areas, these values are the keys of the grouping below, and "as const" keeps
 * them as literal types.
 */
export const FavoriteLocationPermissionSet = {
  View: 'favorite_location_view',
  Edit: 'favorite_location_edit',
  Delete: 'favorite_location_delete',
  Import: 'favorite_location_import',
} as const
export type FavoriteLocationPermissionSet = EnumValue<typeof FavoriteLocationPermissionSet>
/**
 * Edit holds the WRITE permission, while deleting and importing are granted separately. Riders
 * manage their own favourite locations through the OWN permissions in the rider set, so changes
 * here do not affect them.
 */
export const favoriteLocationPermissionSetGrouping = grouping<FavoriteLocationPermissionSet>(
  'FavoriteLocation',
  {
    favorite_location_view: [P.GET_ANY_FAVORITE_LOCATION],
    favorite_location_edit: [P.WRITE_ANY_FAVORITE_LOCATION],
    favorite_location_delete: [P.DELETE_ANY_FAVORITE_LOCATION],
    favorite_location_import: [P.IMPORT_ANY_FAVORITE_LOCATION],
  },
)

/**
 * The Own names cover a person's own membership and are consumed by the rider set below. The other
 * membership names are meant for roles that manage the memberships of others.
 */
export const GroupPermissionSet = {
  View: 'group_view',
  Write: 'group_write',
  ViewMembership: 'group_view_membership',
  WriteMembership: 'group_write_membership',
  ViewOwnMembership: 'group_view_own_membership',
  WriteOwnMembership: 'group_write_own_membership',
  ViewCondition: 'group_view_condition',
  WriteCondition: 'group_write_condition',
  ImportMembership: 'group_import_membership',
  ExportMembership: 'group_export_membership',
} as const
export type GroupPermissionSet = EnumValue<typeof GroupPermissionSet>
/**
 * The two membership sets for ANY also contain the OWN permissions of their counterparts. For
 * example, group_view_membership holds both permissions of group_view_own_membership, so a role
 * with the wider set does not need the narrower one. A permission added to an own set should
 * therefore be considered for the wider set too, since nothing links the lists. Deleting a group
 * or a condition comes with the write set, as there is no delete set. Both own sets are passed as
 * unassignable, yet they stay readable through active, which is how riders receive them.
 */
export const groupPermissionSetGrouping = grouping<GroupPermissionSet>(
  'Group',
  {
    group_view: [P.LIST_ANY_GROUP, P.GET_ANY_GROUP],
    group_write: [P.WRITE_ANY_GROUP, P.DELETE_ANY_GROUP],
    group_view_membership: [
      P.GET_ANY_GROUP_MEMBERSHIP,
      P.GET_OWN_GROUP_MEMBERSHIP,
      P.LIST_OWN_GROUP_MEMBERSHIP,
      P.LIST_ANY_CUSTOM_FIELD,
      P.GET_ANY_FILE,
    ],
    // Named twice, and so counted twice in every role that holds the set.
    group_write_membership: [
      P.POST_ANY_GROUP_MEMBERSHIP,
      P.POST_ANY_GROUP_MEMBERSHIP,
      P.PATCH_ANY_GROUP_MEMBERSHIP,
      P.POST_OWN_GROUP_MEMBERSHIP,
      P.PATCH_OWN_GROUP_MEMBERSHIP,
      P.DELETE_OWN_GROUP_MEMBERSHIP,
    ],
    group_view_own_membership: [P.GET_OWN_GROUP_MEMBERSHIP, P.LIST_OWN_GROUP_MEMBERSHIP],
    group_write_own_membership: [
      P.POST_OWN_GROUP_MEMBERSHIP,
      P.PATCH_OWN_GROUP_MEMBERSHIP,
      P.DELETE_OWN_GROUP_MEMBERSHIP,
    ],
    group_view_condition: [P.GET_ANY_GROUP_CONDITION],
    group_write_condition: [P.WRITE_ANY_GROUP_CONDITION, P.DELETE_ANY_GROUP_CONDITION],
    group_import_membership: [P.IMPORT_ANY_GROUP_MEMBERSHIP],
    group_export_membership: [P.EXPORT_ANY_GROUP_MEMBERSHIP],
  },
  { unassignable: ['group_view_own_membership', 'group_write_own_membership'] },
)

export const RiderPermissionSet = { Rider: 'rider' } as const
export type RiderPermissionSet = EnumValue<typeof RiderPermissionSet>
/**
 * The spread lines come first and copy whole sets from other groupings at load time, so adding a
 * permission to gtfs_view or group_view_own_membership also gives it to riders. Spreading does not
 * remove repeats: a permission present in a spread set and also named below would appear twice.
 * Among the permissions named directly, those with ANY in their name are all GET or LIST, while
 * the changes are limited to OWN data or to the photo upload. Keep to that when extending the
 * list, because every rider holds this set. It is passed as unassignable.
 */
export const riderPermissionSetGrouping = grouping<RiderPermissionSet>(
  'Rider',
  {
    rider: [
      ...organizationPermissionSetGrouping.active.organization_view_own,
      ...organizationPermissionSetGrouping.active.organization_view_custom_schemas,
      ...userOwnPermissionSetGrouping.active.user_own_user,
      ...userOwnPermissionSetGrouping.active.user_own_rider,
      ...casePermissionSetGrouping.active.case_submit_own,
      ...casePermissionSetGrouping.active.case_view_own,
      ...casePermissionSetGrouping.active.case_view_own_appointments,
      ...casePermissionSetGrouping.active.case_write_own_appointments,
      ...paymentMethodTypePermissionSetGrouping.active.payment_method_type_view,
      ...groupPermissionSetGrouping.active.group_write_own_membership,
      ...groupPermissionSetGrouping.active.group_view_own_membership,
      ...gtfsPermissionSetGrouping.active.gtfs_view,
      ...gtfsRealtimePermissionSetGrouping.active.gtfs_realtime_view_vehicle_positions,
      // Onboarding flow list, reviews, promo allocations, services, announcements
      P.LIST_ANY_RIDER_ONBOARDING_FLOW,
      P.GET_OWN_REVIEW,
      P.POST_OWN_REVIEW,
      P.GET_OWN_PROMO_ALLOCATION,
      P.POST_OWN_PROMO_ALLOCATION,
      P.GET_ANY_SERVICE,
      P.LIST_ANY_SERVICE,
      P.GET_ANY_ANNOUNCEMENT,
      P.LIST_ACTIVE_ANNOUNCEMENT,
      // Own requests
      P.GET_OWN_REQUEST,
      P.POST_OWN_REQUEST,
      P.POST_OWN_REQUEST_CANCELLATION,
      P.POST_OWN_REQUEST_FARE_ESTIMATE,
      P.PATCH_OWN_REQUEST,
      P.GET_OWN_LAST_REQUEST_VL,
      P.GET_OWN_REQUEST_VEHICLE,
      P.GET_OWN_REQUEST_SLOTS,
      P.GET_OWN_REQUEST_INSIGHTS,
      P.GET_OWN_REQUEST_PAYMENT_OPTIONS,
      P.GET_OWN_REQUEST_PREDICTIONS,
      P.CAN_CREATE_OWN_UNMATCHED_REQUEST,
      // Vehicles, duties, stops, zones, photo upload
      P.GET_ANY_VEHICLE,
      P.GET_OWN_VEHICLE,
      P.WRITE_OWN_VEHICLE,
      P.LIST_OWN_DUTY,
      P.GET_ANY_STOP,
      P.LIST_ANY_STOP,
      P.GET_ANY_ZONE,
      P.LIST_ANY_ZONE,
      P.POST_UPLOAD_PHOTO,
      // Estimates and journeys
      P.GET_ESTIMATE_SERVICES,
      P.GET_ESTIMATE_SERVICES_FROM,
      P.GET_ESTIMATE_SERVICES_TO,
      P.GET_SERVICE_AVAILABILITY,
      P.GET_OWN_ESTIMATE_REQUEST,
      P.GET_JOURNEY_ESTIMATES,
      P.GET_JOURNEY_OPTIONS,
      P.GET_OWN_JOURNEY,
      P.WRITE_OWN_JOURNEY,
      // Payment methods, wallet, collection calls, charges
      P.POST_OWN_STRIPE_TOKEN,
      P.POST_OWN_STRIPE_SESSION,
      P.POST_OWN_STRIPE_SETUP_INTENT,
      P.POST_OWN_NIMOCA_ID,
      P.POST_OWN_WALLET,
      P.LIST_OWN_WALLET_TRANSACTION,
      P.WRITE_OWN_WALLET_AUTO_TOP_UP,
      P.DELETE_OWN_WALLET_AUTO_TOP_UP,
      P.GET_OWN_PAYMENT_METHOD,
      P.DELETE_OWN_PAYMENT_METHOD,
      P.POST_OWN_PAY_COLLECTION_CALL,
      P.GET_OWN_PAY_COLLECTION_CALL,
      P.GET_OWN_CHARGE,
      // Favourite locations, groups, connected accounts, devices
      P.GET_OWN_FAVORITE_LOCATION,
      P.WRITE_OWN_FAVORITE_LOCATION,
      P.DELETE_OWN_FAVORITE_LOCATION,
      P.GET_ANY_GROUP,
      P.GET_OWN_CONNECTED_ACCOUNT,
      P.DELETE_OWN_CONNECTED_ACCOUNT,
      P.LIST_OWN_DEVICE,
      P.WRITE_OWN_DEVICE,
      P.DELETE_OWN_DEVICE,
      // Fare passes, tips, charges
      P.GET_OWN_FARE_PASS_ALLOCATION,
      P.POST_OWN_FARE_PASS_ALLOCATION,
      P.GET_ANY_FARE_PASS,
      P.GET_OWN_TIP,
      P.POST_OWN_TIP,
      P.GET_ANY_TIP_POLICY,
      P.POST_OWN_CHARGE,
      // Place search
      P.GET_AUTOCOMPLETE_SUGGESTIONS,
      P.GET_PLACE_DETAILS,
      P.GET_REVERSE_GEOCODE,
      // Fleet agreements, tickets, zone stops, recurrences
      P.GET_OWN_USER_FLEET_AGREEMENT,
      P.POST_OWN_USER_FLEET_AGREEMENT,
      P.DELETE_OWN_USER_FLEET_AGREEMENT,
      P.GET_OWN_TICKET_INSTANCE,
      P.WRITE_OWN_TICKET_INSTANCE,
      P.GET_ANY_ZONE_STOP,
      P.GET_OWN_REQUEST_RECURRENCE,
      P.WRITE_OWN_REQUEST_RECURRENCE,
      // Shapes, representation, custom links and reviews, fixed routes
      P.LIST_ROUTE_SHAPES,
      P.LIST_DIRECTION_SHAPES,
      P.GET_OWN_RIDER_REPRESENTEE,
      P.WRITE_OWN_RIDER_REPRESENTEE,
      P.WRITE_OWN_RIDER_REPRESENTATIVE,
      P.GET_ANY_CUSTOM_LINK,
      P.GET_ANY_CUSTOM_REVIEW,
      P.LIST_FIXED_ROUTE_DIRECTION_SHAPES,
      P.GET_FIXED_ROUTE_DIRECTION_SHAPE,
      P.LIST_FIXED_ROUTE,
      P.LIST_FIXED_ROUTE_SHAPES,
    ],
  },
  { unassignable: ['rider'] },
)
/**
 * This is the same object as the grouping's active property and not a copy. The flat list of rider
 * permissions is riderPermissionSets.rider.
 */
export const riderPermissionSets = riderPermissionSetGrouping.active

export const RiderDriverRestrictionPermissionSet = {
  View: 'rider_driver_restriction_view',
  Create: 'rider_driver_restriction_create',
  Delete: 'rider_driver_restriction_delete',
} as const
export type RiderDriverRestrictionPermissionSet = EnumValue<
  typeof RiderDriverRestrictionPermissionSet
>
/**
 * Restrictions between riders and drivers are created or deleted, with no set for editing. Each
 * set holds one permission, so a role that replaces a restriction needs both create and delete.
 */
export const riderDriverRestrictionPermissionSetGrouping =
  grouping<RiderDriverRestrictionPermissionSet>('RiderDriverRestriction', {
    rider_driver_restriction_view: [P.GET_ANY_RIDER_DRIVER_RESTRICTION],
    rider_driver_restriction_create: [P.POST_ANY_RIDER_DRIVER_RESTRICTION],
    rider_driver_restriction_delete: [P.DELETE_ANY_RIDER_DRIVER_RESTRICTION],
  })

/**
 * The values leave out the word flow that the type and grouping names carry. Code that compares
 * set names as strings has to use 'rider_onboarding_view', not a form derived from the const's
 * name.
 */
export const RiderOnboardingFlowPermissionSet = {
  View: 'rider_onboarding_view',
  Write: 'rider_onboarding_write',
} as const
export type RiderOnboardingFlowPermissionSet = EnumValue<typeof RiderOnboardingFlowPermissionSet>
/**
 * P.LIST_ANY_RIDER_ONBOARDING_FLOW is also named in the rider set, so riders can list the flows
 * without holding the view set.
 */
export const riderOnboardingFlowPermissionSetGrouping = grouping<RiderOnboardingFlowPermissionSet>(
  'RiderOnboardingFlow',
  {
    rider_onboarding_view: [P.LIST_ANY_RIDER_ONBOARDING_FLOW],
    rider_onboarding_write: [P.WRITE_ANY_RIDER_ONBOARDING_FLOW],
  },
)
/**
 * Shortcut to the active map, as with riderPermissionSets. It points at the same object, so both
 * routes give the same lists.
 */
export const riderOnboardingFlowPermissionSets = riderOnboardingFlowPermissionSetGrouping.active

export const RiderRepresentativePermissionSet = {
  View: 'rider_representative_view',
  Write: 'rider_representative_write',
} as const
export type RiderRepresentativePermissionSet = EnumValue<typeof RiderRepresentativePermissionSet>
/**
 * These permissions act on the representatives of any rider. Riders handle their own side through
 * P.WRITE_OWN_RIDER_REPRESENTATIVE and the two REPRESENTEE permissions in the rider set.
 */
export const riderRepresentativePermissionSetGrouping = grouping<RiderRepresentativePermissionSet>(
  'RiderRepresentative',
  {
    rider_representative_view: [P.GET_ANY_RIDER_REPRESENTATIVE],
    rider_representative_write: [P.WRITE_ANY_RIDER_REPRESENTATIVE],
  },
)

export const RiderRiderRestrictionPermissionSet = {
  View: 'rider_rider_restriction_view',
  Create: 'rider_rider_restriction_create',
  Delete: 'rider_rider_restriction_delete',
} as const
export type RiderRiderRestrictionPermissionSet = EnumValue<
  typeof RiderRiderRestrictionPermissionSet
>
/**
 * Follows the same view, create and delete split as the restrictions between riders and drivers,
 * but with its own permissions. A role that handles both kinds needs the sets of both groupings.
 */
export const riderRiderRestrictionPermissionSetGrouping =
  grouping<RiderRiderRestrictionPermissionSet>('RiderRiderRestriction', {
    rider_rider_restriction_view: [P.GET_ANY_RIDER_RIDER_RESTRICTION],
    rider_rider_restriction_create: [P.POST_ANY_RIDER_RIDER_RESTRICTION],
    rider_rider_restriction_delete: [P.DELETE_ANY_RIDER_RIDER_RESTRICTION],
  })

export const RiderUserPermissionSet = {
  View: 'rider_user_view',
  New: 'rider_user_new',
  Edit: 'rider_user_edit',
  Archive: 'rider_user_archive',
  Delete: 'rider_user_delete',
  Import: 'rider_user_import',
  Export: 'rider_user_export',
  SetPhonePin: 'rider_user_set_phone_pin',
} as const
export type RiderUserPermissionSet = EnumValue<typeof RiderUserPermissionSet>
/**
 * Reading a phone PIN comes with rider_user_view, while setting one needs
 * rider_user_set_phone_pin. Photo and file uploads belong to rider_user_edit, so a role with only
 * rider_user_new can create a rider but gets no upload permission from this grouping. Archiving
 * and deleting are separate sets, and the delete set covers both single and bulk deletion. The
 * view set also carries custom field and file reads, which other view sets such as request_view
 * repeat, so that each works when held alone.
 */
export const riderUserPermissionSetGrouping = grouping<RiderUserPermissionSet>('RiderUser', {
  rider_user_view: [
    P.GET_ANY_RIDER,
    P.LIST_ANY_RIDER,
    P.GET_RIDER_PHONE_PIN,
    P.LIST_ANY_CUSTOM_FIELD,
    P.GET_ANY_FILE,
  ],
  rider_user_new: [P.POST_ANY_RIDER],
  rider_user_edit: [
    P.PATCH_ANY_RIDER,
    P.POST_UPLOAD_PHOTO,
    P.POST_ANY_FILE,
    P.POST_RIDER_PHONE_ADD_SAFELIST,
  ],
  rider_user_archive: [P.ARCHIVE_ANY_RIDER],
  rider_user_delete: [P.DELETE_ANY_RIDER, P.DELETE_ANY_MULTIPLE_RIDERS],
  rider_user_import: [P.IMPORT_ANY_RIDER],
  rider_user_export: [P.EXPORT_ANY_RIDER],
  rider_user_set_phone_pin: [P.POST_RIDER_PHONE_PIN],
})

export const RiderVehicleTypeRestrictionPermissionSet = {
  View: 'rider_vehicle_type_restriction_view',
  Write: 'rider_vehicle_type_restriction_write',
  Delete: 'rider_vehicle_type_restriction_delete',
} as const
export type RiderVehicleTypeRestrictionPermissionSet = EnumValue<
  typeof RiderVehicleTypeRestrictionPermissionSet
>
/**
 * Unlike the two restriction groupings above, this one has a write set backed by a single WRITE
 * permission in place of a create set backed by POST.
 */
export const riderVehicleTypeRestrictionPermissionSetGrouping =
  grouping<RiderVehicleTypeRestrictionPermissionSet>('RiderVehicleTypeRestriction', {
    rider_vehicle_type_restriction_view: [P.GET_ANY_RIDER_VEHICLE_TYPE_RESTRICTION],
    rider_vehicle_type_restriction_write: [P.WRITE_ANY_RIDER_VEHICLE_TYPE_RESTRICTION],
    rider_vehicle_type_restriction_delete: [P.DELETE_ANY_RIDER_VEHICLE_TYPE_RESTRICTION],
  })

export const UserFleetAgreementPermissionSet = {
  View: 'user_fleet_agreement_view',
  New: 'user_fleet_agreement_new',
  Delete: 'user_fleet_agreement_delete',
  DeleteAll: 'user_fleet_agreement_delete_all',
} as const
export type UserFleetAgreementPermissionSet = EnumValue<typeof UserFleetAgreementPermissionSet>
/**
 * Creating an agreement and sending it are granted together. The delete_all set holds its own
 * DELETE_ALL permission and does not include P.DELETE_ANY_USER_FLEET_AGREEMENT, so a role that
 * needs both kinds of deletion must hold both sets. Riders get, post and delete their own
 * agreements through the rider set.
 */
export const userFleetAgreementPermissionSetGrouping = grouping<UserFleetAgreementPermissionSet>(
  'UserFleetAgreement',
  {
    user_fleet_agreement_view: [P.GET_ANY_USER_FLEET_AGREEMENT],
    user_fleet_agreement_new: [
      P.POST_ANY_USER_FLEET_AGREEMENT,
      P.POST_ANY_USER_FLEET_AGREEMENT_SEND,
    ],
    user_fleet_agreement_delete: [P.DELETE_ANY_USER_FLEET_AGREEMENT],
    user_fleet_agreement_delete_all: [P.DELETE_ALL_USER_FLEET_AGREEMENT],
  },
)
