/*
 * Describes a service that takes the shared ride operations, the older `/cancel` among them, and a
 * webhook of its own. That older operation names `FarovansCancelledReason`, so the schema has to
 * stay in the list as long as `cancel` does. An estimate answers 200 with the trip or 204 without
 * one, and the webhook is open to anyone, with a signature header described beside its body.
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
import { allOf, choice, num, open, str, uuid } from '../builders/schemas'
import { errorRecord } from '../common/errorRecord'

/**
 * Shared by the request and the estimate. The cancellation writes its own version with `settings`
 * starred, and the lookup joins the API key and the other settings into one `settings` object in
 * the query, so a new setting has to be added there as well as in `Settings`.
 */
const account = { settings: 'Settings', secrets: 'Secrets' }

/** Rides on fleets that Jagwire dispatches. */
export const JagwireSpec = describeService({
  info: { version: 'v1', title: 'Tavro Jagwire Farovans API', description: '' },
  servers: serversAt('/v1/jagwire'),
  operations: [
    cancel,
    postRequest(uuid(), account, { 200: empty }),
    getRequest({
      settings: deepObject(
        allOf(
          open({ apiKey: str() }),
          open({ jagwireHostUrl: str(), estimateBufferSeconds: num() }),
        ),
      ),
    }),
    cancelRequest({ 'settings*': 'Settings', secrets: 'Secrets' }),
    postEstimate(account, { 200: estimateAnswer, 204: noEstimate }),
    post('/webhookReceiver', 'POST-webhookReceiver', {
      access: anyone,
      headers: { 'x-jagwire-signature': str() },
      body: open({ 'tripId*': uuid(), 'eventType*': choice(['statusChange', 'locationChange']) }),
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
    Settings: open({ 'jagwireHostUrl*': str(), 'estimateBufferSeconds*': num() }),
    Secrets: open({ 'apiKey*': str() }),
    FarovanExternalReceipt: receiptFor(str()),
    FareLineItem,
  },
  parameters: {},
  securitySchemes,
})
