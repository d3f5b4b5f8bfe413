/*
 * Builds the list of endpoint descriptions for data retention schedules, duty delays, Farovans
 * status updates, fare passes with their allocations, fare redemptions and fare rules. Each entry
 * pairs a path and an operation id with its query, body and responses, and no request is handled
 * here. Schemas given as plain strings, such as 'FarePass', are names that this code does not
 * define, so whatever assembles the list has to supply them. Shared query parameters are likewise
 * given by name, with the endpoint's own filters in an object at the end of the query list.
 * Entries carry `internal`, an app scope through `access`, or both.
 */
import { app, del, empty, get, page, patch, post, tagged } from '../../builders/operations'
import { pipes } from '../../builders/parameters'
import {
  any,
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

/**
 * Each call builds a new flat array, because the spreads merge the tagged groups into one list. A
 * star on a key marks it as required: creating a fare pass needs `validDaysCount` and `amount`,
 * yet both are nullable, so a pass type that does not use one sends null. The PATCH body repeats
 * those fields without stars, so a limit changed in one body must be changed in the other too.
 * With `purchaseRolloverDay` 20, an allocation made on day 20 falls into the next calendar period
 * and one on day 19 does not; the maximum of 28 is a day found in every month.
 */
export const retentionAndFares = () => [
  ...tagged('Data Retention', [
    get('/dataRetentionSchedules', 'LIST-data-retention-schedules', {
      internal,
      query: [
        'Limit',
        'Skip',
        'FromCreatedAt',
        'ToCreatedAt',
        'OrderBy',
        'OrderDirection',
        'Ids',
        { status: choice(['active', 'archived']), targets: list('DataRetentionTarget') },
      ],
      200: page('DataRetentionSchedule'),
    }),
    post('/dataRetentionSchedules', 'POST-data-retention-schedule', {
      internal,
      body: closed({
        'target*': 'DataRetentionTarget',
        period: 'DataRetentionPeriod',
        autoDeletionType: 'DataRetentionAutoDeletionType',
        autoDeletionDurationDays: int({ nullable, min: 0 }),
      }),
      201: 'DataRetentionSchedule',
    }),
    get('/dataRetentionSchedules/{id}', 'GET-data-retention-schedule', {
      internal,
      200: 'DataRetentionSchedule',
    }),
    patch('/dataRetentionSchedules/{id}', 'PATCH-data-retention-schedule', {
      internal,
      body: closed({
        status: choice(['active', 'archived']),
        target: 'DataRetentionTarget',
        period: 'DataRetentionPeriod',
        autoDeletionType: 'DataRetentionAutoDeletionType',
        autoDeletionDurationDays: int({ nullable, min: 0 }),
      }),
      200: 'DataRetentionSchedule',
    }),
  ]),

  ...tagged('Duty Delay', [
    get('/dutyDelays/{id}', 'GET-dutyDelay', { internal, 200: 'DutyDelay' }),
  ]),

  ...tagged('DutyDelays', [
    get('/dutyDelays', 'LIST-dutyDelays', {
      access: app('dispatcher-alert:read'),
      query: [
        'LimitHigh',
        'Skip',
        'FromCreatedAt',
        'ToCreatedAt',
        'Ids',
        'OrderBy',
        'OrderDirection',
        {
          dutyId: str(),
          driverId: str(),
          type: pipes(
            list(
              choice([
                'unexpectedStop',
                'delayedStopDeparture',
                'delayedStopCompletion',
                'slowDriving',
              ]),
            ),
          ),
          closedReason: choice([
            'vehicleMoved',
            'scheduleChanged',
            'slotCompleted',
            'driverBreakStarted',
            'delayResolved',
            'vehicleIdle',
          ]),
          isActive: bool(),
          minDelayS: num(),
          fromCreatedAtTs: num(),
          toCreatedAtTs: num(),
          fromClosedTs: num(),
          toClosedTs: num(),
        },
      ],
      200: page('DutyDelay'),
    }),
  ]),

  ...tagged('Farovans Dispatch', [
    post('/farovans/status', 'POST-farovans-status', {
      internal,
      body: closed({
        'requestId*': uuid(),
        'status*': 'RequestStatus',
        'scheduledPickupLocation*': 'AddressLocationPair',
        'scheduledDropoffLocation*': 'AddressLocationPair',
        'pickupEta*': num({ nullable }),
        'dropoffEta*': num({ nullable }),
        pickupScheduledTs: num({ nullable }),
        dropoffScheduledTs: num({ nullable }),
        'vehicle*': 'FarovansVehicle',
        'driver*': 'FarovansDriver',
        'vehicleLocation*': 'FarovansVehicleLocation',
        cancelledReason: 'FarovansCancelledReason',
        externalUrl: str({ nullable }),
        cancellationDetails: 'FarovansCancellationDetails',
        configurationId: uuid(),
      }),
      200: open(),
    }),
  ]),

  ...tagged('Fare Pass Allocations', [
    get('/farePassAllocations', 'LIST-farePassAllocations', {
      access: app('farePass.allocation:read'),
      query: [
        'LimitHigh',
        'Skip',
        'FromCreatedAt',
        'ToCreatedAt',
        'OrderBy',
        'OrderDirection',
        {
          status: choice(['active', 'depleted', 'expired', 'deactivated']),
          farePassId: uuid(),
          userId: uuid(),
        },
      ],
      200: page('FarePassAllocation'),
    }),
    post('/farePassAllocations', 'POST-farePassAllocation', {
      access: app('farePass.allocation:write'),
      body: closed({
        'farePassId*': uuid(),
        paymentMethodId: uuid({ nullable }),
        'userId*': uuid(),
        chargeId: uuid({ nullable }),
        notes: str({ nullable }),
        updateFutureFaresForStoredValuePasses: bool(),
        createdInterface: choice(['adminInterface', 'riderInterface', 'riderWebInterface'], {
          nullable,
        }),
      }),
      201: 'FarePassAllocation',
    }),
    get('/farePassAllocations/{id}', 'GET-farePassAllocation', {
      access: app('farePass.allocation:read'),
      200: 'FarePassAllocation',
    }),
    patch('/farePassAllocations/{id}', 'PATCH-farePassAllocation', {
      access: app('farePass.allocation:write'),
      body: closed({ status: 'FarePassAllocationStatus', notes: str({ nullable }) }),
      200: 'FarePassAllocation',
    }),
  ]),

  ...tagged('Fare Passes', [
    post('/farePassAllocations/import', 'IMPORT-farePassAllocations', {
      internal,
      access: app('farePass.allocation:write'),
      201: 'ImportResponse',
      202: 'ImportResponseInProgress',
    }),
    get('/farePassAllocations/import', 'GET-farePassAllocation-import-details', {
      summary: 'What an import of fare pass allocations accepts',
      internal,
      200: 'ImportDetailsResponse',
    }),
    get('/farePasses', 'LIST-farePasses', {
      access: app('farePass:read'),
      query: [
        'Ids',
        'Limit',
        'Skip',
        'FromCreatedAt',
        'ToCreatedAt',
        'OrderBy',
        'OrderDirection',
        {
          status: str(),
          availableToInterfaces: list(
            choice(['adminInterface', 'riderInterface', 'riderWebInterface']),
          ),
        },
      ],
      200: page('FarePass'),
    }),
    post('/farePasses', 'POST-farePass', {
      access: app('farePass:write'),
      body: closed({
        'validDaysCount*': int(
          { nullable, min: 0 },
          'days for which the pass is valid once bought, time-based passes only',
        ),
        'amount*': int(
          { nullable, min: 0 },
          'credit the rider receives on buying the pass, stored-value passes only',
        ),
        calendarPeriod: 'FarePassCalendarPeriod',
        expiryTime: num(
          { nullable, min: 0, max: 86399 },
          'when, on the day after the period, the pass expires; calendar-based passes only',
        ),
        purchaseRolloverDay: num(
          { nullable, min: 1, max: 28 },
          'the day from which new allocations fall into the next calendar period; calendar-based passes only',
        ),
        availableToInterfaces: list(
          choice(['adminInterface', 'riderInterface', 'riderWebInterface']),
          'the interfaces through which the pass can be applied; `riderWebInterface` is reserved for internal analytics',
        ),
        riderTypeRestriction: str(
          { nullable },
          'only riders of this type may use the pass; a `RiderType`',
        ),
        'name*': str(),
        'description*': str(),
        'cost*': int({ min: 0 }),
        'type*': 'FarePassType',
        'color*': str(),
        'simpleTermsOfUse*': str(),
        'termsOfUseUrl*': str(),
      }),
      201: 'FarePass',
    }),
    get('/farePasses/{id}', 'GET-farePass', { access: app('farePass:read'), 200: 'FarePass' }),
    patch('/farePasses/{id}', 'PATCH-farePass', {
      access: app('farePass:write'),
      body: closed({
        validDaysCount: int({ nullable, min: 0 }),
        amount: int({ nullable, min: 0 }),
        calendarPeriod: 'FarePassCalendarPeriod',
        expiryTime: num({ nullable, min: 0, max: 86399 }),
        purchaseRolloverDay: num({ nullable, min: 1, max: 28 }),
        availableToInterfaces: list(
          choice(['adminInterface', 'riderInterface', 'riderWebInterface']),
        ),
        riderTypeRestriction: str(
          { nullable },
          'only riders of this type may use the pass; a `RiderType`',
        ),
        name: str(),
        description: str(),
        cost: int({ min: 0 }),
        status: 'FarePassStatus',
        color: str(),
        simpleTermsOfUse: str(),
        termsOfUseUrl: str(),
        type: 'FarePassType',
      }),
      200: 'FarePass',
    }),
  ]),

  ...tagged('Fare Redemptions', [
    get('/fareRedemptions', 'LIST-fareRedemptions', {
      internal,
      query: [
        'Limit',
        'Skip',
        'FromCreatedAt',
        'ToCreatedAt',
        'OrderBy',
        'OrderDirection',
        { requestId: uuid() },
      ],
      200: page('FareRedemption'),
    }),
  ]),

  ...tagged('Fare Rules', [
    get('/fareRules', 'LIST-fareRules', {
      internal,
      query: [
        'LimitHigh',
        'SkipHigh',
        'FromCreatedAt',
        'ToCreatedAt',
        'OrderBy',
        'OrderDirection',
        'Search',
      ],
      200: closed({ 'data*': list('FareRule'), 'limit*': num(), 'skip*': num(), 'total*': num() }),
    }),
    post('/fareRules', 'POST-fareRule', {
      internal,
      body: closed({
        'name*': str(),
        data: open(
          {},
          'version 2 fare rule data; when given it holds the arrays `fares` and `rules`',
        ),
      }),
      201: 'FareRule',
    }),
    get('/fareRules/{id}', 'GET-fareRule', { internal, 200: 'FareRule' }),
    patch('/fareRules/{id}', 'PATCH-fareRule', {
      internal,
      body: closed({ name: str(), data: open(), testCases: list(any(), { nullable }) }),
      200: 'FareRule',
    }),
    del('/fareRules/{id}', 'DELETE-fareRule', { internal, 204: empty }),
  ]),
]
