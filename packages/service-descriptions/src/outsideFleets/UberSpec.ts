/*
 * Describes the shared ride operations, the older `/cancel` included, for a service whose account
 * is settings without secrets, and adds a webhook open to anyone. `UberProduct` is the one list of
 * product names behind `Settings`, the lookup's query and the receipt, so a product is added in a
 * single place. The webhook's body is closed at the top, while the `meta` inside it is open.
 */
import {
  cancel,
  cancelRequest,
  estimateAnswer,
  getRequest,
  noEstimate,
  postEstimate,
  postRequest,
} from './rideOperations'
import {
  AccessibilityFeatures,
  CancelledBy,
  CancelledFault,
  CancelledReason,
  Currency,
  FareLineItem,
  FarovansCancelledReason,
  Point,
  Price,
  receiptFor,
  RequestIntentType,
  RequestRiderType,
  rideByEitherId,
} from './rides'
import { describeService, securitySchemes, serversAt } from '../builders/document'
import { anyone, empty, post } from '../builders/operations'
import { deepObject } from '../builders/parameters'
import { choice, closed, list, num, open, str, uuid } from '../builders/schemas'
import { errorRecord } from '../common/errorRecord'

/**
 * Used by the request and the estimate; the cancellation stars `settings` and so writes it out.
 * The lookup splits the same settings in two: the organisation's id in a deep object, and the
 * products as a separate list parameter, `settings[allowedProducts]`.
 */
const account = { settings: 'Settings' }

/** Rides with Uber. */
export const UberSpec = describeService({
  info: { version: 'v1', title: 'Tavro Uber Farovans API', description: '' },
  servers: serversAt('/v1/uber'),
  operations: [
    cancel,
    postRequest(uuid(), account, { 200: empty }),
    getRequest({
      settings: deepObject(open({ uberOrganizationId: str() })),
      'settings[allowedProducts]': list('UberProduct'),
    }),
    cancelRequest({ 'settings*': 'Settings' }),
    postEstimate(account, { 200: estimateAnswer, 204: noEstimate }),
    post('/webhookReceiver', 'POST-webhookReceiver', {
      access: anyone,
      body: closed({
        'event_id*': str(),
        resource_href: str(),
        'event_time*': num(),
        'event_type*': str(),
        'meta*': open({ 'user_id*': str(), 'status*': str(), 'resource_id*': str() }),
      }),
      200: empty,
    }),
  ],
  schemas: {
    Currency,
    FarovansCancelledReason,
    FarovansRequest: rideByEitherId,
    CancelledBy,
    CancelledFault,
    CancelledReason,
    Point,
    Price,
    RequestRiderType,
    RequestIntentType,
    AccessibilityFeatures,
    Error: errorRecord,
    Settings: open({ 'uberOrganizationId*': str(), 'allowedProducts*': list('UberProduct') }),
    UberProduct: choice([
      'uberx',
      'uberxl',
      'pool',
      'uberblack',
      'suv',
      'taxi',
      'ubergreen',
      'midtier',
      'moto',
      'businessItemDelivery',
      'riderItemDelivery',
      'intercity',
    ]),
    FarovanExternalReceipt: receiptFor('UberProduct'),
    FareLineItem,
  },
  parameters: {},
  securitySchemes,
})
