/*
 * Declares the permission sets for administering the platform and the permissions that each one
 * grants. An area has a constant with its set names, a type derived from that constant and a
 * grouping built by `grouping`. The groupings are plain data made once, when the module loads, so
 * the lists spread in from other modules must be ready by then. The derived type ties the pieces
 * together: a set name without a permission list, or a misspelled one, fails to compile. Sets
 * marked `unassignable` cannot be put into a role by an administrator.
 */
import type { EnumValue } from '@quillon/schema/defineEnum'

import { grouping } from '../PermissionSetGrouping'
import { PermissionType as P } from '../PermissionType'
import { portalBasePermissions } from './portalBasePermissions'
import { reviewPermissionSetGrouping } from './requestsAndServices'

/**
 * `as const` keeps the values as literals. Without it they would widen to `string`, and the
 * grouping below would accept any key.
 */
export const AdminUserPermissionSet = {
  View: 'admin_user_view',
  New: 'admin_user_new',
  Edit: 'admin_user_edit',
  Delete: 'admin_user_delete',
  Import: 'admin_user_import',
  EditOwn: 'admin_user_edit_own',
} as const
/**
 * A union of the values, not of the member names: `'admin_user_view'` belongs to it, `'View'` does
 * not.
 */
export type AdminUserPermissionSet = EnumValue<typeof AdminUserPermissionSet>
/**
 * Each set grants only what it lists, so `admin_user_edit` alone does not bring the right to read
 * administrators. The upload permissions appear in both edit sets so that either works without the
 * other.
 */
export const adminUserPermissionSetGrouping = grouping<AdminUserPermissionSet>('AdminUser', {
  admin_user_view: [
    P.GET_ANY_ADMIN,
    P.GET_ANY_AUTHORIZATION_GROUP,
    P.GET_ANY_AUTHORIZATION_ROLE,
    P.GET_ANY_AUTHORIZATION_PERMISSION_SET,
  ],
  admin_user_new: [P.POST_ANY_ADMIN],
  admin_user_edit: [P.PATCH_ANY_ADMIN, P.POST_UPLOAD_PHOTO, P.POST_ANY_FILE],
  admin_user_delete: [P.DELETE_ANY_ADMIN],
  admin_user_import: [P.IMPORT_ANY_ADMIN],
  admin_user_edit_own: [
    P.GET_OWN_ADMIN,
    P.PATCH_OWN_ADMIN,
    P.GET_OWN_USER,
    P.PATCH_OWN_USER,
    P.DELETE_OWN_USER,
    P.POST_UPLOAD_PHOTO,
    P.POST_ANY_FILE,
    P.LIST_OWN_ALERT_SUBSCRIPTION,
    P.POST_OWN_ALERT_SUBSCRIPTION,
    P.DELETE_OWN_ALERT_SUBSCRIPTION,
  ],
})

export const ApiKeyPermissionSet = {
  View: 'api_key_view',
  Write: 'api_key_write',
  Delete: 'api_key_delete',
  KeyUser: 'api_key_user',
} as const
export type ApiKeyPermissionSet = EnumValue<typeof ApiKeyPermissionSet>
/**
 * `api_key_user` starts with everything in `review_new`, so a permission added to that set also
 * reaches this one. It is the only set here that administrators cannot assign; the three for
 * managing keys stay available to roles.
 */
export const apiKeyPermissionSetGrouping = grouping<ApiKeyPermissionSet>(
  'ApiKey',
  {
    api_key_view: [P.GET_ANY_API_KEY],
    api_key_write: [P.WRITE_ANY_API_KEY],
    api_key_delete: [P.DELETE_ANY_API_KEY],
    api_key_user: [
      ...reviewPermissionSetGrouping.active.review_new,
      P.POST_DOPS_COMPLETE_SLOT,
      P.POST_DOPS_COMPLETE_DUTY,
      P.POST_DOPS_START_DRIVER_BREAK,
      P.POST_ANY_DUTY_AV_STATE,
      P.POST_ANY_DUTY_VL,
      P.TESTING_API_ACCESS,
      P.GENERATE_OWN_USER_ORG_TOKENS,
      P.GENERATE_ANY_USER_ORG_TOKENS,
    ],
  },
  { unassignable: ['api_key_user'] },
)

export const AppPermissionSet = {
  View: 'app_view',
  Manage: 'app_manage',
  AppInstallationView: 'app_installation_view',
  AppInstallationManage: 'app_installation_manage',
} as const
export type AppPermissionSet = EnumValue<typeof AppPermissionSet>
/**
 * All four sets are unassignable, so a new set also has to be named in that list if it is to be
 * kept from administrators. Managing an installation covers authorising and removing it, while
 * reading installations needs the view set.
 */
export const appPermissionSetGrouping = grouping<AppPermissionSet>(
  'App',
  {
    app_view: [P.GET_ANY_APP, P.LIST_ANY_APP, P.GET_ANY_APP_WEBHOOK],
    app_manage: [
      P.WRITE_ANY_APP,
      P.PATCH_ANY_APP_CLIENT_SECRET,
      P.DELETE_ANY_APP,
      P.WRITE_ANY_APP_WEBHOOK,
      P.DELETE_ANY_APP_WEBHOOK,
    ],
    app_installation_view: [P.GET_ANY_APP_INSTALLATION],
    app_installation_manage: [
      P.GET_PUBLIC_APP,
      P.POST_OAUTH_AUTHORIZE,
      P.DELETE_ANY_APP_INSTALLATION,
    ],
  },
  { unassignable: ['app_view', 'app_manage', 'app_installation_view', 'app_installation_manage'] },
)

export const AuditLogPermissionSet = {
  View: 'audit_log_view',
  ViewAlertRules: 'audit_log_view_alert_rules',
  WriteAlertRules: 'audit_log_write_alert_rules',
  ViewAlerts: 'audit_log_view_alerts',
} as const
export type AuditLogPermissionSet = EnumValue<typeof AuditLogPermissionSet>
/**
 * Rules and the alerts themselves are granted apart: a role that writes rules needs
 * `audit_log_view_alert_rules` to read them and `audit_log_view_alerts` to list alerts.
 */
export const auditLogPermissionSetGrouping = grouping<AuditLogPermissionSet>('AuditLog', {
  audit_log_view: [P.LIST_ANY_AUDIT_LOG],
  audit_log_view_alert_rules: [P.GET_ANY_AUDIT_LOG_ALERT_RULE],
  audit_log_write_alert_rules: [P.WRITE_ANY_AUDIT_LOG_ALERT_RULE],
  audit_log_view_alerts: [P.LIST_ANY_AUDIT_LOG_ALERT],
})

export const AuthorizationGroupPermissionSet = {
  View: 'authorization_group_view',
  Write: 'authorization_group_write',
  Delete: 'authorization_group_delete',
} as const
export type AuthorizationGroupPermissionSet = EnumValue<typeof AuthorizationGroupPermissionSet>
/**
 * The view set also covers reading administrators and permission sets, not just the groups. The
 * write and delete sets include none of these reads, so a role that manages groups needs the view
 * set as well.
 */
export const authorizationGroupPermissionSetGrouping = grouping<AuthorizationGroupPermissionSet>(
  'AuthorizationGroup',
  {
    authorization_group_view: [
      P.GET_ANY_AUTHORIZATION_GROUP,
      P.GET_ANY_AUTHORIZATION_PERMISSION_SET,
      P.GET_ANY_ADMIN,
    ],
    authorization_group_write: [P.UPDATE_ANY_AUTHORIZATION_GROUP],
    authorization_group_delete: [P.DELETE_ANY_AUTHORIZATION_GROUP],
  },
)

export const CommentPermissionSet = { View: 'comment_view', Write: 'comment_write' } as const
export type CommentPermissionSet = EnumValue<typeof CommentPermissionSet>
/**
 * Writing covers posting only; neither set grants changing or deleting a comment.
 */
export const commentPermissionSetGrouping = grouping<CommentPermissionSet>('Comment', {
  comment_view: [P.LIST_ANY_COMMENT],
  comment_write: [P.POST_ANY_COMMENT],
})

export const CustomLinkPermissionSet = {
  View: 'custom_link_view',
  Write: 'custom_link_write',
} as const
export type CustomLinkPermissionSet = EnumValue<typeof CustomLinkPermissionSet>
/**
 * The write set does not include reading, so a role that edits links needs both sets.
 */
export const customLinkPermissionSetGrouping = grouping<CustomLinkPermissionSet>('CustomLink', {
  custom_link_view: [P.GET_ANY_CUSTOM_LINK],
  custom_link_write: [P.WRITE_ANY_CUSTOM_LINK],
})

export const DataRetentionSchedulePermissionSet = {
  View: 'data_retention_schedule_view',
  Write: 'data_retention_schedule_write',
} as const
export type DataRetentionSchedulePermissionSet = EnumValue<
  typeof DataRetentionSchedulePermissionSet
>
/**
 * Viewing takes two permissions, one to get a schedule and one to list them, and the write set
 * includes neither.
 */
export const dataRetentionSchedulePermissionSetGrouping =
  grouping<DataRetentionSchedulePermissionSet>('DataRetentionSchedule', {
    data_retention_schedule_view: [
      P.GET_ANY_DATA_RETENTION_SCHEDULE,
      P.LIST_ANY_DATA_RETENTION_SCHEDULE,
    ],
    data_retention_schedule_write: [P.WRITE_ANY_DATA_RETENTION_SCHEDULE],
  })

export const DevicePermissionSet = { View: 'device_view' } as const
export type DevicePermissionSet = EnumValue<typeof DevicePermissionSet>
/**
 * Devices can only be listed through this grouping; no set changes them.
 */
export const devicePermissionSetGrouping = grouping<DevicePermissionSet>('Device', {
  device_view: [P.LIST_ANY_DEVICE],
})

export const EventPermissionSet = { View: 'event_view' } as const
export type EventPermissionSet = EnumValue<typeof EventPermissionSet>
export const eventPermissionSetGrouping = grouping<EventPermissionSet>('Event', {
  event_view: [P.GET_ANY_EVENT, P.LIST_ANY_EVENT],
})

export const FilePermissionSet = { Scan: 'file_scan' } as const
export type FilePermissionSet = EnumValue<typeof FilePermissionSet>
/**
 * One set carries the whole round, from uploading a file through scanning it to reading it, so a
 * role needs no other file set for this.
 */
export const filePermissionSetGrouping = grouping<FilePermissionSet>('File', {
  file_scan: [P.POST_ANY_FILE, P.POST_ANY_FILE_SCAN, P.GET_ANY_FILE],
})

export const ImportMappingPermissionSet = {
  View: 'import_mapping_view',
  Write: 'import_mapping_write',
} as const
export type ImportMappingPermissionSet = EnumValue<typeof ImportMappingPermissionSet>
/**
 * Here the write set repeats the read permission, so it is enough by itself, unlike
 * `custom_link_write`, which grants writing alone.
 */
export const importMappingPermissionSetGrouping = grouping<ImportMappingPermissionSet>(
  'ImportMapping',
  {
    import_mapping_view: [P.GET_ANY_IMPORT_MAPPING],
    import_mapping_write: [P.GET_ANY_IMPORT_MAPPING, P.WRITE_ANY_IMPORT_MAPPING],
  },
)

export const OrganizationPermissionSet = {
  ViewOwn: 'organization_view_own',
  EditOwn: 'organization_edit_own',
  ViewConfiguration: 'organization_view_configuration',
  ViewCustomSchemas: 'organization_view_custom_schemas',
  ViewBackupSettings: 'organization_view_backup_settings',
  WriteCustomSchemas: 'organization_write_custom_schemas',
} as const
export type OrganizationPermissionSet = EnumValue<typeof OrganizationPermissionSet>
/**
 * `organization_view_own` cannot be assigned, so the configuration and backup views repeat
 * `GET_OWN_ORGANIZATION` themselves; dropping it there would leave a role holding only those views
 * without it. `organization_edit_own` grants no reading, and custom schemas have their own pair of
 * sets.
 */
export const organizationPermissionSetGrouping = grouping<OrganizationPermissionSet>(
  'Organization',
  {
    organization_view_own: [P.GET_OWN_ORGANIZATION, P.GET_OWN_NYLAS_ORGANIZATION_GRANT],
    organization_edit_own: [
      P.PATCH_OWN_ORGANIZATION,
      P.PATCH_OWN_ORGANIZATION_CONFIGURATION,
      P.PATCH_OWN_ORGANIZATION_BACKUP_SETTINGS,
      P.PATCH_OWN_ORGANIZATION_NOTIFICATION_PROVIDERS,
      P.POST_UPLOAD_PHOTO,
      P.POST_ANY_FILE,
    ],
    organization_view_configuration: [
      P.GET_OWN_ORGANIZATION,
      P.GET_OWN_NYLAS_ORGANIZATION_GRANT,
      P.GET_OWN_ORGANIZATION_CONFIGURATION,
    ],
    organization_view_backup_settings: [
      P.GET_OWN_ORGANIZATION,
      P.GET_OWN_ORGANIZATION_BACKUP_SETTINGS,
    ],
    organization_view_custom_schemas: [P.GET_NATIVE_OBJECT_EXTENSIONS, P.LIST_ANY_CUSTOM_FIELD],
    organization_write_custom_schemas: [P.WRITE_ANY_CUSTOM_FIELD],
  },
  { unassignable: ['organization_view_own'] },
)

export const OrganizationVariablePermissionSet = {
  View: 'organization_variable_view',
  Write: 'organization_variable_write',
} as const
export type OrganizationVariablePermissionSet = EnumValue<typeof OrganizationVariablePermissionSet>
/**
 * Reading and writing are granted separately, so a role that has to do both needs both sets.
 */
export const organizationVariablePermissionSetGrouping =
  grouping<OrganizationVariablePermissionSet>('OrganizationVariable', {
    organization_variable_view: [P.GET_ANY_ORGANIZATION_VARIABLE],
    organization_variable_write: [P.WRITE_ANY_ORGANIZATION_VARIABLE],
  })

export const PlatformPermissionSet = {
  UsePortal: 'morvane_use_portal',
  ViewSensitiveInformation: 'view_sensitive_information',
} as const
export type PlatformPermissionSet = EnumValue<typeof PlatformPermissionSet>
/**
 * The portal set builds on the shared `portalBasePermissions`, so a change to that list alters
 * what every holder of this set may do. Sensitive information stays in a set of its own and does
 * not come with portal access.
 */
export const platformPermissionSetGrouping = grouping<PlatformPermissionSet>('Platform', {
  morvane_use_portal: [
    ...portalBasePermissions,
    P.CAN_USE_ADMIN_PORTAL,
    P.GET_OWN_BILLING_ACCOUNT_ALERT_STATUS,
  ],
  view_sensitive_information: [P.GET_SENSITIVE_INFORMATION],
})

export const SidebarProductVisibilityPermissionSet = {
  ShowOperationsProduct: 'sidebar_product_visibility_show_operations_product',
  ShowEligibilityProduct: 'sidebar_product_visibility_show_eligibility_product',
  ShowQuendaProduct: 'sidebar_product_visibility_show_quenda_product',
  ShowKestrinProduct: 'sidebar_product_visibility_show_kestrin_product',
  ShowAnalyticsProduct: 'sidebar_product_visibility_show_analytics_product',
  ShowEamProduct: 'sidebar_product_visibility_show_eam_product',
  ShowAiProduct: 'sidebar_product_visibility_show_ai_product',
  ShowVantriProduct: 'sidebar_product_visibility_show_vantri_product',
  ShowAdminProduct: 'sidebar_product_visibility_show_admin_product',
  ShowFixedRouteOperationsProduct: 'sidebar_product_visibility_show_fixed_route_operations_product',
} as const
export type SidebarProductVisibilityPermissionSet = EnumValue<
  typeof SidebarProductVisibilityPermissionSet
>
/**
 * Each set grants exactly one permission, which shows one product, so products can be combined
 * freely in a role. A new product needs a member above and an entry here, plus a place in
 * `unassignable` if administrators must not hand it out, as with the admin and EAM products.
 */
export const sidebarProductVisibilityPermissionSetGrouping =
  grouping<SidebarProductVisibilityPermissionSet>(
    'SidebarProductVisibility',
    {
      sidebar_product_visibility_show_operations_product: [P.SHOW_OPERATIONS_PRODUCT],
      sidebar_product_visibility_show_eligibility_product: [P.SHOW_ELIGIBILITY_PRODUCT],
      sidebar_product_visibility_show_quenda_product: [P.SHOW_QUENDA_PRODUCT],
      sidebar_product_visibility_show_kestrin_product: [P.SHOW_KESTRIN_PRODUCT],
      sidebar_product_visibility_show_analytics_product: [P.SHOW_ANALYTICS_PRODUCT],
      sidebar_product_visibility_show_ai_product: [P.SHOW_AI_PRODUCT],
      sidebar_product_visibility_show_vantri_product: [P.SHOW_VANTRI_PRODUCT],
      sidebar_product_visibility_show_eam_product: [P.SHOW_EAM_PRODUCT],
      sidebar_product_visibility_show_admin_product: [P.SHOW_ADMIN_PRODUCT],
      sidebar_product_visibility_show_fixed_route_operations_product: [
        P.SHOW_FIXED_ROUTE_OPERATIONS_PRODUCT,
      ],
    },
    {
      unassignable: [
        'sidebar_product_visibility_show_admin_product',
        'sidebar_product_visibility_show_eam_product',
      ],
    },
  )

export const UserOnlyTokenPermissionSet = { User: 'user_only_token' } as const
export type UserOnlyTokenPermissionSet = EnumValue<typeof UserOnlyTokenPermissionSet>
/**
 * Covers what a user token needs apart from any role: listing the user's organisations, generating
 * the user's tokens for them and looking up places. The set is unassignable, so administrators
 * cannot add it to a role.
 */
export const userOnlyTokenPermissionSetGrouping = grouping<UserOnlyTokenPermissionSet>(
  'UserOwn',
  {
    user_only_token: [
      P.LIST_OWN_ORGANIZATION,
      P.GENERATE_OWN_USER_ORG_TOKENS,
      P.GET_AUTOCOMPLETE_SUGGESTIONS,
      P.GET_REVERSE_GEOCODE,
      P.GET_PLACE_DETAILS,
      P.GET_ANY_APP,
    ],
  },
  { unassignable: ['user_only_token'] },
)

export const UserOwnPermissionSet = {
  User: 'user_own_user',
  Rider: 'user_own_rider',
  Driver: 'user_own_driver',
} as const
export type UserOwnPermissionSet = EnumValue<typeof UserOwnPermissionSet>
/**
 * Splits a person's rights over their own record by user, rider and driver, and none of the three
 * can be assigned by an administrator. The permissions of `user_own_user` are also written out in
 * `admin_user_edit_own`; the lists are independent, so a change here does not reach that one.
 */
export const userOwnPermissionSetGrouping = grouping<UserOwnPermissionSet>(
  'UserOwn',
  {
    user_own_user: [
      P.GET_OWN_USER,
      P.PATCH_OWN_USER,
      P.DELETE_OWN_USER,
      P.POST_UPLOAD_PHOTO,
      P.POST_ANY_FILE,
    ],
    user_own_rider: [P.GET_OWN_RIDER, P.PATCH_OWN_RIDER],
    user_own_driver: [P.GET_OWN_DRIVER, P.PATCH_OWN_DRIVER, P.GET_OWN_DRIVER_BEHAVIOUR],
  },
  { unassignable: ['user_own_rider', 'user_own_driver', 'user_own_user'] },
)

export const WebhookPermissionSet = { View: 'webhook_view', Write: 'webhook_write' } as const
export type WebhookPermissionSet = EnumValue<typeof WebhookPermissionSet>
/**
 * Deleting is part of the write set, so a role cannot be allowed to edit webhooks without also
 * being allowed to delete them.
 */
export const webhookPermissionSetGrouping = grouping<WebhookPermissionSet>('Webhook', {
  webhook_view: [P.GET_ANY_WEBHOOK],
  webhook_write: [P.WRITE_ANY_WEBHOOK, P.DELETE_ANY_WEBHOOK],
})

export const WorkflowPermissionSet = {
  View: 'workflow_view',
  Write: 'workflow_write',
  Delete: 'workflow_delete',
} as const
export type WorkflowPermissionSet = EnumValue<typeof WorkflowPermissionSet>
/**
 * `workflow_write` does not include `GET_ANY_WORKFLOW`, so a role that edits workflows needs the
 * view set to read them.
 */
export const workflowPermissionSetGrouping = grouping<WorkflowPermissionSet>('Workflow', {
  workflow_view: [P.GET_ANY_WORKFLOW],
  workflow_write: [P.WRITE_ANY_WORKFLOW],
  // Workflows have no permission to delete; the set shows their runs.
  workflow_delete: [P.GET_ANY_WORKFLOW_RUN],
})
