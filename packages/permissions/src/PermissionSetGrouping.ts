import type { PermissionSetGroupingKey } from './PermissionSetGroupingKey'
import type { PermissionType } from './PermissionType'

/** The permission sets of one area of the platform, each with the permissions that it grants. */
export type PermissionSetGrouping<SetName extends string = string> = {
  readonly key: PermissionSetGroupingKey
  readonly active: Readonly<Record<SetName, readonly PermissionType[]>>
  /** The sets that no administrator can put into a role; preset roles may still hold them. */
  readonly unAssignablePermissionSets: readonly SetName[]
  readonly isSuperAdminSet?: true
}

/**
 * Order and repeats of every list are part of what the platform publishes, so nothing is sorted or
 * made unique.
 */
export function grouping<SetName extends string>(
  key: PermissionSetGroupingKey,
  active: Record<SetName, readonly PermissionType[]>,
  { unassignable = [] }: { unassignable?: readonly SetName[] } = {},
): PermissionSetGrouping<SetName> {
  return { key, active, unAssignablePermissionSets: unassignable }
}
