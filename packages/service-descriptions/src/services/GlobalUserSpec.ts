import { describeService, securitySchemes } from '../builders/document'
import { del, empty, get, page, patch, post } from '../builders/operations'
import { commas, standardParameters } from '../builders/parameters'
import { closed, list, open, str } from '../builders/schemas'
import { errorRecord } from '../common/errorRecord'

/** Users who are known in every region. */
export const GlobalUserSpec = describeService({
  info: { version: 'v1', title: 'Tavro Example API', description: '' },
  operations: [
    get('/global/users/{id}', 'GET-globalUser-user', { 200: 'GlobalUserResponse' }),
    del('/global/users/{id}', 'DELETE-globalUser-user', { 204: empty }),
    patch('/global/users/{id}', 'PATCH-globalUser-user', {
      body: 'GlobalUserPatchDataBody',
      200: 'GlobalUserResponse',
    }),
    get('/global/users', 'LIST-globalUser-user', {
      query: [
        'Limit',
        'Skip',
        'FromCreatedAt',
        'ToCreatedAt',
        'OrderBy',
        'OrderDirection',
        'Ids',
        { emails: commas(list(str(), 'the e-mail addresses to look for')) },
      ],
      200: page('GlobalUserResponse', { isOptional: true }),
    }),
    post('/global/users', 'POST-globalUser-user', {
      body: 'GlobalUserPostDataBody',
      201: 'GlobalUserResponse',
    }),
  ],
  schemas: {
    GlobalUserAuthenticationParameter: open({ 'salt*': str(), hash: str(), pbkdf2Hash: str() }),
    GlobalUserAuthentication: open({ local: 'GlobalUserAuthenticationParameter' }),
    GlobalUserResponse: closed({
      'id*': str(),
      'email*': str(),
      authentication: 'GlobalUserAuthentication',
      secret: str(),
    }),
    GlobalUserPostDataBody: open({
      'email*': str(),
      authentication: 'GlobalUserAuthentication',
      secret: str(),
    }),
    GlobalUserPatchDataBody: open({
      email: str(),
      authentication: 'GlobalUserAuthentication',
      secret: str(),
    }),
    Error: errorRecord,
  },
  parameters: standardParameters,
  securitySchemes,
  tags: [{ name: 'Global User' }, { name: 'User' }],
})
