import {
  app,
  bearerOrApp,
  del,
  empty,
  get,
  page,
  patch,
  post,
  sharedBody,
  tagged,
} from '../../builders/operations'
import { commas, pipes, reserved } from '../../builders/parameters'
import {
  bool,
  choice,
  closed,
  email,
  internal,
  list,
  nullable,
  num,
  open,
  requiredSets,
  str,
  uuid,
} from '../../builders/schemas'

export const driverOperations = () => [
  ...tagged('Duty Request Offers', [
    get('/driverOffers', 'LIST-duty-request-offers', {
      query: [
        'Limit',
        'Skip',
        'FromCreatedAt',
        'ToCreatedAt',
        'OrderBy',
        'OrderDirection',
        { requestId: uuid(), dutyId: uuid(), status: str('sent, seen, accepted or rejected') },
      ],
      200: page('DutyRequestOffer'),
    }),
    get('/driverOffers/{id}', 'GET-duty-request-offer', { 200: 'DutyRequestOffer' }),
  ]),

  ...tagged('Driver Operations', [
    post('/driverOperations/acceptOffer', 'POST-driverOperations-acceptOffer', {
      summary: 'A driver accepts a request offered to the duty',
      access: bearerOrApp('driver.operations:write'),
      body: sharedBody('POST-driverOperations-acceptOfferBody'),
      204: empty,
    }),
    post('/driverOperations/arriveAtSlots', 'POST-driverOperations-arriveAtSlots', {
      summary: 'Records when the vehicle arrived at a group of slots',
      internal,
      access: bearerOrApp('driver.operations:write'),
      body: closed({ 'slotIds*': list(str()), 'arrivedTs*': num() }),
      200: open(),
    }),
    post('/driverOperations/startDriverBreak', 'POST-driverOperations-startDriverBreak', {
      summary: 'Starts a driver break',
      internal,
      access: bearerOrApp('driver.operations:write'),
      body: closed({ 'vehicleLocation*': 'Point', 'slotId*': uuid(), completedAddress: str() }),
      200: open(),
    }),
    post('/driverOperations/completeDuty', 'POST-driverOperations-completeDuty', {
      summary: 'A driver completes the duty',
      access: app('driver.operations:write'),
      body: closed({ 'vehicleLocation*': 'Point', 'dutyId*': uuid() }),
      200: 'Duty',
    }),
    post('/driverOperations/completeSlot', 'POST-driverOperations-completeSlot', {
      summary: 'Completes a start-location, pick-up or drop-off slot',
      access: bearerOrApp('driver.operations:write'),
      body: closed({
        'vehicleLocation*': 'Point',
        'slotId*': uuid(),
        completedTs: num(),
        completedAddress: str(),
      }),
      200: 'Slot',
    }),
    post('/driverOperations/riderCallEvent', 'POST-driverOperations-driverRiderCallEvent', {
      summary:
        "Records a driver's call to a rider and so causes a `RequestDriverRiderCall` event to be published",
      internal,
      body: closed({
        'requestId*': uuid(),
        'riderId*': uuid(),
        'duration*': num({ nullable }),
        'answered*': bool(),
        'source*': 'EventSource',
      }),
      204: empty,
    }),
    get('/driverOperations/earningsSummary', 'GET-driverOperations-earningsSummary', {
      summary: "The driver's earnings over the trips of a period",
      internal,
      query: [
        {
          fromRequestedPickupTs: num(
            "the start of the period; without it, all of the driver's requests before `toRequestedPickupTs` count",
          ),
          'toRequestedPickupTs*': num(),
        },
      ],
      200: open({
        'totalFareCollected*': num(),
        'totalTipCollected*': num(),
        'totalRequestCount*': num(),
      }),
    }),
    get('/driverOperations/flagDown/estimate', 'GET-driverOperations-flagDown-estimate', {
      summary: 'Runs an estimate for a flag-down trip',
      query: [
        {
          requestedDropoffAddress: reserved(str('optional now, announced to become required')),
          'requestedDropoffLatitude*': num(),
          'requestedDropoffLongitude*': num(),
          'dutyId*': uuid(),
          'riderId*': uuid(),
          accessibilityFeatures: commas(
            list(
              str(),
              'each item is an object serialised as JSON, with `type`, an accessibility feature, and `count`',
            ),
          ),
          riders: commas(
            list(
              str(),
              'each item is an object serialised as JSON, with `type`, a rider type, and `count`',
            ),
          ),
          serviceId: uuid(),
        },
      ],
      200: 'EstimateOutput',
    }),
    get('/driverOperations/flagDown/getRider', 'GET-driverOperations-getRider', {
      summary: 'Finds the rider with this phone number, or creates one',
      query: [{ 'phoneNumber*': str() }],
      200: open({ user: 'UserStub', favoriteLocations: list('FavoriteLocation') }),
    }),
    post('/driverOperations/flagDown/request', 'POST-driverOperations-flagDown-request', {
      summary: 'Creates the request of a flag-down ride',
      access: bearerOrApp('driver.operations:write'),
      body: closed({
        'requestedDropoffAddress*': str({ max: 2048 }),
        'requestedDropoffLocation*': 'Point',
        'riderId*': uuid(),
        'dutyId*': uuid(),
        'estimateId*': uuid(),
        accessibilityFeatures: list('RequestAccessibilityFeature'),
        riders: list('RequestRiderType'),
        serviceId: uuid(),
      }),
      201: 'Request',
    }),
    get('/driverOperations/flagDown/requests/{id}', 'GET-driverOperations-flagDown-request', {
      query: [{ 'dutyId*': uuid() }],
      200: open({ request: 'Request', pickupSlotId: str({ nullable }) }),
    }),
    get('/driverOperations/pastRequests', 'LIST-driverOperations-pastRequests', {
      summary: "The driver's past requests in a period",
      internal,
      query: [
        'FromRequestedPickupTs',
        'ToRequestedPickupTs',
        'Limit',
        'Skip',
        'OrderBy',
        'OrderDirection',
      ],
      200: page(
        open({
          id: str(),
          status: 'RequestStatus',
          scheduledPickupTs: num(),
          requestedPickupTs: num(),
          serviceBrand: 'ServiceBrand',
          scheduledPickupLocation: 'Point',
          scheduledDropoffLocation: 'Point',
          fare: open({ total: num(), currency: 'Currency' }),
          tip: open({ amount: num(), currency: 'Currency' }, { nullable }),
        }),
        { isClosed: true, isOptional: true, count: num() },
      ),
    }),
    post('/driverOperations/receiveOffer', 'POST-driverOperations-receiveOffer', {
      summary: "Marks an offer as received by the driver's app",
      access: bearerOrApp('driver.operations:write'),
      body: closed({ 'dutyRequestOfferId*': uuid() }),
      204: empty,
    }),
    post('/driverOperations/rejectOffer', 'POST-driverOperations-rejectOffer', {
      summary: 'A driver rejects an offered request',
      access: bearerOrApp('driver.operations:write'),
      body: sharedBody('POST-driverOperations-acceptOfferBody'),
      204: empty,
    }),
    post('/driverOperations/viewOffer', 'POST-driverOperations-viewOffer', {
      summary: 'A driver marks an offer as viewed',
      access: bearerOrApp('driver.operations:write'),
      body: sharedBody('POST-driverOperations-acceptOfferBody'),
      204: empty,
    }),
    post('/driverOperations/voipToken', 'POST-driverOperations-voipToken', {
      summary: 'An access token of the Twilio service for a voice-over-IP call',
      internal,
      200: closed({ 'token*': str(), 'callerId*': str() }),
    }),
    post('/driverOperations/conversationToken', 'POST-driverOperations-conversationToken', {
      summary: "An access token of the Twilio service for a driver's chat conversation",
      internal,
      body: sharedBody('POST-driverOperations-conversationTokenBody'),
      200: closed({ 'token*': str() }),
    }),
    post(
      '/driverOperations/slotNavigationStartedEvent',
      'POST-driverOperations-slotNavigationStartedEvent',
      {
        summary: 'Records when a driver started navigating to a slot',
        access: bearerOrApp('driver.operations:write'),
        body: closed({ 'slotId*': uuid(), 'startedTs*': num() }),
        204: empty,
      },
    ),
    get('/driverOperations/riders/{riderId}/photo', 'GET-driverOperations-riders-photo', {
      summary: "A signed link to the photo of a rider in one of the calling driver's active slots",
      200: closed({
        'id*': uuid(),
        'organizationId*': uuid(),
        'name*': str("the photo's file name"),
        'size*': num('bytes'),
        'format*': str('the image file format'),
        'url*': str('a signed URL to the photo'),
        'createdAt*': num(),
        'updatedAt*': num(),
      }),
      404: 'Error',
    }),
  ]),

  ...tagged('Drivers', [
    get('/drivers', 'LIST-drivers', {
      access: app('driver:read'),
      query: [
        'LimitHigh',
        'SkipHigh',
        'FromCreatedAt',
        'ToCreatedAt',
        'Ids',
        {
          fromLastSeenTs: num(
            "Unix time; start of the range of the users' last-seen time, from the first seen user when omitted",
          ),
          toLastSeenTs: num('Unix time; end of that range, up to the last seen user when omitted'),
          driverForFleetId: uuid('drivers who may drive unscheduled for this fleet'),
        },
        'Search',
        'OrderBy',
        'OrderDirection',
        {
          email: str('users with this e-mail address'),
          phoneNumber: str({ max: 16 }, 'users with this phone number'),
          status: pipes(list(choice(['active', 'archived']))),
          providerId: uuid(),
        },
      ],
      200: page('DriverListResponse'),
    }),
    post('/drivers', 'POST-driver', {
      access: app('driver:write'),
      body: {
        ...closed({
          firstName: str({ nullable, max: 32 }),
          lastName: str({ nullable, max: 32 }),
          photoUrl: str({ nullable }),
          phoneNumber: str({ nullable, max: 16 }),
          email: email({ nullable, max: 64 }),
          username: str({ nullable, max: 64 }),
          password: str({ nullable, max: 1024 }),
          driverForFleetId: uuid({ nullable }),
          metadata: open(),
          status: choice(['active', 'archived']),
          providerId: uuid({ nullable }),
        }),
        ...requiredSets(['email'], ['username', 'password']),
      },
      201: 'DriverResponse',
    }),
    post('/drivers/bulkDelete', 'POST-bulkDeleteDrivers', {
      summary: 'Deletes the listed drivers',
      internal,
      access: app('driver:write'),
      body: closed({ ids: list(str()) }),
      204: empty,
    }),
    post('/drivers/import', 'IMPORT-drivers', {
      internal,
      201: 'ImportResponse',
      202: 'ImportResponseInProgress',
    }),
  ]),

  ...tagged('Driver', [
    get('/drivers/import', 'GET-driver-import-details', {
      summary: 'What a driver import accepts',
      internal,
      200: 'ImportDetailsResponse',
    }),
  ]),

  ...tagged('Drivers', [
    get('/drivers/{id}', 'GET-driver', { access: app('driver:read'), 200: 'DriverResponse' }),
    patch('/drivers/{id}', 'PATCH-driver', {
      access: app('driver:write'),
      body: closed({
        firstName: str({ nullable, max: 32 }),
        lastName: str({ nullable, max: 32 }),
        photoUrl: str({ nullable }),
        phoneNumber: str({ nullable, max: 16 }),
        driverForFleetId: uuid({ nullable }),
        metadata: open(),
        username: str({ nullable, max: 64 }),
        password: str({ nullable, max: 1024 }),
        status: choice(['active', 'archived']),
        providerId: uuid({ nullable }),
      }),
      200: 'DriverResponse',
    }),
    del('/drivers/{id}', 'DELETE-driver', { access: app('driver:write'), 204: empty }),
  ]),
]
