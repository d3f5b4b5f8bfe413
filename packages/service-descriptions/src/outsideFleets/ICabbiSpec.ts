/*
 * Puts together the description of one outside fleet's service from the shared ride operations and
 * ride schemas, adding only what differs here: how the account is told, the allowed hosts and the
 * vehicle groups. The shared operations name schemas by string, such as `Point` or `CancelledBy`,
 * so `schemas` has to hold an entry under each of those names.
 */
import {
  cancelRequest,
  defaultError,
  estimateAnswer,
  getRequest,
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
  Point,
  Price,
  receiptFor,
  RequestIntentType,
  RequestRiderType,
  rideByExternalId,
} from './rides'
import { describeService, securitySchemes, serversAt } from '../builders/document'
import { deepObject } from '../builders/parameters'
import { choice, open, str } from '../builders/schemas'
import { namelessError } from '../common/errorRecord'

/**
 * Goes into the bodies of estimate, request and cancellation. The lookup has no body and spells
 * out its fields as deep objects in the query.
 */
const account = { 'settings*': 'Settings', 'secrets*': 'Secrets' }
/**
 * Points to the shared `DefaultError` answer, which is why the document fills `responses` below.
 */
const failure = defaultError

/**
 * Used both in the lookup's query and in `Settings`, so a host added here reaches both.
 */
const host = choice(['ca', 'ca2', 'ca3', 'ca4', 'us', 'us2', 'us3', 'us4'])

/** Rides on fleets that iCabbi dispatches. */
export const ICabbiSpec = describeService({
  openapi: '3.0.0',
  info: { title: "Tavro's iCabbi Farovans API", version: '1.0' },
  servers: serversAt('/v1/icabbi'),
  operations: [
    postEstimate(account, { 201: estimateAnswer, failure }),
    postRequest(str(), account, { failure }),
    getRequest(
      {
        settings: deepObject(open({ appKey: str(), host, environment: 'ICabbiEnvironment' })),
        secrets: deepObject(open({ appKey: str() })),
      },
      { failure },
    ),
    cancelRequest(account, { failure }),
  ],
  schemas: {
    AccessibilityFeatures,
    CancelledBy,
    CancelledFault,
    CancelledReason,
    Currency,
    Error: namelessError,
    FarovansRequest: rideByExternalId,
    FarovanExternalReceipt: receiptFor('iCabbiVehicleGroup'),
    FareLineItem,
    Point,
    Price,
    RequestIntentType,
    iCabbiVehicleGroup: choice(['Taxi', 'MPV', 'Saloon', 'Wheelchair', 'Executive']),
    RequestRiderType,
    Settings: open({
      appKey: str(),
      host,
      accountNumber: str(),
      environment: 'ICabbiEnvironment',
    }),
    Secrets: open({ secretKey: str() }),
    ICabbiEnvironment: choice(['sandbox', 'production']),
  },
  responses: { DefaultError: 'Error' },
  securitySchemes,
})
