import { describeService, securitySchemes } from '../builders/document'
import { anyone, empty, get, post } from '../builders/operations'
import { standardParameters } from '../builders/parameters'
import {
  any,
  bool,
  choice,
  closed,
  internal,
  list,
  nullable,
  num,
  open,
  str,
} from '../builders/schemas'
import { errorRecord } from '../common/errorRecord'
import { mobileApp } from '../common/mobileApp'

/** Look-ups across the regions: mobile apps, organisations and regions. */
export const GlobalProxySpec = describeService({
  info: {
    version: 'v1',
    title: 'Tavro Global Proxy API',
    description: 'Look-ups across the regions.',
  },
  operations: [
    get('/global/mobileApps/{id}/server', 'GET-mobileApp-region', {
      summary: 'The server that the mobile app connects to',
      access: anyone,
      path: { id: str("a mobile app's uuid or its `clientId`") },
      200: closed({ 'url*': str() }),
    }),
    get('/global/mobileApps', 'LIST-global-mobileApps', {
      summary: 'The mobile apps in use, for callers with the header `x-api-key`',
      internal,
      access: anyone,
      query: [
        {
          regions: str('comma-separated region names; all regions when absent'),
          fields: str(
            'comma-separated field names; when given, only those fields are answered instead of whole records and client ids are deduplicated across regions; `clientId` is the only field supported',
          ),
        },
      ],
      200: open({ 'data*': list(any()) }),
    }),
    get('/global/mobileApps/{id}', 'GET-global-mobileApp', {
      summary: 'What anyone may know of the mobile app and its organisations',
      access: anyone,
      path: { id: str("a mobile app's uuid or its `clientId`") },
      200: 'GlobalMobileApp',
    }),
    get('/global/organizations', 'GET-globalOrgs-list', {
      access: anyone,
      query: [{ isAdmin: str(), isDriver: str() }],
      200: closed({ 'data*': list('GlobalOrganizationResponse') }),
    }),
    get('/global/organizations/{id}', 'GET-globalOrgs-organization', {
      access: anyone,
      200: 'GlobalOrganizationResponse',
    }),
    get('/global/organizations/key/{key}', 'GET-globalOrgs-organizationByKey', {
      access: anyone,
      path: { key: str('the organisation key') },
      200: 'GlobalOrganizationResponse',
    }),
    get('/global/regions', 'GET-global-regions-list', {
      internal,
      200: list('ApiRegionInformation'),
    }),
    post('/global/farovanWebhook', 'PROXY-farovan-webhook', {
      summary: 'Forwards the webhook of an outside fleet to the region that holds the ride',
      internal,
      access: anyone,
      body: closed({
        'externalId*': str(),
        provider: choice(['lyft', 'uber', 'icabbi', 'uzurv', 'jagwire']),
      }),
      204: empty,
    }),
  ],
  schemas: {
    GlobalOrganizationResponse: closed({
      'id*': str(),
      'name*': str(),
      'apiHost*': str(),
      'routingHost*': str(),
      logoUrl: str({ nullable }),
      organizationKey: str({ nullable }),
      'isMaintenanceEnabled*': bool(),
      'enabledPublicFeatureFlags*': list(str()),
    }),
    MobileAppClientId: open({ 'clientId*': str() }),
    GlobalMobileApp: mobileApp({ createdAt: num(), name: str() }, { 'apiHost*': str() }),
    ApiRegionInformation: closed({ 'name*': str(), 'apiUrl*': str(), 'routingHost*': str() }),
    Error: errorRecord,
  },
  parameters: standardParameters,
  securitySchemes,
  tags: [],
})
