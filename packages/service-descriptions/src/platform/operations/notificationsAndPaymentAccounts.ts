/*
 * Describes the operations for bulk notifications and their analytics, charges, connected
 * accounts, payment providers, denials and devices. `notificationsAndPaymentAccounts` returns them
 * as one flat list, in which `tagged` groups the operations of each subject. Two pieces are built
 * when the module loads and reused: the filters of a bulk notification, and the operation that
 * registers a device, which is also exported by itself. The fields of a denial come from the
 * schemas module, so a change there alters the request bodies here.
 */
import { always, del, empty, get, page, patch, post, tagged } from '../../builders/operations'
import { pipes } from '../../builders/parameters'
import {
  bool,
  choice,
  closed,
  int,
  internal,
  list,
  nullable,
  num,
  open,
  optional,
  str,
  uuid,
} from '../../builders/schemas'
import { denialFields } from '../schemas/referredTo'

/**
 * Shared by the bodies that create and update a bulk notification, so both accept the same filters
 * and a change here reaches both. None of its keys has a star, not even inside
 * `pastScheduledTripDate`, where either end of the period may also be null: a start date with a
 * null end is an accepted shape. `/bulkNotifications/send` does not use it, because that operation
 * names its recipients directly in `riderIds*`.
 */
const bulkNotificationFilters = open({
  groupIds: list(str()),
  pastScheduledTripDate: open({ startDate: str({ nullable }), endDate: str({ nullable }) }),
  serviceIds: list(str()),
})

/**
 * Declared outside the list and exported so that other modules can refer to this one operation;
 * the `Devices` group below includes the same object and not a copy, so treat it as read-only.
 * Both 200 and 201 return a `Device`, since the call may update an existing device or add one, and
 * a client has to handle either status. `firebaseIid` is what a device is matched by, here and in
 * the delete operation, yet it may be null or absent; `deviceVersion*` is the only starred key.
 * The patch operation does not offer `firebaseIid`, so it cannot change that identifier.
 */
export const postDevice = post('/devices', 'POST-devices', {
  summary: 'Adds a device, or updates the one that the user has with the same `firebaseIid`',
  internal,
  body: closed({
    clientId: str({ nullable }),
    expoToken: str({ nullable }),
    firebaseIid: str({ nullable }),
    firebaseToken: str({ nullable }),
    deviceOS: choice(['android', 'ios']),
    'deviceVersion*': str(),
    appType: 'AppType',
    appVersion: str({ nullable }),
    appName: str({ nullable }),
    mobileAppId: uuid(),
  }),
  200: 'Device',
  201: 'Device',
})

/**
 * Apart from `postDevice`, the operations are built anew on each call. `denialFields` serves
 * twice: as it is for creating a denial, and through `optional` for updating one, so a field added
 * there appears in both bodies. The channels are written out in two places that must stay in step,
 * the `type` choice of the analytics list and the keys of the count response: sms, phoneCall,
 * email and push. A payment provider's `type*` is set at creation and is not among the patch
 * fields. A refund's `amount` is a whole number from 0 up and has no star, unlike `refundReason*`.
 */
export const notificationsAndPaymentAccounts = () => [
  ...tagged('Bulk Notifications', [
    get('/bulkNotifications', 'LIST-bulk-notifications', {
      internal,
      query: [
        'Limit',
        'Skip',
        'FromCreatedAt',
        'ToCreatedAt',
        'OrderBy',
        'OrderDirection',
        {
          status: choice(['sent', 'scheduled', 'cancelled']),
          deliveryMethod: 'NotificationDeliveryMethod',
        },
      ],
      200: page('BulkNotification'),
    }),
    post('/bulkNotifications', 'POST-bulk-notification', {
      internal,
      body: closed({
        'deliveryMethod*': 'NotificationDeliveryMethod',
        'name*': str({ min: 1, max: 200 }),
        'filters*': bulkNotificationFilters,
        'filterType*': 'BulkNotificationFilterType',
        'defaultMessages*': 'NotificationLanguageContent',
        messageOverrides: 'BulkNotificationMessageOverrides',
        scheduledTs: num({ nullable }),
      }),
      201: 'BulkNotification',
    }),
    post('/bulkNotifications/send', 'POST-bulk-notification-send', {
      summary: 'Sends a message to the listed riders',
      internal,
      body: closed({
        'organizationId*': uuid(),
        'deliveryMethod*': 'NotificationDeliveryMethod',
        'defaultMessages*': 'NotificationLanguageContent',
        'messageOverrides*': 'BulkNotificationMessageOverrides',
        'riderIds*': list(uuid()),
        emailReplyTo: str(),
      }),
      204: empty,
    }),
    get('/bulkNotifications/{id}', 'GET-bulk-notification', { internal, 200: 'BulkNotification' }),
    patch('/bulkNotifications/{id}', 'PATCH-bulk-notification', {
      internal,
      body: closed({
        deliveryMethod: 'NotificationDeliveryMethod',
        name: str({ min: 1, max: 200 }),
        filters: bulkNotificationFilters,
        filterType: 'BulkNotificationFilterType',
        defaultMessages: 'NotificationLanguageContent',
        messageOverrides: 'BulkNotificationMessageOverrides',
        scheduledTs: num({ nullable }),
        status: 'BulkNotificationStatus',
      }),
      200: 'BulkNotification',
    }),
  ]),

  ...tagged('Notification Analytics', [
    get('/notificationAnalytics', 'LIST-notificationAnalytics', {
      internal,
      query: [
        'Limit',
        'Skip',
        'FromCreatedAt',
        'ToCreatedAt',
        'OrderBy',
        'OrderDirection',
        {
          bulkNotificationId: uuid(),
          type: choice(['sms', 'phoneCall', 'email', 'push']),
          status: choice(['sending', 'delivered', 'failed']),
        },
      ],
      200: page('NotificationAnalytics'),
    }),
    get('/notificationAnalytics/{id}', 'GET-notificationAnalytics', {
      internal,
      200: 'NotificationAnalytics',
    }),
    get('/notificationAnalytics/count/{id}', 'GET-notificationAnalytics-count', {
      summary: 'The status counts of the notifications, in total and per channel',
      internal,
      200: closed({
        'total*': 'BulkNotificationStatusCounts',
        'sms*': 'BulkNotificationStatusCounts',
        'phoneCall*': 'BulkNotificationStatusCounts',
        'email*': 'BulkNotificationStatusCounts',
        'push*': 'BulkNotificationStatusCounts',
      }),
    }),
  ]),

  ...tagged('Charges', [
    get('/charges', 'LIST-charges', {
      query: [
        'LimitHigh',
        'SkipHigh',
        'FromCreatedAt',
        'ToCreatedAt',
        'OrderBy',
        'OrderDirection',
        {
          status: 'ChargeStatus',
          dispatchStatus: 'RequestDispatchStatus',
          requestId: uuid('only the charges of this request'),
          userId: uuid('only the charges of this user'),
          farePassAllocationId: uuid('only the charges of this fare pass allocation'),
          externalIds: pipes(list(str())),
          groupChargeType: choice(
            ['parent', 'child'],
            'for grouped transactions a parent charge is the overall charge of the group and a child charge one charge inside it; with parent, the list holds the parent charges and the charges outside any group',
          ),
          groupChargeId: uuid('only the charges of this group charge'),
        },
      ],
      200: page('Charge'),
    }),
    post('/charges', 'POST-charge', {
      internal,
      body: closed({ 'amount*': int(), 'currency*': 'Currency', 'paymentMethodId*': uuid() }),
      201: 'Charge',
    }),
    get('/charges/{id}', 'GET-charge', { 200: 'Charge' }),
    post('/charges/{id}/refund', 'POST-charge-refund', {
      summary: 'Only administrators may refund a charge',
      body: closed({ 'refundReason*': str(), amount: int({ min: 0 }) }),
      201: 'Charge',
    }),
  ]),

  ...tagged('Connected Accounts', [
    get('/connectedAccounts', 'LIST-connectedAccounts', {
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
      200: page('ConnectedAccount'),
    }),
    post('/connectedAccounts/gopass/paymentMethod', 'POST-connectedAccounts-gopass-paymentMethod', {
      summary: 'Links a GoPass card to a user as a payment method',
      body: closed({
        'externalId*': str("the card's number"),
        'userId*': uuid('the platform user'),
      }),
      201: 'PaymentMethod',
    }),
    post('/connectedAccounts/nimoca', 'POST-connectedAccounts-nimoca', {
      internal,
      body: closed({ 'nimocaId*': str() }),
      201: 'PaymentMethod',
    }),
    post('/connectedAccounts/stripe/session', 'POST-connectedAccounts-stripe-session', {
      internal,
      body: closed({
        'paymentMethodTypes*': list('StripePaymentMethodType'),
        'successUrl*': str(),
        'cancelUrl*': str(),
        userId: uuid(),
      }),
      201: open({ 'sessionId*': str() }),
    }),
    post('/connectedAccounts/stripe/setupIntent', 'POST-connectedAccounts-stripe-setupIntent', {
      internal,
      body: closed({ 'paymentMethodTypes*': list('StripePaymentMethodType'), userId: uuid() }),
      201: closed({ 'clientSecret*': str() }),
    }),
    get('/connectedAccounts/{id}', 'GET-connectedAccount', { internal, 200: 'ConnectedAccount' }),
    del('/connectedAccounts/{id}', 'DELETE-connectedAccount', { internal, 204: empty }),
  ]),

  ...tagged('Payment Providers', [
    post('/paymentProviders', 'POST-payment-provider', {
      internal,
      body: closed(
        {
          'type*': choice(['stripe', 'nimoca', 'gopass', 'wallet']),
          authorizationCode: str(),
          'config*': closed({ clientSafe: open(), clientUnsafe: open() }),
          isTransactionGroupingEnabled: bool(),
        },
        { title: 'PaymentProviderPostRequest' },
      ),
      201: 'PaymentProviderResponse',
    }),
    get('/paymentProviders/{id}', 'GET-payment-provider', {
      internal,
      200: 'PaymentProviderResponse',
    }),
    patch('/paymentProviders/{id}', 'PATCH-payment-provider', {
      internal,
      body: closed(
        {
          config: closed({ clientSafe: open(), clientUnsafe: open() }),
          authorizationCode: str(),
          isTransactionGroupingEnabled: bool(),
        },
        { title: 'PaymentProviderPatchRequest' },
      ),
      200: 'PaymentProviderResponse',
    }),
    get('/paymentProviders/stripe/globalConfig', 'GET-stripe-global-config', {
      summary: 'The platform-wide Stripe configuration',
      internal,
      query: [{ mode: str() }],
      200: open({ 'publishableApiKey*': str(), 'clientId*': str() }),
    }),
  ]),

  ...tagged('Denials', [
    post('/denials', 'POST-denial', { internal, body: closed(denialFields), 201: 'Denial' }),
    get('/denials', 'LIST-denial', {
      internal,
      query: [
        'Limit',
        'Skip',
        'FromCreatedAt',
        'ToCreatedAt',
        'OrderBy',
        'OrderDirection',
        'Ids',
        {
          denialTypeId: uuid(),
          creatorId: uuid(),
          riderId: uuid(),
        },
      ],
      200: page('Denial'),
    }),
    get('/denialTypes', 'LIST-denial-type', {
      query: ['Limit', 'Skip', 'FromCreatedAt', 'ToCreatedAt', 'Ids'],
      200: page('DenialType'),
    }),
    post('/denialTypes', 'POST-denialType', {
      body: always(closed({ 'name*': str("the type's name") })),
      201: 'DenialType',
    }),
    get('/denialTypes/{id}', 'GET-denialType', { 200: 'DenialType' }),
    patch('/denialTypes/{id}', 'PATCH-denialType', {
      body: always(closed({ name: str(), isArchived: bool('whether the type is archived') })),
      200: 'DenialType',
    }),
    get('/denials/{id}', 'GET-denial', { internal, 200: 'Denial' }),
    patch('/denials/{id}', 'PATCH-denial', {
      internal,
      body: closed(optional(denialFields)),
      200: 'Denial',
    }),
    del('/denials/{id}', 'DELETE-denial', { internal, 204: empty }),
  ]),

  ...tagged('Devices', [
    postDevice,
    del('/devices', 'DELETE-device', {
      summary: 'Deletes the device that the user has with the given `firebaseIid`',
      internal,
      query: [{ 'firebaseIid*': str() }],
      204: empty,
    }),
    get('/devices', 'LIST-devices', {
      internal,
      query: [
        { userId: uuid(), firebaseIid: str(), status: str(), clientId: str() },
        'Limit',
        'Skip',
        'FromCreatedAt',
        'ToCreatedAt',
        'OrderBy',
        'OrderDirection',
        'Ids',
      ],
      200: page('Device'),
    }),
    patch('/devices/{id}', 'PATCH-device', {
      internal,
      body: closed({
        status: 'DeviceStatus',
        expoToken: str({ nullable }),
        firebaseToken: str({ nullable }),
        deviceVersion: str(),
        appVersion: str(),
      }),
      200: 'Device',
    }),
  ]),
]
