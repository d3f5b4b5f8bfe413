import {
  app,
  bearerOrApp,
  del,
  empty,
  get,
  page,
  patch,
  post,
  tagged,
} from '../../builders/operations'
import { pipes, repeated } from '../../builders/parameters'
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
  str,
  uuid,
} from '../../builders/schemas'

export const duties = () => [
  ...tagged('Duties', [
    get('/duties', 'LIST-duties', {
      access: app('duty:read'),
      query: [
        'LimitHigh',
        'SkipHigh',
        'FromCreatedAt',
        'ToCreatedAt',
        'OrderBy',
        'OrderDirection',
        'Ids',
        {
          fromStartRequestedTs: num('duties that start after it'),
          toStartRequestedTs: num('duties that start before it'),
          fromEndRequestedTs: num('duties that end after it'),
          toEndRequestedTs: num('duties that end before it'),
          status: choice(['scheduled', 'inProgress', 'cancelled', 'completed']),
          driverId: uuid("any driver's duties when omitted"),
          vehicleId: uuid("any vehicle's duties when omitted"),
          withinRangeFromTs: num(),
          withinRangeToTs: num(
            'with `withinRangeFromTs`: duties that overlap the range, bounds included; not beside the four filters by start and end',
          ),
          fleetId: pipes(list(uuid(), 'one or more fleets, any fleet when omitted')),
          external: choice(['true', 'false']),
        },
      ],
      200: page('Duty'),
    }),
    post('/duties', 'POST-duty', { access: app('duty:write'), body: 'DutyPostBody', 201: 'Duty' }),
    post('/duties/bulk', 'POST-duties', {
      summary: 'Creates several duties',
      internal,
      access: app('duty:write'),
      body: closed({ 'data*': list('DutyPostBody') }),
      201: page('Duty'),
    }),
    post('/duties/bulkCancel', 'POST-duties-bulk-cancel', {
      internal,
      access: app('duty:write'),
      body: 'DutyBulkCancelPostBody',
      201: open({ 'count*': int('the number of duties cancelled') }),
    }),
    post('/duties/bulkCopy', 'POST-duties-bulk-copy', {
      internal,
      access: app('duty:write'),
      body: 'DutyBulkCopyPostBody',
      201: open({
        'count*': int(),
        successCount: int('the number of duties created'),
        failures: list('DutyCopyFailure'),
      }),
    }),
    post('/duties/bulkDelete', 'POST-duties-bulk-delete', {
      internal,
      access: app('duty:write'),
      body: 'DutyBulkDeletePostBody',
      201: open({ 'count*': int('the number of duties deleted') }),
    }),
    post('/duties/import', 'IMPORT-duties', {
      internal,
      201: 'ImportResponse',
      202: 'ImportResponseInProgress',
    }),
    get('/duties/import', 'GET-duty-import-details', {
      summary: 'What a duty import accepts',
      internal,
      200: 'ImportDetailsResponse',
    }),
    get('/duties/search', 'LIST-duties-search', {
      summary:
        'Either both `fromStartRequestedTs` and `toStartRequestedTs` or both `withinRangeFromTs` and `withinRangeToTs` must be given',
      internal,
      access: app('duty:read'),
      query: [
        'Limit',
        'Ids',
        'Search',
        {
          fromStartRequestedTs: num(),
          toStartRequestedTs: num(),
          withinRangeFromTs: num(),
          withinRangeToTs: num(),
          fleetId: pipes(list(uuid(), 'any fleet when omitted')),
          status: pipes(list('DutyStatus', 'every status when omitted')),
        },
      ],
      200: closed({ data: list('DutySearchItem') }),
    }),
    get('/duties/export', 'GET-duties-export', {
      summary: 'The duties of the given fleets over a date range, with extra duty data',
      internal,
      access: app('duty:read'),
      query: [
        {
          'fleetIds*': repeated(list(uuid())),
          'startOfDayTs*': num('start of the range'),
          'endOfDayTs*': num('end of the range'),
        },
      ],
      200: page('DutyExportData'),
    }),
    get('/duties/{id}', 'GET-duty', { access: app('duty:read'), 200: 'Duty' }),
    patch('/duties/{id}', 'PATCH-duty', {
      access: app('duty:write'),
      body: closed({
        identifier: str({ nullable }),
        vehicleId: uuid(),
        driverId: uuid({ nullable }),
        isMatchingEnabled: bool(),
        matchingDisabledEndTs: num({ nullable }),
        startRequestedTs: num(),
        startLocation: 'NullablePoint',
        startAddress: str(),
        endRequestedTs: num(),
        endLocation: 'NullablePoint',
        endAddress: str(),
        metadata: open(),
        forceEdit: bool(),
        preDutyEamInspectionId: uuid({ nullable }),
        postDutyEamInspectionId: uuid({ nullable }),
      }),
      200: 'Duty',
    }),
    del('/duties/{id}', 'DELETE-duty', { internal, access: app('duty:write'), 204: empty }),
    post('/duties/{id}/cancellation', 'POST-duty-cancellation', {
      access: app('duty:write'),
      body: 'DutyCancellationPostBody',
      200: 'Duty',
    }),
    post('/duties/{id}/assign', 'POST-duty-assign', {
      summary: 'Assigns an administrator to the duty or removes the assignment',
      access: app('duty:write'),
      body: 'DutyAssignRequest',
      204: empty,
    }),
    get('/duties/{id}/polyline', 'GET-duty-polyline', {
      internal,
      access: app('duty:read'),
      query: [
        {
          nextSlotOnly: bool(
            "when true, the polyline reaches only the next slot of the duty's itinerary",
          ),
        },
      ],
      200: open({ 'polyline*': 'NullableLineString' }),
    }),
    get('/duties/{id}/activity', 'LIST-duty-activity', {
      summary: 'The events and comments of the duty and of its requests',
      internal,
      tags: ['Requests', 'Comments', 'Events'],
      access: app('duty:read', 'request:read', 'comment:read', 'event:read'),
      query: ['Limit', { cursor: str('the `nextCursor` of the previous page') }],
      200: open({
        'data*': list('ActivityResponse'),
        'limit*': int(),
        nextCursor: str('absent when there is no further page'),
      }),
    }),
  ]),

  ...tagged('Comments', [
    get('/duties/{id}/comments', 'LIST-duty-comments', {
      internal,
      tags: ['Duties'],
      access: app(),
      query: ['Limit', 'Skip', 'FromCreatedAt', 'ToCreatedAt', 'OrderBy', 'OrderDirection'],
      200: page('CommentResponse', { isClosed: true, count: num() }),
    }),
    post('/duties/{id}/comments', 'POST-duty-comments', {
      internal,
      tags: ['Duties'],
      body: closed({ 'content*': str() }),
      201: 'CommentResponse',
    }),
  ]),

  ...tagged('Duties', [
    get('/dutySchedules/duties', 'LIST-duty-schedules-duties', {
      summary: 'The duties of a time range with their related information',
      access: app('duty:read'),
      query: [
        'LimitHigh',
        'SkipHigh',
        'FromCreatedAt',
        'ToCreatedAt',
        'OrderBy',
        'OrderDirection',
        'Ids',
        {
          'nowTs*': num('the current time, in seconds'),
          'withinRangeFromTs*': num(),
          'withinRangeToTs*': num('duties that overlap the range, bounds included'),
          fleetId: pipes(list(uuid(), 'any fleet when omitted')),
          status: pipes(
            list(
              choice(['scheduled', 'inProgress', 'cancelled', 'completed']),
              'every status when omitted',
            ),
          ),
        },
      ],
      200: open({ 'limit*': int(), 'skip*': int(), 'data*': list('DutyScheduleDuty') }),
    }),
    get('/dutySchedules/requests', 'LIST-duty-schedules-requests', {
      summary: 'The requests of the given duties, as much as a schedule shows of them',
      access: app('duty:read'),
      query: [
        'LimitHigh',
        'SkipHigh',
        {
          'dutyIds*': pipes(list(uuid())),
          fromRequestedPickupTs: int(),
          toRequestedPickupTs: int('trip groups count only the requests between the two times'),
        },
      ],
      200: open({ 'limit*': int(), 'skip*': int(), 'data*': list('DutyScheduleRequest') }),
    }),
    get('/dutySchedules/slots', 'LIST-duty-schedules-slots', {
      summary: 'The slots of the given duties, as much as a schedule shows of them',
      access: app('duty:read'),
      query: ['LimitHigh', 'SkipHigh', { 'dutyIds*': pipes(list(uuid())) }],
      200: open({ 'limit*': int(), 'skip*': int(), 'data*': list('DutyScheduleSlot') }),
    }),
  ]),

  ...tagged('Requests', [
    get('/requests/{id}/polyline', 'GET-request-polyline', {
      internal,
      access: app('duty:read'),
      query: [{ 'dutyId*': uuid() }],
      200: closed({
        'preRequestPolyline*': 'NullableLineString',
        'requestPolyline*': 'NullableLineString',
      }),
    }),
  ]),

  ...tagged('Duties', [
    get('/dutyStubs', 'LIST-duty-stubs', {
      internal,
      query: [
        'Limit',
        'Skip',
        'FromCreatedAt',
        'ToCreatedAt',
        'OrderBy',
        'OrderDirection',
        'Ids',
        { status: str() },
      ],
      200: page('DutyStub'),
    }),
    get('/duties/{id}/stub', 'GET-duty-stub', {
      summary: 'The driver and vehicle information of the duty',
      internal,
      access: bearerOrApp('duty:read'),
      200: 'DutyStub',
    }),
    get('/duties/{id}/history', 'GET-duty-history', {
      summary: "The duty's state when it began, and what changed since",
      internal,
      access: app('duty:read'),
      200: 'DutyHistory',
    }),
    post('/duties/{id}/vehicleLocation', 'POST-duty-vehicle-location', {
      summary: "Reports the position of the duty's vehicle",
      access: app('duty:write'),
      body: closed({
        'location*': 'Point',
        bearing: int({ nullable, min: -180, max: 180 }),
        clientId: str({ nullable }),
      }),
      201: 'LastVehicleLocation',
    }),
    get('/duties/{id}/vehicleLocation', 'GET-duty-vehicle-location', {
      internal,
      access: bearerOrApp('duty:read'),
      200: 'LastVehicleLocation',
    }),
  ]),
]
