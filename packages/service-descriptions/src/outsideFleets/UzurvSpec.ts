/*
 * Describes the shared ride operations and a pair of webhook receivers that share one path: PUT
 * takes news of a ride in one of four bodies, DELETE its cancellation. The webhook bodies are
 * named schemas built by one helper, so their common ids are written once. Estimates answer 201
 * with the variant that carries `isIdealized`, or 204 without one. Failures lead to
 * `DefaultError`, which `responses` ties to the `Error` schema.
 */
import {
  cancel,
  cancelRequest,
  defaultError,
  getRequest,
  idealizedEstimateAnswer,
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
import { anyone, del, empty, put } from '../builders/operations'
import { deepObject } from '../builders/parameters'
import {
  anyOf,
  choice,
  type Fields,
  internal,
  list,
  nullable,
  num,
  open,
  str,
} from '../builders/schemas'
import { namelessError } from '../common/errorRecord'

/**
 * For the estimate and the request; the cancellation stars both fields and so writes them out.
 */
const account = { settings: 'Settings', secrets: 'Secrets' }
/**
 * Given to the ride operations other than the older `/cancel`, which is shared ready-made and
 * takes no details.
 */
const failure = defaultError

/**
 * What PUT and DELETE have in common; each spreads it and adds only its body. Both therefore
 * describe the same two path parts and the same five webhook types, and a change here alters both
 * operations.
 */
const receiver = {
  internal,
  access: anyone,
  path: {
    requestId: str(),
    webhookType: choice(['accept', 'reject', 'status', 'driverPosition', 'cancel']),
  },
  headers: { 'x-api-key*': str() },
  200: empty,
  failure,
}

/**
 * Adds the fields of one kind of webhook to the four ids they share: the rejection, with
 * `rejectedAt` and `rejectionReason`, comes to six. The given fields are spread last, so one with
 * the same key would replace a common one.
 */
const webhook = (fields: Fields) =>
  open({
    'id*': num(),
    'itineraryId*': num(),
    'partnerIdentifier*': str(),
    'itineraryPartnerIdentifier*': str(),
    ...fields,
  })

/** Rides with Uzurv. */
export const UzurvSpec = describeService({
  info: { title: "Tavro's Uzurv Farovans API", version: '1.0' },
  servers: serversAt('/v1/uzurv'),
  operations: [
    cancel,
    postEstimate(account, { 201: idealizedEstimateAnswer, 204: noEstimate, failure }),
    postRequest(str(), account, { failure }),
    getRequest(
      {
        settings: deepObject(open({ code: str(), username: str(), timezone: str() })),
        'settings[freeRiderTypes]': list('RequestRiderType'),
        secrets: deepObject(open({ password: str() })),
      },
      { internal, failure },
    ),
    cancelRequest({ 'settings*': 'Settings', 'secrets*': 'Secrets' }, { failure }),
    put('/webhookReceivers/{webhookType}/{requestId}', 'PUT-webhookReceivers', {
      ...receiver,
      body: anyOf(
        'AcceptWebhookRequestBody',
        'RejectWebhookRequestBody',
        'StatusWebhookRequestBody',
        'DriverPositionWebhookRequestBody',
      ),
    }),
    del('/webhookReceivers/{webhookType}/{requestId}', 'DELETE-webhookReceivers', {
      ...receiver,
      body: 'CancelWebhookRequestBody',
    }),
  ],
  schemas: {
    AccessibilityFeatures,
    CancelledBy,
    CancelledFault,
    CancelledReason,
    Currency,
    FarovansCancelledReason,
    Error: namelessError,
    FarovansRequest: rideByEitherId,
    FarovanExternalReceipt: receiptFor('UzurvRideRequestType'),
    UzurvRideRequestType: choice(['SCHEDULED', 'WILLCALL', 'RIDENOW']),
    FareLineItem,
    Point,
    Price,
    RequestIntentType,
    RequestRiderType,
    Settings: open({ 'code*': str(), 'username*': str(), 'timezone*': str() }),
    Secrets: open({ 'password*': str() }),
    AcceptWebhookRequestBody: webhook({
      'acceptedAt*': str(),
      'status*': str(),
      driver: open({}, { nullable }),
      vehicle: open({}, { nullable }),
    }),
    RejectWebhookRequestBody: webhook({ 'rejectedAt*': str(), 'rejectionReason*': str() }),
    StatusWebhookRequestBody: webhook({
      'status*': str(),
      'latitude*': num({ nullable }),
      'longitude*': num({ nullable }),
      'timestamp*': str(),
      'estimatedTimeOfArrival*': str({ nullable }),
    }),
    DriverPositionWebhookRequestBody: webhook({
      'latitude*': num(),
      'longitude*': num(),
      'timestamp*': str(),
    }),
    CancelWebhookRequestBody: webhook({ 'cancelledAt*': str(), 'cancellationReasonName*': str() }),
  },
  responses: { DefaultError: 'Error' },
  securitySchemes,
})
