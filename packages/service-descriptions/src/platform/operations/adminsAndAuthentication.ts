import {
  as,
  anyone,
  app,
  bearerOrApp,
  del,
  empty,
  get,
  page,
  patch,
  post,
  tagged,
} from '../../builders/operations'
import { pipes } from '../../builders/parameters'
import {
  bool,
  closed,
  internal,
  list,
  nullable,
  num,
  open,
  optional,
  requiredSets,
  str,
  unique,
  uuid,
} from '../../builders/schemas'
import { announcementFields } from '../schemas/peopleAndBookings'

const adminRoles =
  'administrator, operationsManager, bookingAgent, scheduler, servicePlanner, financeManager, accessToMorvaneReports, accessToOrviaReports, accessToAnalytics, accessToVantri, accessToOrvia or developer'

export const adminsAndAuthentication = () => [
  ...tagged('Admins', [
    get('/admins', 'LIST-admins', {
      internal,
      query: [
        'LimitHigh',
        'Skip',
        'FromCreatedAt',
        'ToCreatedAt',
        'Ids',
        'Search',
        {
          email: str('users with this e-mail address'),
          phoneNumber: str({ max: 16 }, 'users with this phone number'),
          authorizationGroup: uuid(),
          role: str(),
        },
      ],
      200: page('AdminListResponse'),
    }),
    post('/admins', 'POST-admin', {
      internal,
      body: closed({
        firstName: str({ nullable, max: 32 }),
        lastName: str({ nullable, max: 32 }),
        photoUrl: str({ nullable }),
        phoneNumber: str({ nullable, max: 16 }),
        'email*': str({ nullable, max: 64 }),
        roles: list(str(), adminRoles),
        authorizationGroupIds: list(uuid()),
        isSubscribedToWeeklyReports: bool(),
        isSubscribedToDailyReports: bool(),
        skipWelcomeEmail: bool(),
      }),
      201: 'AdminResponse',
    }),
    post('/admins/import', 'IMPORT-admins', {
      internal,
      201: 'ImportResponse',
      202: 'ImportResponseInProgress',
    }),
    get('/admins/import', 'GET-admin-import-details', {
      summary: 'What an admin import accepts',
      internal,
      200: 'ImportDetailsResponse',
    }),
    get('/admins/{id}', 'GET-admin', { internal, 200: 'AdminResponse' }),
    patch('/admins/{id}', 'PATCH-admin', {
      internal,
      body: closed({
        firstName: str({ nullable, max: 32 }),
        lastName: str({ nullable, max: 32 }),
        photoUrl: str({ nullable }),
        roles: list(str(), { unique }, adminRoles),
        authorizationGroupIds: list(uuid(), { min: 1 }),
        isSubscribedToWeeklyReports: bool(),
        isSubscribedToDailyReports: bool(),
      }),
      200: 'AdminResponse',
    }),
    del('/admins/{id}', 'DELETE-admin', { internal, 204: empty }),
  ]),

  ...tagged('Alert Subscriptions', [
    post('/alertSubscriptions', 'POST-alert-subscription', {
      summary: 'Subscribes an administrator to one type of alert by one delivery method',
      internal,
      body: closed({
        'userId*': uuid(),
        'deliveryMethod*': 'AlertDeliveryMethod',
        'alertType*': 'AlertType',
      }),
      201: 'AlertSubscription',
    }),
    get('/alertSubscriptions', 'LIST-alert-subscriptions', {
      internal,
      query: [
        'Limit',
        'Skip',
        'FromCreatedAt',
        'ToCreatedAt',
        'OrderBy',
        'OrderDirection',
        { userId: uuid(), deliveryMethod: str(), organizationId: str(), alertType: str() },
      ],
      200: page('AlertSubscription', { isOptional: true }),
    }),
    del('/alertSubscriptions/{id}', 'DELETE-alert-subscription', { internal, 204: empty }),
  ]),

  ...tagged('Announcements', [
    get('/announcements', 'LIST-announcements', {
      access: app('announcement:read'),
      query: [
        'LimitHigh',
        'Skip',
        'FromCreatedAt',
        'ToCreatedAt',
        'OrderBy',
        'OrderDirection',
        { status: pipes(list('AnnouncementStatus')) },
      ],
      200: page('Announcement'),
    }),
    post('/announcements', 'POST-announcement', {
      access: app('announcement:write'),
      body: closed(announcementFields),
      201: 'Announcement',
    }),
    get('/announcements/active', 'GET-announcements-active', {
      summary: 'The announcements active now, at the given position if there is one',
      access: app('announcement:read'),
      query: [{ latitude: num({ nullable }), longitude: num({ nullable }) }],
      200: open({ 'announcements*': list('Announcement') }),
    }),
    get('/announcements/{id}', 'GET-announcement', {
      access: bearerOrApp('announcement:read'),
      200: 'Announcement',
    }),
    patch('/announcements/{id}', 'PATCH-announcement', {
      access: app('announcement:write'),
      body: closed(optional(announcementFields)),
      200: 'Announcement',
    }),
  ]),

  ...tagged('Custom Links', [
    get('/customLinks', 'LIST-customLinks', {
      internal,
      query: ['Limit', 'Skip', 'FromCreatedAt', 'ToCreatedAt', 'OrderBy', 'OrderDirection'],
      200: page('CustomLinkOutput'),
    }),
    post('/customLinks', 'POST-customLink', {
      internal,
      body: 'CustomLinkInput',
      201: 'CustomLinkOutput',
    }),
    get('/customLinks/{id}', 'GET-customLink', { internal, 200: 'CustomLinkOutput' }),
    patch('/customLinks/{id}', 'PATCH-customLink', {
      internal,
      body: closed({ name: str(), value: str() }),
      200: 'CustomLinkOutput',
    }),
    del('/customLinks/{id}', 'DELETE-customLink', { internal, 204: empty }),
  ]),

  ...tagged('API Keys', [
    get('/apikeys', 'LIST-apikeys', {
      internal,
      query: [
        'Limit',
        'Skip',
        'FromCreatedAt',
        'ToCreatedAt',
        'OrderBy',
        'OrderDirection',
        { userId: uuid() },
      ],
      200: page('ApiKeyOutput'),
    }),
    post('/apikeys', 'POST-apikey', { internal, body: 'ApIKeyInput', 201: 'ApiKeyCreateOutput' }),
    get('/apikeys/{id}', 'GET-apikey', { internal, 200: 'ApiKeyOutput' }),
    patch('/apikeys/{id}', 'PATCH-apikey', {
      internal,
      body: closed({ name: str() }),
      200: 'ApiKeyOutput',
    }),
    del('/apikeys/{id}', 'DELETE-apikey', { internal, 204: empty }),
  ]),

  ...tagged('Authentication', [
    post('/auth/email/reset/request', 'AUTH-email-reset-request', {
      summary: 'Starts a password reset by e-mail',
      access: anyone,
      body: closed({ 'email*': str() }),
      200: empty,
    }),
    post('/auth/email/reset/verify', 'AUTH-email-reset-verify', {
      summary: 'Completes the password reset',
      access: anyone,
      body: closed({
        'token*': str('the verification code that the reset e-mail carried'),
        'password*': str({ max: 1024 }, 'the new password'),
      }),
      200: empty,
    }),
    get('/auth/metadata', 'AUTH-metadata', { internal, 200: 'AuthenticationMetadata' }),
    post('/auth/pusher', 'AUTH-pusher', {
      summary: "Authorises a client's connection to a private channel of the realtime service",
      internal,
      body: as('application/*', closed({ 'socket_id*': str(), 'channel_name*': str() })),
      200: open(),
    }),
    get('/auth/pusher/config', 'AUTH-pusher-config', {
      summary: "The realtime client's configuration",
      internal,
      200: 'PusherConfig',
    }),
    post('/auth/token', 'AUTH-token', {
      summary:
        "With the organisation's secret key, a server issues a user's token and hands it to that user's client",
      body: closed({ userId: uuid(), organizationId: uuid(), 'scope*': 'Scope' }),
      201: 'Token',
    }),
    post('/auth/token/superAdmin', 'AUTH-superAdminToken', {
      internal,
      201: closed({ 'token*': str() }),
    }),
    post('/auth2/email/login', 'AUTH2-email-login', {
      internal,
      access: anyone,
      body: closed({ 'email*': str(), 'password*': str({ max: 1024 }), 'scope*': 'Scope' }),
      200: 'UserToken',
    }),
    post('/auth/driver/login', 'AUTH-driver-login', {
      internal,
      access: anyone,
      body: {
        ...closed({
          password: str({ max: 1024 }),
          organizationKey: str({ min: 2, max: 10 }),
          email: str({ max: 64 }),
          username: str({ max: 64 }),
        }),
        ...requiredSets(['email', 'password'], ['username', 'organizationKey', 'password']),
      },
      200: 'UserToken',
    }),
    post('/auth/rider/test/login', 'AUTH-rider-test-login', {
      summary: 'Signs reviewers of the app stores in, past single sign-on; not for general use',
      internal,
      access: anyone,
      body: closed({
        'username*': str(),
        'password*': str({ max: 1024 }),
        'organizationId*': uuid(),
      }),
      200: 'UserToken',
    }),
    post('/auth/rider/phone/request', 'AUTH-rider-phone-request', {
      summary: "Sends a verification code to the rider's phone",
      internal,
      access: anyone,
      body: closed({
        'phoneNumber*': str(),
        'organizationId*': uuid(),
        verificationMethod: 'VerificationMethod',
        createdInterface: 'CreatedInterface',
        appHash: str(
          "the Android app's hash that lets the phone pick the code out of the SMS by itself, with no typing and no extra permission",
        ),
      }),
      200: empty,
    }),
    post('/auth/rider/phone/verify', 'AUTH-rider-phone-verify', {
      internal,
      access: anyone,
      body: closed({ 'organizationId*': uuid(), 'phoneNumber*': str(), 'code*': str() }),
      200: 'UserToken',
    }),
    post('/auth/rider/phone/safelist', 'AUTH-rider-phone-add-safelist', {
      summary: 'Puts a phone number on the safelist of phone verification',
      internal,
      body: closed({ 'phoneNumber*': str() }),
      204: empty,
    }),
    post('/auth/rider/email/request', 'AUTH-rider-email-request', {
      summary: "Sends a verification code to the rider's e-mail address",
      internal,
      access: anyone,
      body: closed({ 'email*': str(), 'organizationId*': uuid() }),
      200: empty,
    }),
    post('/auth/rider/email/verify', 'AUTH-rider-email-verify', {
      internal,
      access: anyone,
      body: closed({ 'organizationId*': uuid(), 'email*': str(), 'code*': str() }),
      200: 'UserToken',
    }),
    post('/auth/rider/phonePin', 'AUTH-rider-phonePin', {
      internal,
      access: anyone,
      body: closed({ 'organizationId*': uuid(), 'externalNumericId*': num(), 'phonePin*': str() }),
      200: 'UserToken',
    }),
    post('/auth/rider/pin/login', 'AUTH-rider-pin-login-public', {
      internal,
      access: anyone,
      body: closed({
        'organizationId*': uuid(),
        'externalNumericId*': num(),
        'phonePin*': str({ min: 6, max: 6 }),
      }),
      200: 'UserToken',
    }),
  ]),
]
