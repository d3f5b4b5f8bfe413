/*
 * Lists the additive changes that existing roles need when permission sets are split or
 * introduced. Each entry names one set that marks the affected roles and the sets those roles are
 * to gain. The code here only describes the changes: it reads no roles and keeps no record of
 * which entries have been applied. Set names come from the area enums and are checked against
 * PermissionSetName, so renaming or removing a set shows up here as a type error.
 */
import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

import {
  OrganizationPermissionSet,
  OrganizationVariablePermissionSet,
} from './areas/administration'
import { DriverBreakPermissionSet, DutyPermissionSet } from './areas/driversAndDuties'
import { FareRulePermissionSet, TipPermissionSet } from './areas/fares'
import {
  FleetPermissionSet,
  RequestPermissionSet,
  ServicePermissionSet,
  TimeRulePermissionSet,
} from './areas/requestsAndServices'
import { RiderDriverRestrictionPermissionSet, RiderUserPermissionSet } from './areas/riders'
import type { PermissionSetName } from './permissionSets'

/**
 * The runtime value is the lowercase 'grant', while code refers to it as
 * PermissionUpdateType.Grant.
 */
export const PermissionUpdateType = defineEnum(['grant'])
export type PermissionUpdateType = EnumValue<typeof PermissionUpdateType>

/**
 * One change, held as plain data.
 */
export type PermissionUpdate = {
  /** Unique, and begins with the day of the change. */
  key: string
  description: string
  type: PermissionUpdateType
  /**
   * Roles are selected by a single set, not by role name. With rolesWith DutyPermissionSet.View
   * and grant [DriverBreakPermissionSet.View], a role that can view duties gains the viewing of
   * breaks and keeps what it had.
   */
  update: { rolesWith: PermissionSetName; grant: PermissionSetName[] }
}

/** What roles that already exist are to gain as the sets change, oldest first. */
export function getPermissionUpdates(): PermissionUpdate[] {
  // New entries go at the end to keep the oldest-first order. The day alone does not make a key
  // unique: four entries share 20250610 and differ only in the words after it. A fresh array is
  // built on each call, so a caller that changes it does not affect the next one.
  return [
    grant(
      '20250610-grant-driver-break-view',
      'Roles that view duties also view driver breaks.',
      DutyPermissionSet.View,
      [DriverBreakPermissionSet.View],
    ),
    grant(
      '20250610-grant-driver-break-reason-view',
      'Roles that view duties also view the reasons for driver breaks.',
      DutyPermissionSet.View,
      [DriverBreakPermissionSet.ViewReason],
    ),
    grant(
      '20250610-grant-driver-break-write',
      'Roles that edit duties also edit driver breaks.',
      DutyPermissionSet.Edit,
      [DriverBreakPermissionSet.Write],
    ),
    grant(
      '20250610-grant-driver-break-reason-write',
      'Roles that edit duties also edit the reasons for driver breaks.',
      DutyPermissionSet.Edit,
      [DriverBreakPermissionSet.WriteReason],
    ),
    grant(
      '20250709-grant-rider-archive',
      'Roles that edit riders may also archive them.',
      RiderUserPermissionSet.Edit,
      [RiderUserPermissionSet.Archive],
    ),
    grant(
      '20250724-grant-lock-to-duty',
      'Roles that write requests may also lock a request to a duty.',
      RequestPermissionSet.Write,
      [RequestPermissionSet.LockToDuty],
    ),
    grant(
      '20250830-grant-log-denial-to-create-estimate',
      'Roles that create estimates may also log denials.',
      RequestPermissionSet.Estimate,
      [RequestPermissionSet.WriteDenial],
    ),
    grant(
      '20250916-grant-service-view-dependencies',
      'Viewing services no longer covers these areas; roles that view services keep seeing them.',
      ServicePermissionSet.View,
      [
        FleetPermissionSet.View,
        FareRulePermissionSet.View,
        TipPermissionSet.ViewPolicy,
        TimeRulePermissionSet.View,
        RiderDriverRestrictionPermissionSet.View,
        RequestPermissionSet.ViewConstraintOverrides,
      ],
    ),
    grant(
      '20260218-grant-organization-variable-view',
      'Roles that edit their organisation also view its variables.',
      OrganizationPermissionSet.EditOwn,
      [OrganizationVariablePermissionSet.View],
    ),
    grant(
      '20260218-grant-organization-variable-write',
      'Roles that edit their organisation also write its variables.',
      OrganizationPermissionSet.EditOwn,
      [OrganizationVariablePermissionSet.Write],
    ),
  ]
}

/**
 * Fills in the type, so the entries above state only what differs between them. The list passed as
 * granted becomes update.grant as it is, without a copy.
 */
function grant(
  key: string,
  description: string,
  rolesWith: PermissionSetName,
  granted: PermissionSetName[],
): PermissionUpdate {
  return {
    key,
    description,
    type: PermissionUpdateType.Grant,
    update: { rolesWith, grant: granted },
  }
}
