/*
 * Describes the shared ride operations for one kind of outside fleet, and three internal
 * operations that create, change and delete an organisation's stored account. Account details
 * therefore appear in several forms: `Settings` and `Secrets` in the bodies of ride operations,
 * one joined object in the lookup's query, and `storedAccount` for the organisations. These are
 * written separately, so a new setting has to be added to each form that should carry it.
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
  rideWithoutReceipt,
} from './rides'
import { describeService, securitySchemes, serversAt } from '../builders/document'
import { del, empty, patch, post } from '../builders/operations'
import { deepObject } from '../builders/parameters'
import {
  allOf,
  bool,
  choice,
  closed,
  int,
  internal,
  mapOf,
  nullable,
  num,
  open,
  optional,
  str,
  uuid,
} from '../builders/schemas'
import { errorRecord } from '../common/errorRecord'

/**
 * Spread into the bodies of request, estimate and cancellation. The request adds `travelDistance`
 * beside it, which the other two do not take.
 */
const account = { settings: 'Settings', secrets: 'Secrets' }

/**
 * Kept as bare fields because two bodies are made of it: creation adds `organizationId` to it, and
 * the change passes it through `optional`. A field added here reaches both. Unlike the ride
 * operations, which keep the password apart in `Secrets`, this holds it among the other fields.
 */
const storedAccount = {
  'environment*': 'MtiEnvironment',
  'channel*': str(),
  'username*': str(),
  'password*': str(),
  'accountNumber*': str({ nullable }),
  'mtiHostUrl*': str(),
  'mtiFleetId*': str(),
  estimateBufferSeconds: int({ nullable }),
  'timezone*': str(),
}

/** Rides on fleets that MTI dispatches, and the accounts that organisations have there. */
export const MtiSpec = describeService({
  info: { version: 'v1', title: 'Tavro MTI Farovans API', description: '' },
  servers: serversAt('/v1/mti'),
  operations: [
    postRequest(uuid(), { ...account, travelDistance: num('metres') }, { 200: empty }),
    getRequest({
      settings: deepObject(
        allOf(
          open({ password: str() }),
          open({
            channel: str(),
            username: str(),
            accountNumber: str({ nullable }),
            mtiHostUrl: str(),
            mtiFleetId: str(),
            estimateBufferSeconds: num(),
            timezone: str(),
            environment: 'MtiEnvironment',
          }),
        ),
      ),
    }),
    cancelRequest(account),
    postEstimate(account, { 200: estimateAnswer, 204: noEstimate }),
    post('/mtiOrganization', 'POST-mti-organization', {
      internal,
      body: closed({ 'organizationId*': uuid(), ...storedAccount }),
      200: empty,
    }),
    patch('/mtiOrganization/{organizationId}', 'PATCH-mti-organization', {
      internal,
      body: closed(optional(storedAccount)),
      200: empty,
    }),
    del('/mtiOrganization/{organizationId}', 'DELETE-mti-organization', { internal, 200: empty }),
    cancel,
  ],
  schemas: {
    Currency,
    FarovansRequest: rideWithoutReceipt,
    CancelledBy,
    CancelledFault,
    CancelledReason,
    Point,
    Price,
    RequestRiderType,
    RequestIntentType,
    AccessibilityFeatures,
    Error: errorRecord,
    Settings: open({
      'channel*': str(),
      'username*': str(),
      accountNumber: str(),
      accessibilityFeaturesConditionsMap: mapOf(
        open({ 'bookingConditionName*': str(), 'bookingConditionId*': num(), 'count*': num() }),
        { nullable },
        'the booking condition that stands for each accessibility feature',
      ),
      'mtiHostUrl*': str(),
      'mtiFleetId*': str(),
      estimateBufferSeconds: num(),
      'timezone*': str(),
      propagateFaresAndMiles: bool('fares and miles are passed on to the outside fleet'),
      environment: 'MtiEnvironment',
    }),
    Secrets: open({ 'password*': str() }),
    MtiEnvironment: choice(['sandbox', 'production']),
    FarovanExternalReceipt: receiptFor(str()),
    FarovansCancelledReason,
    FareLineItem,
  },
  parameters: {},
  securitySchemes,
})
