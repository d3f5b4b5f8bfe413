/*
 * Builds the operations that the fleets' documents have in common: estimate, request, lookup and
 * cancellation, and the older cancellation as a finished constant. Each document passes in its
 * account fields and its own answers, which are spread last and so add to the defaults or replace
 * them under the same key. Schemas are mostly named by string, and a document using these
 * operations has to define those names itself.
 */
import {
  empty,
  get,
  type OperationDetails,
  post,
  type Sent,
  sharedAnswer,
} from '../builders/operations'
import type { ParameterFields } from '../builders/parameters'
import {
  bool,
  closed,
  type Fields,
  list,
  nullable,
  num,
  open,
  type Shape,
  str,
  uuid,
} from '../builders/schemas'

/* What the platform asks of every outside fleet. `account` tells how it is known there. */

const trip: Fields = {
  'requestedPickupAddress*': str(),
  'requestedPickupLocation*': 'Point',
  'requestedDropoffAddress*': str(),
  'requestedDropoffLocation*': 'Point',
  'requestedPickupTs*': num(),
}
/**
 * Starred in the request but not in the estimate, which can be asked with only the kinds of
 * riders.
 */
const rider = open({ id: str(), 'firstName*': str(), 'lastName*': str(), phoneNumber: str() })
const accessibilityFeatures = list(open({ type: 'AccessibilityFeatures', count: num() }))

/**
 * Bare fields, so that the two answers below can be built from the same list.
 */
const estimate: Fields = {
  scheduledPickupAddress: str(),
  scheduledPickupLocation: 'Point',
  scheduledDropoffAddress: str(),
  scheduledDropoffLocation: 'Point',
  scheduledPickupTs: num(),
  price: 'Price',
}
/** How the outside fleet would serve the trip. */
export const estimateAnswer = open(estimate, { nullable })
/**
 * Differs from `estimateAnswer` in two ways: it carries `isIdealized`, and it is not nullable.
 */
export const idealizedEstimateAnswer = open({ isIdealized: bool(), ...estimate })

/** How a trip without an estimate was answered before that became an error. */
export const noEstimate: Sent = { sent: { description: 'Deprecated' } }

/**
 * Only names the answer: a document that uses it has to define `DefaultError` under `responses`.
 */
export const defaultError = sharedAnswer('DefaultError')

/**
 * Has no answer by default, so the caller tells them all, for example 200 with `estimateAnswer`
 * and 204 with `noEstimate`.
 */
export const postEstimate = (account: Fields, answers: OperationDetails) =>
  post('/estimate', 'POST-estimate', {
    internal: true,
    body: closed({
      ...trip,
      'riders*': list('RequestRiderType'),
      rider,
      'accessibilityFeatures*': accessibilityFeatures,
      ...account,
    }),
    ...answers,
  })

/**
 * The caller chooses the shape of the id, `uuid()` or `str()`. Passing `{ 200: empty }` leaves the
 * 201 answer in place and adds a second one; only a 201 of the caller's own would replace it.
 */
export const postRequest = (requestId: Shape, account: Fields, answers: OperationDetails = {}) =>
  post('/request', 'POST-request', {
    internal: true,
    body: closed({
      requestId,
      ...trip,
      'requestedDropoffTs*': num(),
      'intentType*': 'RequestIntentType',
      'rider*': rider,
      'riders*': list('RequestRiderType'),
      'fare*': open({
        'currency*': 'Currency',
        'total*': num(),
        prepaid: bool('the platform has collected the fare'),
      }),
      'notes*': str({ nullable }),
      'pickupNotes*': str({ nullable }),
      'dropoffNotes*': str({ nullable }),
      'accessibilityFeatures*': accessibilityFeatures,
      ...account,
    }),
    201: 'FarovansRequest',
    ...answers,
  })

/**
 * The account goes into the query here, so it takes parameter fields and not body fields. Unlike
 * its neighbours it does not set `internal`; a document that wants it passes it in `details`.
 */
export const getRequest = (account: ParameterFields, details: OperationDetails = {}) =>
  get('/request/{id}', 'GET-request', {
    path: { id: str() },
    query: [account],
    200: 'FarovansRequest',
    ...details,
  })

/**
 * Answers 204 unless `details` say otherwise; passing `{ failure }` adds to that. The account
 * fields join the reason and notes in one closed body, so their names must not clash with those.
 */
export const cancelRequest = (account: Fields, details: OperationDetails = {}) =>
  post('/request/{id}/cancel', 'POST-request-cancel', {
    internal: true,
    path: { id: str() },
    body: closed({
      'cancelledBy*': 'CancelledBy',
      'fault*': 'CancelledFault',
      'reason*': 'CancelledReason',
      'notes*': str({ nullable }),
      ...account,
    }),
    204: empty,
    ...details,
  })

/** Cancels a ride in the older way. */
export const cancel = post('/cancel', 'POST-cancel', {
  summary: 'Deprecated: cancel under the path of the request',
  internal: true,
  body: closed({ 'requestId*': uuid(), 'cancelledReason*': 'FarovansCancelledReason' }),
  204: empty,
})
