import { describeService, securitySchemes } from '../builders/document'
import { anyone, empty, get, post, tagged } from '../builders/operations'
import { reserved, standardParameters } from '../builders/parameters'
import { bool, choice, closed, internal, list, open, str, uuid } from '../builders/schemas'
import { errorRecord } from '../common/errorRecord'

/** Single sign-on, and what a token stands for. */
export const IdentitySpec = describeService({
  info: {
    version: 'v1',
    title: 'Tavro Identity API',
    description: 'Single sign-on, and what a token stands for.',
  },
  operations: [
    ...tagged('WorkOS', [
      post('/identity/workos/auth', 'POST-identity-workos-auth', {
        summary: 'Answers with the address at which the sign-in starts',
        internal,
        access: anyone,
        query: [{ code: str() }],
        body: closed({ domain: str(), provider: str(), redirectURI: str(), state: str() }),
        200: closed({ 'authorizationUrl*': str() }),
      }),
      post('/identity/workos/callback/rider', 'POST-identity-workos-callback-rider', {
        summary: "Exchanges the sign-in's code for a token of the user in the organisation",
        internal,
        access: anyone,
        body: closed({ 'organizationId*': uuid(), 'code*': str() }),
        200: closed({ 'token*': str(), 'userId*': uuid() }),
      }),
      post('/identity/workos/callback/admin', 'POST-identity-workos-callback-admin', {
        summary: "Exchanges the sign-in's code for a token of the user alone",
        internal,
        access: anyone,
        body: closed({ 'code*': str() }),
        200: closed({ 'token*': str(), 'userId*': uuid() }),
      }),
      get('/identity/workos/riderRedirect', 'GET-identity-workos-riderRedirect', {
        summary: 'Sends the rider back into the app that the sign-in was started from',
        internal,
        access: anyone,
        query: [
          {
            'state*': reserved(str('a serialised object holding `redirectUri` and `mobileAppId`')),
            'code*': str('the WorkOS code to be exchanged for a platform user token'),
          },
        ],
        302: empty,
      }),
      post(
        '/identity/workos/generateAdminPortalUrl',
        'POST-identity-workos-generateAdminPortalLink',
        {
          internal,
          access: anyone,
          body: closed({ 'domain*': str(), 'name*': str(), 'returnUrl*': str() }),
          200: closed({ 'adminPortalUrl*': str() }),
        },
      ),
    ]),

    ...tagged('Token Validation', [
      get('/identity/tokenContext', 'GET-identity-token-context', {
        summary: 'What the access token stands for; 401 when it is not valid',
        internal,
        access: anyone,
        200: open({
          'subjectType*': choice(['user', 'apikey', 'service', 'app']),
          'subjectId*': str(
            "the subject's id, whose meaning follows `subjectType`: a user id for a user",
          ),
          organizationId: uuid("the token's organisation, if it has one"),
          isTestOrganization: bool('whether that organisation is a test organisation'),
          userRoles: list(str(), 'user tokens only'),
          userTypes: open(
            { isAdmin: bool(), isSuperAdmin: bool(), isDriver: bool(), isRider: bool() },
            'user tokens only',
          ),
          appOauthScopes: list(str(), 'the OAuth scopes of the token; app tokens only'),
        }),
      }),
    ]),
  ],
  schemas: { Error: errorRecord },
  parameters: standardParameters,
  securitySchemes,
  tags: [{ name: 'Token Validation' }, { name: 'WorkOS' }],
})
