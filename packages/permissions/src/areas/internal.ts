// The sets of these areas reach the outside through the tables of all sets alone, so the package's
// index leaves this module out.

import type { EnumValue } from '@quillon/schema/defineEnum'

import { grouping } from '../PermissionSetGrouping'
import { PermissionType as P } from '../PermissionType'

/**
 * The as const keeps both strings as literal types, from which the type below forms its union. The
 * type may share the const's name because TypeScript keeps types and values apart.
 */
export const AccessGrantPermissionSet = {
  View: 'access_grant_view',
  Write: 'access_grant_write',
} as const
export type AccessGrantPermissionSet = EnumValue<typeof AccessGrantPermissionSet>
/**
 * The set is called write but its permission is an UPDATE one, as in the two authorization
 * groupings that follow; search for UPDATE_ANY when looking for these rights.
 */
export const accessGrantPermissionSetGrouping = grouping<AccessGrantPermissionSet>('AccessGrant', {
  access_grant_view: [P.GET_ANY_ACCESS_GRANT],
  access_grant_write: [P.UPDATE_ANY_ACCESS_GRANT],
})

export const AuthorizationGroupMembershipPermissionSet = {
  View: 'authorization_group_membership_view',
  Write: 'authorization_group_membership_write',
} as const
export type AuthorizationGroupMembershipPermissionSet = EnumValue<
  typeof AuthorizationGroupMembershipPermissionSet
>
/**
 * Membership of a group is handled apart from roles, so a role that may change memberships can't
 * change what authorization roles contain through this set.
 */
export const authorizationGroupMembershipPermissionSetGrouping =
  grouping<AuthorizationGroupMembershipPermissionSet>('AuthorizationGroupMembership', {
    authorization_group_membership_view: [P.GET_ANY_AUTHORIZATION_GROUP_MEMBERSHIP],
    authorization_group_membership_write: [P.UPDATE_ANY_AUTHORIZATION_GROUP_MEMBERSHIP],
  })

export const AuthorizationRolePermissionSet = {
  View: 'authorization_role_view',
  Write: 'authorization_role_write',
  Delete: 'authorization_role_delete',
} as const
export type AuthorizationRolePermissionSet = EnumValue<typeof AuthorizationRolePermissionSet>
/**
 * Viewing roles also grants reading permission sets and admins, so a role given this set for the
 * role list can read admin records too. Deleting is not part of writing.
 */
export const authorizationRolePermissionSetGrouping = grouping<AuthorizationRolePermissionSet>(
  'AuthorizationRole',
  {
    authorization_role_view: [
      P.GET_ANY_AUTHORIZATION_ROLE,
      P.GET_ANY_AUTHORIZATION_PERMISSION_SET,
      P.GET_ANY_ADMIN,
    ],
    authorization_role_write: [P.UPDATE_ANY_AUTHORIZATION_ROLE],
    authorization_role_delete: [P.DELETE_ANY_AUTHORIZATION_ROLE],
  },
)

export const DirectorySyncPermissionSet = {
  View: 'directory_sync_view',
  Update: 'directory_sync_update',
  Sync: 'directory_sync_sync',
} as const
export type DirectorySyncPermissionSet = EnumValue<typeof DirectorySyncPermissionSet>
/**
 * Running a sync by hand is separate from changing the mappings. A role can start one without
 * being able to alter what maps to what, and the reverse.
 */
export const directorySyncPermissionSetGrouping = grouping<DirectorySyncPermissionSet>(
  'DirectorySync',
  {
    directory_sync_view: [P.GET_ANY_DIRECTORY_SYNC_MAPPING],
    directory_sync_update: [P.UPDATE_ANY_DIRECTORY_SYNC_MAPPING],
    directory_sync_sync: [P.SYNC_ANY_DIRECTORY_MANUALLY],
  },
)

export const FixedRouteForDisplayPermissionSet = {
  View: 'fixed_route_for_display_view',
  Write: 'fixed_route_for_display_write',
} as const
export type FixedRouteForDisplayPermissionSet = EnumValue<typeof FixedRouteForDisplayPermissionSet>
/**
 * LIST_FIXED_ROUTE lacks the FOR_DISPLAY ending that the other three permissions have, but it
 * belongs to this view set. Writing covers creating and patching; the table has no delete entry.
 */
export const fixedRouteForDisplayPermissionSetGrouping =
  grouping<FixedRouteForDisplayPermissionSet>('FixedRouteForDisplay', {
    fixed_route_for_display_view: [P.GET_FIXED_ROUTE_FOR_DISPLAY, P.LIST_FIXED_ROUTE],
    fixed_route_for_display_write: [
      P.POST_FIXED_ROUTE_FOR_DISPLAY,
      P.PATCH_FIXED_ROUTE_FOR_DISPLAY,
    ],
  })

export const FixedRouteOperationsPermissionSet = {
  View: 'fixed_route_operations_view',
  Write: 'fixed_route_operations_write',
} as const
export type FixedRouteOperationsPermissionSet = EnumValue<typeof FixedRouteOperationsPermissionSet>
/**
 * Access covers the whole fixed-route model at once: there is no set for stops or blocks alone.
 * The two lists mirror each other for 21 resources, from STOP to SETTINGS. Beyond those, the view
 * set adds the GTFS export, making 22, and the write set adds vehicle assignment and demo, making
 * 23. When a resource is added, both lists need an entry, since writing doesn't bring reading with
 * it.
 */
export const fixedRouteOperationsPermissionSetGrouping =
  grouping<FixedRouteOperationsPermissionSet>('FixedRouteOperations', {
    fixed_route_operations_view: [
      P.GET_FIXED_ROUTE_STOP,
      P.GET_FIXED_ROUTE_ROUTE,
      P.GET_FIXED_ROUTE_SERVICE,
      P.GET_FIXED_ROUTE_SERVICE_EXCEPTION_DATE,
      P.GET_FIXED_ROUTE_TRIP_TEMPLATE,
      P.GET_FIXED_ROUTE_STOP_TIME_TEMPLATE,
      P.GET_FIXED_ROUTE_BLOCK,
      P.GET_FIXED_ROUTE_BLOCK_ITEM,
      P.GET_FIXED_ROUTE_BLOCK_ITEM_TRIP,
      P.GET_FIXED_ROUTE_BLOCK_ITEM_DEADHEAD,
      P.GET_FIXED_ROUTE_DEADHEAD,
      P.GET_FIXED_ROUTE_DUTY_PIECE,
      P.GET_FIXED_ROUTE_DUTY,
      P.GET_FIXED_ROUTE_BREAK,
      P.GET_FIXED_ROUTE_SHAPE,
      P.GET_FIXED_ROUTE_DEPOT,
      P.GET_FIXED_ROUTE_SCHEDULE,
      P.GET_FIXED_ROUTE_WORK_RULE,
      P.GET_FIXED_ROUTE_ADJUSTMENT,
      P.GET_FIXED_ROUTE_FARE,
      P.GET_FIXED_ROUTE_SETTINGS,
      P.EXPORT_FIXED_ROUTE_GTFS,
    ],
    fixed_route_operations_write: [
      P.WRITE_FIXED_ROUTE_STOP,
      P.WRITE_FIXED_ROUTE_ROUTE,
      P.WRITE_FIXED_ROUTE_SERVICE,
      P.WRITE_FIXED_ROUTE_SERVICE_EXCEPTION_DATE,
      P.WRITE_FIXED_ROUTE_TRIP_TEMPLATE,
      P.WRITE_FIXED_ROUTE_STOP_TIME_TEMPLATE,
      P.WRITE_FIXED_ROUTE_BLOCK,
      P.WRITE_FIXED_ROUTE_BLOCK_ITEM,
      P.WRITE_FIXED_ROUTE_BLOCK_ITEM_TRIP,
      P.WRITE_FIXED_ROUTE_BLOCK_ITEM_DEADHEAD,
      P.WRITE_FIXED_ROUTE_DEADHEAD,
      P.WRITE_FIXED_ROUTE_DUTY_PIECE,
      P.WRITE_FIXED_ROUTE_DUTY,
      P.WRITE_FIXED_ROUTE_BREAK,
      P.WRITE_FIXED_ROUTE_SHAPE,
      P.WRITE_FIXED_ROUTE_DEPOT,
      P.WRITE_FIXED_ROUTE_SCHEDULE,
      P.WRITE_FIXED_ROUTE_WORK_RULE,
      P.WRITE_FIXED_ROUTE_VEHICLE_ASSIGNMENT,
      P.WRITE_FIXED_ROUTE_DEMO,
      P.WRITE_FIXED_ROUTE_ADJUSTMENT,
      P.WRITE_FIXED_ROUTE_FARE,
      P.WRITE_FIXED_ROUTE_SETTINGS,
    ],
  })

export const NotificationDeliveryPolicyPermissionSet = {
  View: 'notification_delivery_policy_view',
  Write: 'notification_delivery_policy_write',
} as const
export type NotificationDeliveryPolicyPermissionSet = EnumValue<
  typeof NotificationDeliveryPolicyPermissionSet
>
/**
 * Delivery policies are separate from the notification settings of the communication area, and
 * neither grouping's sets include permissions of the other.
 */
export const notificationDeliveryPolicyPermissionSetGrouping =
  grouping<NotificationDeliveryPolicyPermissionSet>('NotificationDeliveryPolicy', {
    notification_delivery_policy_view: [P.GET_ANY_NOTIFICATION_DELIVERY_POLICY],
    notification_delivery_policy_write: [P.WRITE_ANY_NOTIFICATION_DELIVERY_POLICY],
  })

export const ProviderPermissionSet = { View: 'provider_view', Write: 'provider_write' } as const
export type ProviderPermissionSet = EnumValue<typeof ProviderPermissionSet>
/**
 * GET_ANY_PROVIDER is also listed in driver_user_view and vehicle_view, so a role can read
 * providers without having provider_view. Removing this set alone therefore may not end that
 * access. Changing providers is possible only through provider_write among the sets of these
 * areas.
 */
export const providerPermissionSetGrouping = grouping<ProviderPermissionSet>('Provider', {
  provider_view: [P.GET_ANY_PROVIDER],
  provider_write: [P.WRITE_ANY_PROVIDER],
})
