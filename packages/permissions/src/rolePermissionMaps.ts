/*
 * Assigns permission sets to each role and works out the permissions that follow from them. Roles
 * composed of many sets come from the presets, while super-admin and virtual roles each hold one
 * dedicated set. At module load each role's entries pass through convertRBACRoleToPermissionType
 * to build PermissionMap, from which the lookup for user-only tokens is then taken. The order of
 * the constants matters: both lookups used by the conversion must exist before PermissionMap is
 * built.
 */
import { UserOnlyTokenPermissionSet } from './areas/administration'
import { DriverPermissionSet } from './areas/driversAndDuties'
import { RiderPermissionSet } from './areas/riders'
import {
  DefaultSuperAdminPermissionSet,
  EngineeringLeadPermissionSet,
  PartnerSuccessLeadPermissionSet,
  PartnerSuccessPermissionSet,
  RootSuperAdminPermissionSet,
  SiteReliabilityEngineerPermissionSet,
  SuperAdminTestRolePermissionSet,
} from './areas/superAdmins'
import { PermissionSets, type PermissionSetName } from './permissionSets'
import { PermissionType } from './PermissionType'
import { administrator, developer } from './rolePresets/acrossAreas'
import {
  eamAdmin,
  eamInventoryExternal,
  eamMaintainInspection,
  eamMaintainUser,
  eamViewer,
} from './rolePresets/assetManagement'
import {
  bookingAgent,
  bookingAgentAssistant,
  financeManager,
  operationsAssistant,
  operationsContractor,
  operationsManager,
  scheduler,
  schedulerContractor,
  servicePlanner,
} from './rolePresets/operations'
import {
  accessToAi,
  accessToAnalytics,
  accessToAnalyticsReadOnly,
  accessToMorvaneReports,
  accessToOrvia,
  accessToOrviaReports,
  accessToQuenda,
  accessToQuendaReports,
  accessToVantri,
  minimal,
} from './rolePresets/productAccess'
import type { AdminRole, SuperAdminRole, VirtualRole } from './roles'

/**
 * Because the maps are keyed by this union, a role added to any of its three parts fails to
 * compile until it is given sets below.
 */
type Role = AdminRole | SuperAdminRole | VirtualRole

/** The permission sets of every role. */
export const RBACPermissionMap: Readonly<Record<Role, readonly PermissionSetName[]>> = {
  administrator,
  minimal,
  scheduler,
  bookingAgent,
  bookingAgentAssistant,
  operationsManager,
  operationsAssistant,
  schedulerContractor,
  operationsContractor,
  financeManager,
  servicePlanner,
  accessToMorvaneReports,
  accessToOrviaReports,
  accessToQuendaReports,
  accessToAnalytics,
  accessToAnalyticsReadOnly,
  accessToVantri,
  accessToOrvia,
  accessToQuenda,
  accessToAi,
  developer,
  eamAdmin,
  eamViewer,
  eamMaintainInspection,
  eamMaintainUser,
  eamInventoryExternal,
  rootSuperAdmin: [RootSuperAdminPermissionSet.RootSuperAdmin],
  siteReliabilityEngineer: [SiteReliabilityEngineerPermissionSet.SiteReliabilityEngineer],
  engineeringLead: [EngineeringLeadPermissionSet.EngineeringLead],
  partnerSuccess: [PartnerSuccessPermissionSet.PartnerSuccess],
  partnerSuccessLead: [PartnerSuccessLeadPermissionSet.PartnerSuccessLead],
  defaultSuperAdmin: [DefaultSuperAdminPermissionSet.DefaultSuperAdmin],
  testingSuperAdmin: [SuperAdminTestRolePermissionSet.SuperAdminTestRole],
  driver: [DriverPermissionSet.Driver],
  rider: [RiderPermissionSet.Rider],
  userOnlyToken: [UserOnlyTokenPermissionSet.User],
}

/**
 * Holds the enum's values, not its member names, so an entry is recognised only by its value.
 */
const permissionTypes: ReadonlySet<string> = new Set(Object.values(PermissionType))
/**
 * Keyed by plain string so that any entry can be looked up; an unknown one gives undefined.
 */
const permissionSets: ReadonlyMap<string, readonly PermissionType[]> = new Map(
  Object.entries(PermissionSets),
)

/** Replaces the sets among a role's entries by what they grant; single permissions stay as they are. */
export function convertRBACRoleToPermissionType(entries: readonly string[]): PermissionType[] {
  // flatMap unpacks a set's list into the result and adds a single permission as one element.
  // Order and repeats are kept, so two sets that share a permission yield it twice.
  return entries.flatMap((entry) => {
    // Checked first, so a string that was both a permission and a set name would count as the
    // permission.
    if (isPermissionType(entry)) return entry
    const granted = permissionSets.get(entry)
    // A set with an empty list passes this check and adds nothing. As PermissionMap is built at
    // load, an unknown name in a role above makes importing the module fail.
    if (!granted) throw new Error(`"${entry}" is neither a permission nor a permission set`)
    return granted
  })
}

function isPermissionType(entry: string): entry is PermissionType {
  return permissionTypes.has(entry)
}

/** The permissions of every role, one for each time that one of its sets grants it. */
export const PermissionMap = Object.fromEntries<readonly PermissionType[]>(
  Object.entries(RBACPermissionMap).map(([role, entries]) => [
    role,
    convertRBACRoleToPermissionType(entries),
  ]),
) as Readonly<Record<Role, readonly PermissionType[]>>

/**
 * Must follow PermissionMap, which it reads at load.
 */
const userOnlyTokenPermissions: ReadonlySet<string> = new Set(PermissionMap.userOnlyToken)

/**
 * Expects a permission's value, not the name of a set; an unknown string gives false.
 */
export function isUserOnlyTokenAllowedPermission(permission: string): boolean {
  return userOnlyTokenPermissions.has(permission)
}
