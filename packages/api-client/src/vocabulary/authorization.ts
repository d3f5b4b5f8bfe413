import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

/** Whom an authenticated call runs as. */
export const AuthType = defineEnum(['user', 'apikey', 'service', 'app'], { ApiKey: 'apikey' })
export type AuthType = EnumValue<typeof AuthType>

/** What a user's token may reach. */
export const Scope = defineEnum(['full', 'self'])
export type Scope = EnumValue<typeof Scope>

/** Names the organisation that a call acts for. */
export const AuthHeader = defineEnum(['organization-id'], { OrganizationId: 'organization-id' })
export type AuthHeader = EnumValue<typeof AuthHeader>

export const AuthorizationRoleStatus = defineEnum(['active', 'archived'])
export type AuthorizationRoleStatus = EnumValue<typeof AuthorizationRoleStatus>

export const AuthorizationUserGroupStatus = defineEnum(['active', 'archived'])
export type AuthorizationUserGroupStatus = EnumValue<typeof AuthorizationUserGroupStatus>

/** What a user group can be given a role on. */
export const AccessGrantObjectType = defineEnum(
  ['organization', 'orviaCaseType', 'orviaForm', 'operationsProvider'],
  { EligibilityCaseType: 'orviaCaseType', EligibilityForm: 'orviaForm' },
)
export type AccessGrantObjectType = EnumValue<typeof AccessGrantObjectType>
