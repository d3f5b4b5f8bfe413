/*
 * Flattens the active sets of the merged groupings into one table from set name to permissions,
 * then inverts it to find the sets behind a permission. Everything is computed once, at module
 * load. If two groupings used the same set name, the later list would replace the earlier one, not
 * join it.
 */
import type { PermissionSetGrouping } from './PermissionSetGrouping'
import { mergedGroupings, permissionSetGroupings } from './permissionSetGroupings'
import type { PermissionType } from './PermissionType'

/**
 * Distributes over the union of groupings, so each contributes its own set names.
 */
type SetNameOf<Grouping> = Grouping extends PermissionSetGrouping<infer SetName> ? SetName : never
export type PermissionSetName = SetNameOf<(typeof mergedGroupings)[number]>

/** What every permission set of the platform grants. */
export const PermissionSets = Object.assign(
  {},
  ...mergedGroupings.map((grouping) => grouping.active),
) as Readonly<Record<PermissionSetName, readonly PermissionType[]>>

export const UnAssignablePermissionSets: readonly string[] = permissionSetGroupings.flatMap(
  (grouping) => grouping.unAssignablePermissionSets,
)

/** The assignable sets that grant a permission; a permission that none of them grants is missing. */
export const PermissionSetsForPermissionType: Readonly<
  Partial<Record<PermissionType, readonly string[]>>
> = invert(PermissionSets, UnAssignablePermissionSets)

export const SuperAdminPermissionSets: readonly string[] = permissionSetGroupings
  .filter((grouping) => grouping.isSuperAdminSet)
  .flatMap((grouping) => Object.keys(grouping.active))

/**
 * Stays a function declaration because the table above calls it before this line is reached. A
 * permission granted only by left-out sets gets no key.
 */
function invert(sets: Record<string, readonly PermissionType[]>, leftOut: readonly string[]) {
  const setsFor: Partial<Record<PermissionType, string[]>> = {}
  for (const [setName, permissions] of Object.entries(sets)) {
    if (leftOut.includes(setName)) continue
    for (const permission of permissions) (setsFor[permission] ??= []).push(setName)
  }
  return setsFor
}
