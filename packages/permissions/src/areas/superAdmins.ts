/*
 * Builds one permission set for each role of the platform's own staff. Shared lists of permissions
 * feed the default role, and the engineering lead, partner success, root and site reliability
 * roles start from the default list and add to it. The partner success lead starts from partner
 * success instead, and the test role stands alone. Every role passes through superAdminGrouping,
 * which marks its set as a super admin set and as unassignable. The order of declarations matters,
 * since each list is spread at module load and has to exist before the role that uses it.
 */
import type { EnumValue } from '@quillon/schema/defineEnum'

import { grouping, type PermissionSetGrouping } from '../PermissionSetGrouping'
import type { PermissionSetGroupingKey } from '../PermissionSetGroupingKey'
import { PermissionType as P, type PermissionType } from '../PermissionType'
import {
  analyticsPermissionSetGrouping,
  analyticsTemplateLibraryPermissionSetGrouping,
} from './analytics'

/**
 * Spread into the default role, so an entry added here reaches every staff role except the test
 * role. Permissions meant for fewer roles belong in the lists of those roles. Access policies show
 * the split: reading them is granted here, while P.WRITE_ANY_ORGANIZATION_ACCESS_POLICY is added
 * only for root and site reliability.
 */
const superAdminPlatformPermissions = [
  P.WRITE_ANY_DATASET,
  P.DELETE_ANY_DATASET,
  P.POST_ANY_DATASET_POINTS,
  P.POST_ANY_DATASET_HEATMAP_POINTS,
  P.LIST_ANY_DATASET_HEATMAP_POINTS,
  P.LIST_ANY_DATASET_POINTS,
  P.LIST_ANY_DATASET_POLYGON,
  P.POST_ANY_DATASET_POLYGON,
  P.GET_ANY_DATASET,
  P.GET_ANY_MOBILE_APP,
  P.LIST_ANY_MOBILE_APP,
  P.WRITE_ANY_MOBILE_APP,
  P.DELETE_ANY_MOBILE_APP,
  P.POST_ANY_MOBILE_APP_ORGANIZATION,
  P.DELETE_ANY_MOBILE_APP_ORGANIZATION,
  P.POST_UPLOAD_PHOTO,
  P.GET_ANY_MOBILE_APP_RELEASE,
  P.WRITE_ANY_MOBILE_APP_RELEASE,
  P.DELETE_ANY_MOBILE_APP_RELEASE,
  P.GET_ANY_WHITELABEL_WORK_ORDER,
  P.LIST_ANY_WHITELABEL_WORK_ORDER,
  P.WRITE_ANY_WHITELABEL_WORK_ORDER,
  P.GET_ANY_BILLING_ACCOUNT,
  P.LIST_ANY_BILLING_ACCOUNT,
  P.WRITE_ANY_BILLING_ACCOUNT,
  P.DELETE_ANY_BILLING_ACCOUNT,
  P.GET_ANY_BILLING_ACCOUNT_ASSIGNMENT,
  P.POST_ANY_BILLING_ACCOUNT_ASSIGNMENT,
  P.DELETE_ANY_BILLING_ACCOUNT_ASSIGNMENT,
  P.GET_ANY_NYLAS_ORGANIZATION_GRANT,
  P.WRITE_ANY_NYLAS_ORGANIZATION_GRANT,
  P.GET_ANY_HALVANE_SIMULATION,
  P.POST_ANY_HALVANE_SIMULATION,
  P.PUT_ANY_HALVANE_SIMULATION,
  P.DELETE_ANY_HALVANE_SIMULATION,
  P.RESET_ANY_HALVANE_SIMULATION,
  P.GET_ANY_DAILY_REQUEST_COUNTS,
  P.GET_ANY_REPORT,
  P.PATCH_ANY_REPORT,
  P.GET_ANY_REPORT_PREVIEW,
  P.LIST_ANY_GTFS_FILES,
  P.ROOT_ADMIN_ONLY,
  P.GET_GTFS_DATASET,
  P.POST_GTFS_DATASET,
  P.LIST_GTFS_DATASET,
  P.PATCH_GTFS_DATASET,
  P.GET_GTFS_GRAPH,
  P.POST_GTFS_GRAPH,
  P.PATCH_GTFS_GRAPH,
  P.LIST_GTFS_GRAPH,
  P.WRITE_ORGANIZATION_GRAPH,
  P.GET_ORGANIZATION_GRAPH,
  P.DELETE_ORGANIZATION_GRAPH,
  P.GET_ANY_GTFS_REALTIME_DATASET_VEHICLE_POSITIONS,
  P.CREATE_ANY_DIRECTORY_SYNC_MAPPING,
  P.DELETE_ANY_DIRECTORY_SYNC_MAPPING,
  P.GENERATE_WORKOS_ADMIN_PORTAL_LINK,
  P.GET_ANY_CONTACT_DETAIL_BAN,
  P.WRITE_ANY_CONTACT_DETAIL_BAN,
  P.GET_PEBRIN_DESIGN_SYSTEM,
  P.GET_ANY_TRIAGE_DEFINITION,
  P.LIST_ANY_TRIAGE_DEFINITION,
  P.WRITE_ANY_TRIAGE_DEFINITION,
  P.DELETE_ANY_TRIAGE_DEFINITION,
  P.GET_ANY_RULESET,
  P.LIST_ANY_RULESET,
  P.WRITE_ANY_RULESET,
  P.DELETE_ANY_RULESET,
  P.LIST_ANY_ELIGIBILITY_TRIAGE_DEFINITION,
  P.LIST_ANY_QUENDA_TRIAGE_DEFINITION,
  P.GET_ANY_ORGANIZATION_ACCESS_REQUEST,
  P.LIST_ANY_ORGANIZATION_ACCESS_REQUEST,
  P.GET_OWN_ORGANIZATION_ACCESS_REQUEST,
  P.WRITE_ANY_ORGANIZATION_ACCESS_REQUEST,
  P.CANCEL_OWN_ORGANIZATION_ACCESS_REQUEST,
  P.GET_ANY_ORGANIZATION_ACCESS_REQUEST_EVENTS,
  P.GET_ANY_ORGANIZATION_ACCESS_DETAIL,
  P.GET_ANY_ORGANIZATION_ACCESS_POLICY,
]

/**
 * Split so that roles can take parts of it. The default role takes viewAny, manageOwn and
 * createAny, so it can see and create organizations but change only its own. The manageAny part is
 * added by the engineering lead, partner success, root and site reliability roles, and reaches the
 * partner success lead through partner success. It holds no reads, because those roles already
 * have viewAny from the default list.
 */
const organizationSuperAdminPermissions = {
  viewAny: [
    P.GET_ANY_ORGANIZATION,
    P.LIST_ANY_ORGANIZATION,
    P.GET_ANY_ORGANIZATION_CONFIGURATION,
    P.GET_ANY_ORGANIZATION_BACKUP_SETTINGS,
    P.GET_ANY_ORGANIZATION_SUPER_ADMIN,
  ],
  manageOwn: [
    P.PATCH_OWN_ORGANIZATION,
    P.PATCH_OWN_ORGANIZATION_CONFIGURATION,
    P.PATCH_OWN_ORGANIZATION_BACKUP_SETTINGS,
    P.PATCH_OWN_ORGANIZATION_NOTIFICATION_PROVIDERS,
    P.POST_OWN_ORGANIZATION_SUPER_ADMIN,
    P.DELETE_OWN_ORGANIZATION_SUPER_ADMIN,
    P.JOIN_OWN_ORGANIZATION,
    P.WRITE_ANY_TWILIO_CONNECTION,
  ],
  manageAny: [
    P.PATCH_ANY_ORGANIZATION,
    P.PATCH_ANY_ORGANIZATION_CONFIGURATION,
    P.PATCH_ANY_ORGANIZATION_BACKUP_SETTINGS,
    P.POST_ANY_ORGANIZATION_SUPER_ADMIN,
    P.DELETE_ANY_ORGANIZATION_SUPER_ADMIN,
    P.JOIN_ANY_ORGANIZATION,
    P.PATCH_ANY_ORGANIZATION_NOTIFICATION_PROVIDERS,
    P.DELETE_ANY_ORGANIZATION,
    P.IMPORT_ANY_FEATURE_FLAG,
    P.POST_ANY_DATA_MIGRATION,
  ],
  createAny: [P.POST_ANY_ORGANIZATION],
}

/**
 * The default role gets view, so each role built on it can look up super admins. Only root adds
 * manage, which changes super admins and their authorization groups and roles.
 */
const superAdminUserPermissions = {
  view: [
    P.GET_SUPER_ADMIN,
    P.LIST_SUPER_ADMIN,
    P.GET_SUPER_ADMIN_AUTHORIZATION_GROUP,
    P.GET_SUPER_ADMIN_AUTHORIZATION_ROLE,
  ],
  manage: [
    P.WRITE_SUPER_ADMIN,
    P.DELETE_SUPER_ADMIN,
    P.UPDATE_SUPER_ADMIN_USER_AUTHORIZATION_GROUP,
    P.UPDATE_SUPER_ADMIN_USER_AUTHORIZATION_ROLE,
  ],
}

/** Each role of the platform's own staff has one set, made for it alone. */
function superAdminGrouping<SetName extends string>(
  key: PermissionSetGroupingKey,
  setName: SetName,
  permissions: readonly PermissionType[],
): PermissionSetGrouping<SetName> {
  // TypeScript widens a computed key of a generic type to a string index, so the cast restores the
  // exact set name. With setName 'super_admin_test_role' the result is an object with that single
  // key. Callers can then read active.super_admin_test_role with full type checking.
  const active = { [setName]: permissions } as Record<SetName, readonly PermissionType[]>
  // The only set in the grouping is also its only unassignable one. The flag comes after the
  // spread so that it wins over any value of the same name that grouping returns.
  return { ...grouping(key, active, { unassignable: [setName] }), isSuperAdminSet: true }
}

export const DefaultSuperAdminPermissionSet = { DefaultSuperAdmin: 'super_admin_default' } as const
export type DefaultSuperAdminPermissionSet = EnumValue<typeof DefaultSuperAdminPermissionSet>
/**
 * Forms the base of the other staff roles: a permission added here also reaches the engineering
 * lead, partner success, partner success lead, root and site reliability roles. The analytics
 * entries are spread from their own groupings, so changes to those sets spread just as far.
 */
export const defaultSuperAdminPermissionSetGrouping = superAdminGrouping(
  'SuperAdminDefault',
  DefaultSuperAdminPermissionSet.DefaultSuperAdmin,
  [
    ...superAdminPlatformPermissions,
    ...organizationSuperAdminPermissions.viewAny,
    ...organizationSuperAdminPermissions.manageOwn,
    ...organizationSuperAdminPermissions.createAny,
    ...superAdminUserPermissions.view,
    ...analyticsTemplateLibraryPermissionSetGrouping.active.analytics_template_library_view,
    ...analyticsTemplateLibraryPermissionSetGrouping.active.analytics_template_library_write,
    ...analyticsTemplateLibraryPermissionSetGrouping.active.analytics_template_library_archive,
    ...analyticsTemplateLibraryPermissionSetGrouping.active.analytics_template_library_delete,
    P.WRITE_ANY_MTI_ORGANIZATION,
    P.DELETE_ANY_MTI_ORGANIZATION,
    P.CAN_CREATE_ANY_UNMATCHED_REQUEST,
    ...analyticsPermissionSetGrouping.active.analytics_sql,
  ],
)
/**
 * Has to stay between the default grouping and the first role that spreads it, because reading a
 * const before its declaration throws an error at load.
 */
const defaultPermissions = defaultSuperAdminPermissionSetGrouping.active.super_admin_default

export const EngineeringLeadPermissionSet = {
  EngineeringLead: 'super_admin_engineering_lead',
} as const
export type EngineeringLeadPermissionSet = EnumValue<typeof EngineeringLeadPermissionSet>
/**
 * Of the permissions that delete an organization's data, this role adds only the one for fixed
 * routes. Deleting riders, EAM data and operations data is left to the partner success, root and
 * site reliability roles.
 */
export const engineeringLeadPermissionSetGrouping = superAdminGrouping(
  'SuperAdminEngineeringLead',
  EngineeringLeadPermissionSet.EngineeringLead,
  [
    ...defaultPermissions,
    ...organizationSuperAdminPermissions.manageAny,
    P.POST_TAVRO_MOBILE_APP_ORGANIZATION,
    P.ENABLE_RESTRICTED_FEATURE_FLAGS,
    P.DELETE_ANY_ORGANIZATION_FIXED_ROUTE_DATA,
  ],
)

export const PartnerSuccessPermissionSet = {
  PartnerSuccess: 'super_admin_partner_success',
} as const
export type PartnerSuccessPermissionSet = EnumValue<typeof PartnerSuccessPermissionSet>
/**
 * Adds all four data deletion permissions but not P.ENABLE_RESTRICTED_FEATURE_FLAGS, which is what
 * separates this role from its lead.
 */
export const partnerSuccessPermissionSetGrouping = superAdminGrouping(
  'SuperAdminPartnerSuccess',
  PartnerSuccessPermissionSet.PartnerSuccess,
  [
    ...defaultPermissions,
    ...organizationSuperAdminPermissions.manageAny,
    P.DELETE_ORGANIZATION_RIDERS,
    P.DELETE_ANY_ORGANIZATION_EAM_DATA,
    P.DELETE_ANY_ORGANIZATION_FIXED_ROUTE_DATA,
    P.DELETE_ANY_ORGANIZATION_OPERATIONS_DATA,
  ],
)

export const PartnerSuccessLeadPermissionSet = {
  PartnerSuccessLead: 'super_admin_partner_success_lead',
} as const
export type PartnerSuccessLeadPermissionSet = EnumValue<typeof PartnerSuccessLeadPermissionSet>
/**
 * Spreads the partner success set, not the default list, so it follows every change to that role
 * and is always that set plus the feature flag permission.
 */
export const partnerSuccessLeadPermissionSetGrouping = superAdminGrouping(
  'SuperAdminPartnerSuccessLead',
  PartnerSuccessLeadPermissionSet.PartnerSuccessLead,
  [
    ...partnerSuccessPermissionSetGrouping.active.super_admin_partner_success,
    P.ENABLE_RESTRICTED_FEATURE_FLAGS,
  ],
)

export const RootSuperAdminPermissionSet = { RootSuperAdmin: 'super_admin_root_admin' } as const
export type RootSuperAdminPermissionSet = EnumValue<typeof RootSuperAdminPermissionSet>
/**
 * Covers everything that the engineering lead, partner success, partner success lead and site
 * reliability roles hold, but only because the entries are repeated by hand. A permission added
 * directly to one of those roles must be added here too if root should keep covering them. Among
 * the staff roles, root alone manages super admins, notification restrictions and organization
 * access requests.
 */
export const rootSuperAdminPermissionSetGrouping = superAdminGrouping(
  'SuperAdminRoot',
  RootSuperAdminPermissionSet.RootSuperAdmin,
  [
    ...defaultPermissions,
    ...organizationSuperAdminPermissions.manageAny,
    ...superAdminUserPermissions.manage,
    P.DELETE_ANY_ORGANIZATION_EAM_DATA,
    P.DELETE_ANY_ORGANIZATION_FIXED_ROUTE_DATA,
    P.DELETE_ANY_ORGANIZATION_OPERATIONS_DATA,
    P.DELETE_ORGANIZATION_RIDERS,
    P.PATCH_ANY_ORGANIZATION_NOTIFICATION_PROVIDERS,
    P.POST_TAVRO_MOBILE_APP_ORGANIZATION,
    P.GET_NOTIFICATION_RESTRICTIONS,
    P.PUT_NOTIFICATION_RESTRICTIONS,
    P.ENABLE_RESTRICTED_FEATURE_FLAGS,
    P.MANAGE_ANY_ORGANIZATION_ACCESS_REQUEST,
    P.WRITE_ANY_ORGANIZATION_ACCESS_POLICY,
  ],
)

export const SiteReliabilityEngineerPermissionSet = {
  SiteReliabilityEngineer: 'super_admin_site_reliability_engineer',
} as const
export type SiteReliabilityEngineerPermissionSet = EnumValue<
  typeof SiteReliabilityEngineerPermissionSet
>
/**
 * Currently equals the partner success lead set plus P.WRITE_ANY_ORGANIZATION_ACCESS_POLICY. It is
 * built from the default list, so later changes to partner success do not carry over.
 */
export const siteReliabilityEngineerPermissionSetGrouping = superAdminGrouping(
  'SuperAdminSiteReliabilityEngineer',
  SiteReliabilityEngineerPermissionSet.SiteReliabilityEngineer,
  [
    ...defaultPermissions,
    ...organizationSuperAdminPermissions.manageAny,
    P.ENABLE_RESTRICTED_FEATURE_FLAGS,
    P.WRITE_ANY_ORGANIZATION_ACCESS_POLICY,
    P.DELETE_ORGANIZATION_RIDERS,
    P.DELETE_ANY_ORGANIZATION_EAM_DATA,
    P.DELETE_ANY_ORGANIZATION_FIXED_ROUTE_DATA,
    P.DELETE_ANY_ORGANIZATION_OPERATIONS_DATA,
  ],
)

export const SuperAdminTestRolePermissionSet = {
  SuperAdminTestRole: 'super_admin_test_role',
} as const
export type SuperAdminTestRolePermissionSet = EnumValue<typeof SuperAdminTestRolePermissionSet>
/**
 * Does not spread the default list, so the role holds just what is named here and gains nothing
 * when the other staff roles grow. Its organization permissions mostly have TEST variants, which
 * keeps them apart from the general ones, such as P.PATCH_OWN_TEST_ORGANIZATION beside
 * P.PATCH_OWN_ORGANIZATION. Joining its own organization and changing that organization's
 * notification providers use the general permissions.
 */
export const superAdminTestRolePermissionSetGrouping = superAdminGrouping(
  'SuperAdminTestRole',
  SuperAdminTestRolePermissionSet.SuperAdminTestRole,
  [
    P.POST_ANY_TEST_ORGANIZATION,
    P.POST_ANY_TEST_MOBILE_APP_ORGANIZATION,
    P.DELETE_ANY_TEST_MOBILE_APP_ORGANIZATION,
    P.JOIN_OWN_ORGANIZATION,
    P.PATCH_OWN_TEST_ORGANIZATION,
    P.DELETE_OWN_TEST_ORGANIZATION,
    P.GENERATE_OWN_USER_ORG_TOKENS,
    P.POST_TEST_ORG_PAYMENT_PROVIDER,
    P.POST_TEST_ORG_PAYMENT_METHOD_TYPE,
    P.PATCH_OWN_TEST_ORGANIZATION_CONFIGURATION,
    P.PATCH_OWN_ORGANIZATION_NOTIFICATION_PROVIDERS,
    P.POST_ANY_HALVANE_SIMULATION,
    P.PUT_ANY_HALVANE_SIMULATION,
    P.DELETE_ANY_HALVANE_SIMULATION,
    P.RESET_ANY_HALVANE_SIMULATION,
  ],
)
