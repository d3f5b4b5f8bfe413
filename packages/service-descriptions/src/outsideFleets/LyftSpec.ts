/*
 * Describes the ride operations of a service whose account consists of settings alone, together
 * with the webhook through which ride events arrive. The event is built first from small pieces
 * that recur in it, then given to the webhook as its body. `LyftProduct` ties three places
 * together: the allowed products in `Settings`, the same list in the lookup's query, and the
 * receipt. The older `/cancel` is not offered, so its reason schema is not listed either.
 */
import {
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
  Point,
  Price,
  receiptFor,
  RequestIntentType,
  RequestRiderType,
  rideByExternalId,
} from './rides'
import { describeService, securitySchemes, serversAt } from '../builders/document'
import { anyone, empty, post } from '../builders/operations'
import { deepObject } from '../builders/parameters'
import { choice, closed, list, nullable, num, open, str, uuid } from '../builders/schemas'
import { errorRecord } from '../common/errorRecord'

/**
 * Spread into the bodies of request, estimate and cancellation. The lookup tells the same two
 * settings in the query, with the list of products as a parameter of its own,
 * `settings[allowedProducts]`.
 */
const account = { 'settings*': 'Settings' }

/**
 * Bare fields, not yet a schema: `open(place)` wraps them once for the origin and once for the
 * destination.
 */
const place = { lat: num(), lng: num(), address: str({ nullable }) }
/**
 * Serves for passenger and driver alike, so a field added for one is described for the other too.
 */
const person = open({
  first_name: str(),
  last_name: str(),
  phone_number: str({ nullable }),
  image_url: str({ nullable }),
})
/**
 * A place with its time, told both as a number and as text; it serves for the driver's arrival,
 * the pickup and the dropoff.
 */
const moment = open({
  lat: num(),
  lng: num(),
  time_ms: num(),
  time: str(),
  address: str({ nullable }),
})

/** An event in Lyft's own words. */
const event = closed({
  'event_id*': str(),
  href: str(),
  occurred_at: str(),
  'occurred_at_ms*': num('milliseconds'),
  event_type: str(),
  program_ids: list(str()),
  'event*': open({
    'ride_id*': str(),
    'status*': str(),
    requested_at_ms: num(),
    ride_type: str(),
    external_note: str(),
    origin: open(place),
    destination: open(place),
    pricing_details_url: str(),
    generated_at_ms: num(),
    passenger: person,
    driver: person,
    vehicle: open({
      make: str(),
      model: str(),
      year: num(),
      license_plate: str(),
      color: str(),
    }),
    location: open({ bearing: num({ nullable }), lat: num(), lng: num() }),
    driver_arrived: moment,
    pickup: moment,
    dropoff: moment,
    canceled_by: str(),
  }),
})

/** Rides with Lyft. */
export const LyftSpec = describeService({
  info: { version: 'v1', title: 'Tavro Lyft External Dispatch API', description: '' },
  servers: serversAt('/v1/lyft'),
  operations: [
    postRequest(uuid(), account, { 200: empty }),
    getRequest({
      'settings*': deepObject(open({ 'programId*': str() })),
      'settings[allowedProducts]': list('LyftProduct'),
    }),
    cancelRequest(account),
    postEstimate(account, { 200: estimateAnswer, 204: noEstimate }),
    post('/webhookReceiver', 'POST-webhookReceiver', {
      access: anyone,
      headers: {
        'x-lyft-signature*': str(),
        'lyft-environment*': choice(['sandbox', 'production']),
      },
      body: event,
      200: empty,
    }),
  ],
  schemas: {
    Currency,
    FarovansRequest: rideByExternalId,
    CancelledBy,
    CancelledFault,
    CancelledReason,
    Point,
    Price,
    RequestRiderType,
    RequestIntentType,
    AccessibilityFeatures,
    Error: errorRecord,
    Settings: open({ 'programId*': str(), 'allowedProducts*': list('LyftProduct') }),
    LyftProduct: choice([
      'lyft',
      'lyft_plus',
      'lyft_wait_and_save',
      'lyft_assisted',
      'lyft_access',
      'lyft_shared',
    ]),
    FarovanExternalReceipt: receiptFor('LyftProduct'),
    FareLineItem,
  },
  parameters: {},
  securitySchemes,
})
