/*
 * Pins the size of the permission tables, so that a set, scope or role that gains or loses entries
 * by accident fails a test. The tables are read through the package index, which also checks that
 * they are exported. A second test covers how role entries are expanded and refused.
 */
import * as permissions from './index'
import { mergedGroupings } from './permissionSetGroupings'

const {
  OAuthScopePermissionMap,
  PermissionMap,
  permissionSetGroupings,
  PermissionSets,
  PermissionSetsForPermissionType,
  PermissionType,
  SuperAdminPermissionSets,
  UnAssignablePermissionSets,
  convertRBACRoleToPermissionType,
} = permissions

/**
 * Gives the total and the distinct count; they differ when values repeat.
 */
const countOf = (list: readonly string[]) => [list.length, new Set(list).size]

// An intended change to a table means updating its row. For the administrator, 1658 grants come
// down to 716 distinct permissions because its sets overlap. Exported names count runtime values
// only, since types are erased.
test.each([
  ['exported names', [Object.keys(permissions).length], [283]],
  ['permissions, distinct', countOf(Object.values(PermissionType)), [991, 989]],
  ['groupings, listed', [mergedGroupings.length, permissionSetGroupings.length], [131, 130]],
  ['sets', [Object.keys(PermissionSets).length], [397]],
  ['entries of all sets', [Object.values(PermissionSets).flat().length], [1947]],
  ['unassignable sets, distinct', countOf(UnAssignablePermissionSets), [33, 33]],
  ['permissions of assignable sets', [Object.keys(PermissionSetsForPermissionType).length], [701]],
  ['super-admin sets', [SuperAdminPermissionSets.length], [7]],
  ['scopes', [Object.keys(OAuthScopePermissionMap).length], [69]],
  ['grants of all scopes', countOf(Object.values(OAuthScopePermissionMap).flat()), [136, 136]],
  ['administrator', countOf(PermissionMap.administrator), [1658, 716]],
  ['minimal', countOf(PermissionMap.minimal), [30, 25]],
  ['rider', countOf(PermissionMap.rider), [127, 122]],
  ['driver', countOf(PermissionMap.driver), [80, 77]],
  ['root super-admin', countOf(PermissionMap.rootSuperAdmin), [137, 136]],
  ['user-only token', countOf(PermissionMap.userOnlyToken), [6, 6]],
])('%s: the platform counts as many', (_, counted, expected) => {
  expect(counted).toEqual(expected)
})

test("a role's single permissions stay, its sets are expanded, anything else is refused", () => {
  expect(convertRBACRoleToPermissionType(['GET_ANY_APP', 'fleet_force_edit'])).toEqual([
    'GET_ANY_APP',
    'WRITE_ANY_FAROVAN_CONFIGURATION_FORCE',
  ])
  // A member's name counts for nothing where its value is another.
  expect(() => convertRBACRoleToPermissionType(['PATCH_OWN_RIDER'])).toThrow('PATCH_OWN_RIDER')
})
