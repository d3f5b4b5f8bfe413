/*
 * Describes the HTTP interface through which apps are registered, authorised, installed and sent
 * webhooks. In the OAuth path, authorize takes the requested scopes and answers with a callback
 * address, then token exchanges the resulting code, or later a refresh token, for an access token.
 * The operations refer to body and response schemas by name, and those names are keys of the
 * `schemas` map in the same call, so renaming one means changing both places. The token and
 * authenticate endpoints are open to `anyone`, since their callers present credentials in the
 * body. Webhook sending takes its `type` from `WebhookType`, while the webhook create and update
 * bodies accept any string there.
 */
import { describeService, securitySchemes } from '../builders/document'
import { anyone, as, del, empty, get, page, patch, post } from '../builders/operations'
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
  uuid,
} from '../builders/schemas'
import { errorRecord } from '../common/errorRecord'

/**
 * Media type of HTML form posts, which OAuth 2.0 clients use for token requests. The token and
 * authenticate endpoints both accept it beside JSON, with one schema for the two encodings, so a
 * field added to `OAuthTokenRequestBody` or `OAuthAuthenticateRequestBody` has to be expressible
 * as a form field as well. The two lists name the types in opposite order, form first for token
 * and JSON first for authenticate; keep that order when editing, as it passes into the
 * description.
 */
const FORM = 'application/x-www-form-urlencoded'

/** Partners' apps: how they are authorised, installed and told of events. */
export const AppSpec = describeService({
  info: { version: 'v1', title: 'Tavro App API', description: '' },
  operations: [
    post('/app/oauth/authorize', 'POST-oauth-authorize', {
      summary: "Grants an app the requested scopes and answers with the app's callback address",
      internal,
      body: 'OAuthAuthorizePostBody',
      200: closed({ callbackUri: str() }),
    }),
    post('/app/oauth/token', 'POST-oauth-token', {
      summary: 'Exchanges an authorisation code or a refresh token for an access token',
      access: anyone,
      body: as([FORM, 'application/json'], 'OAuthTokenRequestBody'),
      200: open({
        'access_token*': str(),
        'refresh_token*': str(),
        'token_type*': str(),
        'expires*': num(),
      }),
    }),
    post('/app/oauth/authenticate', 'POST-oauth-authenticate', {
      summary: "Checks an app's signed token",
      internal,
      access: anyone,
      body: as(['application/json', FORM], 'OAuthAuthenticateRequestBody'),
      204: any(),
    }),
    post('/app/webhooks/send', 'POST-webhook-send', {
      summary: 'Sends every webhook of the type that is registered for the organisation',
      internal,
      body: closed({
        'organizationId*': uuid(),
        'body*': closed({ 'type*': 'WebhookType', data: open() }),
        appId: str("when given, only that app's webhooks fire"),
      }),
      200: open({}, { nullable }),
    }),
    get('/app/apps/{id}', 'GET-app', { internal, 200: 'AppResponse' }),
    patch('/app/apps/{id}', 'PATCH-app', { internal, body: 'AppPatchBody', 200: 'AppResponse' }),
    del('/app/apps/{id}', 'DELETE-app', { internal, 204: empty }),
    patch('/app/apps/{id}/clientSecret', 'PATCH-app-clientSecret', {
      summary: 'Makes a new client secret',
      internal,
      200: 'AppResponse',
    }),
    get('/app/apps', 'LIST-app', {
      internal,
      query: ['Limit', 'Skip', 'FromCreatedAt', 'ToCreatedAt', 'OrderBy', 'OrderDirection'],
      200: page('AppResponse'),
    }),
    post('/app/apps', 'POST-app', { internal, body: 'AppPostBody', 201: 'AppResponse' }),
    get('/app/appInstallations', 'LIST-appInstallation', {
      internal,
      query: [
        'Limit',
        'Skip',
        'FromCreatedAt',
        'ToCreatedAt',
        'OrderBy',
        'OrderDirection',
        { appId: uuid("only that app's installations") },
      ],
      200: page('AppInstallationResponse'),
    }),
    get('/app/appInstallations/{id}', 'GET-appInstallation', {
      internal,
      200: 'AppInstallationResponse',
    }),
    del('/app/appInstallations/{id}', 'DELETE-appInstallation', { internal, 204: empty }),
    get('/app/webhooks', 'LIST-appWebhook', {
      internal,
      query: [
        'Limit',
        'Skip',
        'FromCreatedAt',
        'ToCreatedAt',
        'OrderBy',
        'OrderDirection',
        { 'appId*': uuid() },
      ],
      200: page('AppWebhookResponse', { isClosed: true }),
    }),
    post('/app/webhooks', 'POST-appWebhook', {
      internal,
      body: 'AppWebhookPostBody',
      201: 'AppWebhookResponse',
    }),
    get('/app/webhooks/{id}', 'GET-appWebhook', { internal, 200: 'AppWebhookResponse' }),
    patch('/app/webhooks/{id}', 'PATCH-appWebhook', {
      internal,
      body: 'AppWebhookPatchBody',
      200: 'AppWebhookResponse',
    }),
    del('/app/webhooks/{id}', 'DELETE-appWebhook', { internal, 204: empty }),
  ],
  schemas: {
    WebhookType: choice([
      'requestStatus',
      'vehicleLocation',
      'eta',
      'paymentMethodCreated',
      'paymentMethodArchived',
      'dutyMatchingStatus',
      'riderCreated',
      'riderUpdated',
      'walletBalanceUpdated',
    ]),
    OAuthTokenRequestBody: open({
      'grant_type*': str(),
      'client_id*': str(),
      client_secret: str('never sent by front-end applications'),
      code: str('required when `grant_type` is "authorization_code"'),
      redirect_uri: str('required when `grant_type` is "authorization_code"'),
      refresh_token: str('required when `grant_type` is "refresh_token"'),
    }),
    OAuthAuthenticateRequestBody: closed({ 'token*': str() }),
    AppPatchBody: closed(
      {
        name: str(),
        description: str(),
        logoUrl: str({ nullable }),
        installUri: str(),
        redirectUris: list(str()),
        requiredScopes: list(str()),
      },
      { internal },
    ),
    AppPostBody: closed({
      'name*': str(),
      'description*': str(),
      logoUrl: str({ nullable }),
      'installUri*': str(),
      'redirectUris*': list(str()),
      'requiredScopes*': list(str()),
    }),
    AppResponse: closed(
      {
        'id*': str(),
        'organizationId*': uuid(),
        'name*': str(),
        'description*': str(),
        'logoUrl*': str({ nullable }),
        'installUri*': str(),
        redirectUris: list(str()),
        clientSecret: str(),
        webhookVerificationToken: str(),
        'requiredScopes*': list(str()),
        'createdAt*': num(),
        'updatedAt*': num(),
      },
      { internal },
    ),
    AppInstallationResponse: closed(
      {
        id: str(),
        organizationId: uuid(),
        app: open({ name: str(), description: str() }),
        appId: uuid(),
        grantedScopes: list(str()),
        updatedAt: num(),
        createdAt: num(),
      },
      { internal },
    ),
    AppWebhookPatchBody: closed({ type: str(), url: str() }, { internal }),
    AppWebhookPostBody: closed({ 'appId*': uuid(), 'type*': str(), 'url*': str() }, { internal }),
    AppWebhookResponse: closed(
      { id: str(), appId: uuid(), type: str(), url: str(), createdAt: num(), updatedAt: num() },
      { internal },
    ),
    OAuthAuthorizePostBody: closed(
      {
        'response_type*': str(),
        'client_id*': str(),
        'redirect_uri*': str(),
        'scope*': str(),
        state: str(),
        cancel: bool('true when the user cancels the authorisation'),
      },
      { internal },
    ),
    Error: errorRecord,
  },
  parameters: standardParameters,
  securitySchemes,
  tags: [],
})
