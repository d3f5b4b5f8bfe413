/*
 * Protocol strings for the OAuth 2.0 authorization code flow, from the authorize request to the
 * token. The snake-case values are what travels over the wire, so only the member names may be
 * restyled.
 */
import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

/**
 * With `code` as the sole value, the implicit flow's `token` is not part of this type.
 */
export const OAuthAuthorizeResponseType = defineEnum(['code'])
export type OAuthAuthorizeResponseType = EnumValue<typeof OAuthAuthorizeResponseType>

export const OAuthGrantType = defineEnum(['authorization_code', 'refresh_token'], {
  AuthorizationCode: 'authorization_code',
  RefreshToken: 'refresh_token',
})
export type OAuthGrantType = EnumValue<typeof OAuthGrantType>

export const OAuthTokenType = defineEnum(['bearer'])
export type OAuthTokenType = EnumValue<typeof OAuthTokenType>

/**
 * These are the authorization endpoint's error codes; token endpoint codes such as `invalid_grant`
 * are not among them.
 */
export const OAuthError = defineEnum(
  [
    'invalid_request',
    'unauthorized_client',
    'access_denied',
    'unsupported_response_type',
    'invalid_scope',
    'server_error',
    'temporarily_unavailable',
  ],
  {
    InvalidRequest: 'invalid_request',
    UnauthorizedClient: 'unauthorized_client',
    AccessDenied: 'access_denied',
    UnsupportedResponseType: 'unsupported_response_type',
    InvalidScope: 'invalid_scope',
    ServerError: 'server_error',
    TemporarilyUnavailable: 'temporarily_unavailable',
  },
)
export type OAuthError = EnumValue<typeof OAuthError>
