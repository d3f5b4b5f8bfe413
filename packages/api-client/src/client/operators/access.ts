/*
 * Calls for access control: API keys, grants, roles, groups, permissions and the token's context.
 * Plain operations are chosen by name in `defineResource`, special routes are given as a table,
 * and methods are written out where the body or the answer needs shaping. Super admins have their
 * own role and permission classes.
 */
import { AuthorizationRoleStatus } from '../../vocabulary/authorization'
import { bodyOf } from '../bodyOf'
import { defineOperations, defineResource } from '../defineResource'

export class TokenContextResource extends defineOperations({ get: 'GET identity/tokenContext' }) {}

export class ApiKeyResource extends defineResource(['get', 'list', 'patch', 'del', 'post']) {}

export class AccessGrantResource extends defineResource(['get', 'list', 'post', 'del']) {}

export class AuthorizationRoleResource extends defineResource(['get', 'list', 'post', 'patch'], {
  createDefaultRoles: 'POST rbac/roles/createDefaultRoles -> answer',
}) {
  /**
   * Sent as a PUT, which by HTTP convention replaces what is there, so pass the full list of sets
   * rather than the additions.
   */
  async updatePermissionSets(id: string, permissionSetIds: string[]): Promise<void> {
    await this.agent.put(this.path(id, 'permissionSets'), { permissionSetIds })
  }

  /**
   * Goes through `patch` and changes just the status, so the role keeps its id and `unarchive` can
   * bring it back.
   */
  async archive(id: string): Promise<void> {
    await this.patch(id, { status: AuthorizationRoleStatus.Archived })
  }

  async unarchive(id: string): Promise<void> {
    await this.patch(id, { status: AuthorizationRoleStatus.Active })
  }
}

export class AuthorizationGroupResource extends defineResource(['get', 'list', 'post', 'patch']) {}

export class AuthorizationGroupMembershipResource extends defineResource(
  ['get', 'list', 'post', 'del'],
  { bulkUpdate: 'POST rbac/userGroupMemberships/bulkUpdate -> answer' },
) {}

export class AuthorizationPermissionResource extends defineResource([], {
  check: 'GET rbac/permissions/check',
}) {
  /**
   * Takes the `permissions` field out of the body. `SuperAdminAuthorizationPermissionResource` has
   * a method of the same name, but declares it as a route ending in `-> permissions`.
   */
  async loadUserPermissions(userId: string, userTypes: string[] = []): Promise<unknown> {
    const { data } = await this.agent.get(this.path(userId), { params: { userTypes } })
    return data.permissions
  }
}

export class AuthorizationPermissionSetResource extends defineResource(['list']) {}

export class SuperAdminAuthorizationRoleResource extends defineResource(['list'], {
  getUserRoles: 'GET rbac/superAdminRoles/user/{userId}',
  addRolesToUser: 'PUT rbac/superAdminRoles/user/{userId}',
}) {}

export class SuperAdminAuthorizationPermissionResource extends defineResource([], {
  loadUserPermissions: 'GET rbac/permissions/superAdmin/{userId} -> permissions',
}) {}

export class UserRoleResource extends defineResource([]) {
  /**
   * The path takes the user's id, not the id of a role assignment; the roles travel in the body.
   */
  async updateUserRoles(userId: string, roleIds: string[]): Promise<unknown> {
    return bodyOf(this.agent.patch(this.path(userId), { roleIds }))
  }
}
