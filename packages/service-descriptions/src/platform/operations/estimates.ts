/*
 * Describes the read operations that estimate a trip: when a service is available, which journeys
 * and booking options exist, how a request could be served, and which services reach a point.
 * Fragments of query fields are built once when the module loads. `estimates` then spreads them
 * into the query objects of its `get` calls and returns one flat list, with the operations grouped
 * by `tagged`. Everything here is a GET, so all trip details travel in the query, where lists are
 * wrapped by `commas` and addresses by `reserved`. Since the fragments are shared, an edit to one
 * of them changes several operations at once.
 */
import { get, tagged } from '../../builders/operations'
import { commas, reserved } from '../../builders/parameters'
import {
  any,
  bool,
  choice,
  closed,
  internal,
  list,
  num,
  open,
  str,
  uuid,
} from '../../builders/schemas'

/**
 * Spread into every query here except those of `/estimates/journeys`, which has its own start and
 * end fields, and `/estimates/servicesTo`, which asks about the dropoff alone. The `*` is part of
 * the key string, so an operation that wants to replace one of these fields after the spread must
 * write the key with the star; `requestedPickupLatitude` without it would be added as a second key
 * beside the first.
 */
const pickup = { 'requestedPickupLatitude*': num(), 'requestedPickupLongitude*': num() }
/**
 * Kept apart from `pickup` because `/estimates/servicesFrom` needs the origin without a
 * destination. `/estimates/servicesTo` writes out its own two dropoff fields instead of spreading
 * this object, so a change made here does not reach that operation.
 */
const dropoff = { 'requestedDropoffLatitude*': num(), 'requestedDropoffLongitude*': num() }

/**
 * Used by the booking options and the two `/estimates/request` operations; the `nextAvailable`
 * pair leaves it out because it asks for the next ride and not for a chosen time. Neither key
 * carries a star: booking options also answer a query with no time at all, and then return the
 * next available ride. That the two times exclude each other is said in the description text,
 * while the object lists them as two independent fields.
 */
const times = {
  requestedPickupTs: num('when the rider wants to leave; not beside `requestedDropoffTs`'),
  requestedDropoffTs: num('when the rider wants to arrive'),
}
/**
 * Goes into the same three queries as `times`. It is passed there as a shorthand property, so the
 * name of this constant is also the name of the query parameter, and renaming the constant would
 * rename the parameter for callers.
 */
const requestedFlexibility = num(
  'deprecated; `scheduledSearchFlexLeaveAtForward` of the service takes its place',
)

/**
 * The items are strings because each one carries JSON text; the shape inside, `type` and `count`,
 * is told only in the description, so a change to that shape has to be written there by hand. The
 * constant is shared by `party` and `/estimates/services`, while `/estimates/journeys` builds its
 * own field of the same name from `any()`. As a shorthand property it also gives the parameter its
 * name.
 */
const accessibilityFeatures = commas(
  list(str(), 'each a JSON object of a feature, `type`, and how many riders need it, `count`'),
)
/**
 * The fields about who travels and with which service, shared by booking options and the four
 * `nextAvailable` and `request` operations. `/estimates/services` cannot spread it, since that
 * operation searches across services and so must not ask for `serviceId*`; it repeats `numRiders`,
 * `createdInterface` and `riderId` itself. A new default for `numRiders` therefore has to be set
 * in both places: today a query without it counts as one rider in either.
 */
const party = {
  'serviceId*': uuid(),
  riderId: uuid('makes the estimate more accurate'),
  numRiders: num({ default: 1 }, '1 to 4'),
  createdInterface: str(),
  accessibilityFeatures,
  riders: commas(
    list(str(), 'each a JSON object of a rider type, `type`, and how many there are, `count`'),
  ),
}

/**
 * A function and not a constant, because the default differs by operation: `deepSearch(true)` for
 * booking options, `deepSearch(false)` for the `nextAvailable` and `request` operations. A query
 * that omits the field is thus described as a deep search on `/estimates/bookingOptions` but as a
 * quick one on `/estimates/nextAvailable`. The argument has no default of its own, so a new
 * operation has to choose.
 */
const deepSearch = (byDefault: boolean) =>
  bool(
    { default: byDefault },
    'takes much longer and finds a driver more often when schedules are packed',
  )
/**
 * Accompanies `party` in all five queries that spread it. It has no star, so an estimate for a new
 * trip simply leaves it out. The constant's name is the parameter's name here too.
 */
const rematchForRequestId = uuid('the estimate is for a change of this request')

/**
 * Separates the two `/override` operations from their plain counterparts, together with the
 * response, which is `OverrideEstimateOutput` in place of `EstimateOutput`. The two lists hold
 * different kinds of ids: `doNotOverrideRequestIds` names requests to be spared, `dutyIdsToExtend`
 * names duties.
 */
const overrides = {
  overrideCurrentRequest: bool(),
  overrideMatchedRequests: bool(),
  doNotOverrideRequestIds: commas(list(uuid())),
  dutyIdsToExtend: commas(list(uuid(), 'duties that may be extended')),
}

/**
 * Builds a new array on every call, but the field objects inside come from the constants above and
 * are the same ones each time, so callers should not modify them. The `Request Estimates` tag
 * appears twice because the journey operation stands between its operations, and the spreads keep
 * that order; merging the two groups would move operations in the list. Within a query object a
 * later key replaces an earlier one of the same spelling, so a field added to `party` would be
 * overridden by an equal key written after `...party`.
 */
export const estimates = () => [
  ...tagged('Request Estimates', [
    get('/estimates/availability', 'GET-estimates-availability', {
      summary: 'When the service is available for the trip',
      internal,
      query: [
        {
          ...pickup,
          ...dropoff,
          'serviceId*': uuid(),
          'rangeStartTs*': num(),
          'rangeEndTs*': num(),
        },
      ],
      200: open({ 'serviceAvailabilityRanges*': list('ServiceAvailabilityRange') }),
    }),
  ]),

  ...tagged('Journey Estimates', [
    get('/estimates/journeys', 'LIST-journey-estimates', {
      internal,
      query: [
        {
          'ts*': num(),
          'arriveBy*': bool(),
          'startLatitude*': num(),
          'startLongitude*': num(),
          'endLatitude*': num(),
          'endLongitude*': num(),
          legModes: commas(list(choice(['train', 'walk', 'tram', 'bus', 'onDemand', 'bicycle']))),
          riderId: uuid(),
          accessibilityFeatures: commas(list(any())),
          createdInterface: str(),
          numRiders: num(),
          includeMixedOptions: bool(),
          paymentMethodTypeId: uuid(),
        },
      ],
      200: closed({ 'data*': list('Journey') }),
    }),
  ]),

  ...tagged('Request Estimates', [
    get('/estimates/bookingOptions', 'GET-estimates-bookingOptions', {
      summary:
        'The times at which the trip can be booked; without a time of departure or arrival, the next available ride',
      query: [
        {
          ...times,
          enableFallbacks: bool(),
          requestedFlexibility,
          requestedPickupAddress: reserved(str({ max: 2048 })),
          requestedDropoffAddress: reserved(str({ max: 2048 })),
          ...pickup,
          ...dropoff,
          ...party,
          rematchForRequestId,
          deepSearch: deepSearch(true),
          lockedToDutyId: uuid(),
          paymentMethodTypeId: uuid(),
        },
      ],
      200: 'BookingOptions',
    }),
    get('/estimates/nextAvailable', 'GET-estimates-nextAvailable', {
      summary: 'The next available ride',
      query: [
        {
          requestedPickupAddress: reserved(str({ max: 2048 })),
          requestedDropoffAddress: reserved(str({ max: 2048 })),
          ...pickup,
          ...dropoff,
          ...party,
          deepSearch: deepSearch(false),
          rematchForRequestId,
          lockedToDutyId: uuid(),
        },
      ],
      200: 'EstimateOutput',
    }),
    get('/estimates/nextAvailable/override', 'GET-estimates-nextAvailable-override', {
      summary: "The next available ride, at the cost of other riders' requests",
      query: [
        {
          requestedPickupAddress: reserved(str()),
          requestedDropoffAddress: reserved(str()),
          ...pickup,
          ...dropoff,
          ...party,
          deepSearch: deepSearch(false),
          rematchForRequestId,
          ...overrides,
        },
      ],
      200: 'OverrideEstimateOutput',
    }),
    get('/estimates/request', 'GET-estimates-scheduled', {
      summary: 'How a request with the same values could be served',
      query: [
        {
          requestedPickupAddress: reserved(str(), { allowEmptyValue: true }),
          requestedDropoffAddress: reserved(str(), { allowEmptyValue: true }),
          ...pickup,
          ...dropoff,
          ...times,
          requestedFlexibility,
          ...party,
          deepSearch: deepSearch(false),
          rematchForRequestId,
        },
      ],
      200: 'EstimateOutput',
    }),
    get('/estimates/request/override', 'GET-estimates-scheduled-override', {
      summary:
        "How a request with the same values could be served, at the cost of other riders' requests",
      query: [
        {
          requestedPickupAddress: reserved(str()),
          requestedDropoffAddress: reserved(str()),
          ...pickup,
          ...dropoff,
          ...times,
          requestedFlexibility,
          ...party,
          rematchForRequestId,
          deepSearch: deepSearch(false),
          ...overrides,
        },
      ],
      200: 'OverrideEstimateOutput',
    }),
    get('/estimates/services', 'GET-estimates-services', {
      summary: 'Every service that can serve the trip now or in the near future',
      query: [
        {
          ...pickup,
          ...dropoff,
          numRiders: num({ default: 1 }),
          createdInterface: str(),
          accessibilityFeatures,
          riderId: uuid('opens the zones that are kept for the groups of this rider'),
        },
      ],
      200: open({ services: list('EstimateService') }),
    }),
    get('/estimates/servicesFrom', 'GET-estimates-services-from', {
      summary: 'Every service that can pick riders up there, and when',
      query: [
        { ...pickup, createdInterface: str(), riderId: uuid('only services for this rider') },
      ],
      200: open({ 'services*': list('EstimateServiceFrom') }),
    }),
    get('/estimates/servicesTo', 'GET-estimates-services-to', {
      summary: 'Every service that can drop riders off there',
      query: [
        {
          'requestedDropoffLatitude*': str(),
          'requestedDropoffLongitude*': str(),
          createdInterface: str(),
          riderId: uuid('only services for this rider'),
        },
      ],
      200: open({ 'services*': list('EstimateServiceTo') }),
    }),
  ]),
]
