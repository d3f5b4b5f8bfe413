/*
 * Describes the operations on favourite locations, uploaded files, fleets, fleet agreements and
 * groups, and one that simulates matching. A single function returns them as a flat list, built
 * from the method helpers and the schema builders. Strings such as `Fleet` or `Limit` refer to
 * schemas and query parameters by name, while objects spell their fields out in place, so a
 * renamed schema must be renamed in these strings as well. Operations state the scope they need
 * through `app` or `bearerOrApp`; where `access` is absent, the helper is given none.
 */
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
import { commas, pipes } from '../../builders/parameters'
import {
  any,
  bool,
  choice,
  closed,
  date,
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
 * `Fleets` is tagged twice to keep the agreement operation between its halves, and
 * `matchingSimulations` stands outside `tagged`, so it is added without a spread. Create and
 * update bodies are separate literals: a new field must go into both, unless it is fixed at
 * creation, as `type` is for a fleet or `userId` for a membership. `nullable` fields such as
 * `expiryTs` accept null as well as being left out. The simulation's fleet ratios run from 0 to 1,
 * `dutyReductionPercentage` included: 0.25 fits, 25 exceeds the maximum. Imports declare two
 * results, 201 and 202, the latter for one still in progress.
 */
export const fleetsAndGroups = () => [
  ...tagged('Favorite Locations', [
    get('/favoriteLocations', 'LIST-favorite-locations', {
      access: app('favoriteLocation:read'),
      query: [
        'Limit',
        'Skip',
        'FromCreatedAt',
        'ToCreatedAt',
        { userId: uuid() },
        'OrderBy',
        'OrderDirection',
        { type: str() },
      ],
      200: page('FavoriteLocation'),
    }),
    post('/favoriteLocations', 'POST-favorite-location', {
      access: app('favoriteLocation:write'),
      body: closed({
        'address*': str({ max: 2048 }),
        'location*': 'Point',
        'type*': 'FavoriteLocationType',
        name: str({ nullable }),
        userId: uuid(),
        locationNotes: str({ nullable, max: 2048 }),
      }),
      201: 'FavoriteLocation',
    }),
    get('/favoriteLocations/{id}', 'GET-favorite-location', {
      access: app('favoriteLocation:read'),
      200: 'FavoriteLocation',
    }),
    patch('/favoriteLocations/{id}', 'PATCH-favorite-location', {
      access: app('favoriteLocation:write'),
      body: closed({
        address: str(),
        location: 'Point',
        type: 'FavoriteLocationType',
        name: str({ nullable }),
        userId: uuid(),
        locationNotes: str({ nullable, max: 2048 }),
      }),
      200: 'FavoriteLocation',
    }),
    del('/favoriteLocations/{id}', 'DELETE-favorite-location', {
      access: app('favoriteLocation:write'),
      204: empty,
    }),
    post('/favoriteLocations/import', 'IMPORT-favorite-locations', {
      internal,
      201: 'ImportResponse',
      202: 'ImportResponseInProgress',
    }),
    get('/favoriteLocations/import', 'GET-favorite-location-import-details', {
      summary: 'What an import of favourite locations accepts',
      internal,
      200: 'ImportDetailsResponse',
    }),
  ]),

  ...tagged('Uploads', [
    post('/files/{id}/scan', 'POST-file-scan', {
      summary: 'Reads the values of form fields from an uploaded document',
      internal,
      body: closed({
        'strategy*': 'AIScanStrategy',
        'fieldGroupId*': uuid(
          'the group of custom fields whose values are read from the uploaded file',
        ),
      }),
      201: open({ 'result*': list('FileScanResult') }),
    }),
    post('/files/{id}/scanFields', 'POST-file-scanFields', {
      summary: 'Finds the fields of an uploaded form, from which custom fields can be made',
      internal,
      201: open({ 'fields*': list('DetectedFormField') }),
    }),
    post('/files/{id}/tempUrl', 'POST-file-tempUrl', {
      summary: 'A temporary public URL of the uploaded file',
      internal,
      201: closed({ 'tempUrl*': str() }),
    }),
  ]),

  ...tagged('Fleets', [
    post('/fleets', 'POST-fleet', {
      access: bearerOrApp('fleet:write'),
      body: closed({
        'name*': str({ max: 64 }),
        'type*': 'FleetType',
        systemEfficiencyRatio: num(),
        waitVsDetourTimeRatio: num(),
        driverWaitTimeThreshold: num(),
        'allowOverbooking*': bool(),
        externalDispatchProvider: 'FleetExternalDispatchProvider',
        isVisible: bool(),
        breakPolicyId: uuid({ nullable }),
        logoUrl: str({ nullable }),
        termsUrl: str(
          { nullable },
          'the terms of service a rider must accept to ride with the fleet; applies only when `agreementRequired` is true',
        ),
        supportUrl: str({ nullable }, "the fleet's support page for riders who need help"),
        agreementRequired: bool(
          'riders must agree to ride with the fleet; may be true only for a fleet whose type is `external`',
        ),
        configurationId: uuid(
          { nullable },
          'links the fleet to a Farovan configuration; applies to fleets of type `external`',
        ),
        area: 'NullablePolygon',
        metadata: open(),
      }),
      201: 'Fleet',
    }),
    get('/fleets', 'LIST-fleets', {
      access: bearerOrApp('fleet:read'),
      query: [
        'LimitHigh',
        'SkipHigh',
        'FromCreatedAt',
        'ToCreatedAt',
        'Search',
        'OrderBy',
        'OrderDirection',
        'Ids',
        {
          type: pipes(list('FleetType')),
          status: 'FleetStatus',
          role: str(),
          serviceId: uuid(),
          isVisible: bool(),
          breakPolicyId: uuid(),
          agreementRequired: str(),
        },
      ],
      200: page('Fleet'),
    }),
    post('/fleets/{fleetId}/access', 'POST-fleets-access', {
      summary: 'Shares the fleet with another organisation; for fleet providers only',
      internal,
      access: bearerOrApp('fleet:write'),
      body: sharedBody('POST-fleets-accessBody'),
      201: 'FleetAccessResponse',
    }),
    get('/fleets/{fleetId}/access', 'LIST-fleets-access', {
      summary: 'The organisations the fleet is shared with; for fleet providers only',
      internal,
      access: bearerOrApp('fleet:read'),
      200: open({ 'sharedWith*': list('FleetAccessResponse') }),
    }),
    del('/fleets/{fleetId}/access/{organizationId}', 'DELETE-fleets-access', {
      summary: 'Stops sharing the fleet with that organisation; for fleet providers only',
      internal,
      access: bearerOrApp('fleet:write'),
      204: empty,
    }),
    get('/fleets/{fleetId}/provider', 'GET-fleets-provider', {
      summary: 'The organisation that the fleet belongs to',
      internal,
      access: bearerOrApp('fleet:read'),
      200: open({ organizationId: uuid(), organizationName: str() }),
    }),
  ]),

  ...tagged('Fleet Agreements', [
    post('/userFleetAgreements/send', 'POST-userFleetAgreement-send', {
      summary: "Sends the fleet's agreement to the user by the chosen channel",
      access: bearerOrApp('userFleetAgreement:write'),
      body: closed({
        'fleetId*': uuid(),
        'userId*': uuid(),
        'serviceId*': uuid(),
        'deliveryMethod*': choice(['sms', 'email']),
      }),
      201: empty,
    }),
  ]),

  ...tagged('Fleets', [
    get('/fleets/{id}', 'GET-fleet', { access: bearerOrApp('fleet:read'), 200: 'Fleet' }),
    patch('/fleets/{id}', 'PATCH-fleet', {
      internal,
      access: bearerOrApp('fleet:write'),
      body: closed({
        name: str({ max: 64 }),
        status: 'FleetStatus',
        systemEfficiencyRatio: num(),
        waitVsDetourTimeRatio: num(),
        driverWaitTimeThreshold: num(),
        allowOverbooking: bool(),
        isVisible: bool(),
        breakPolicyId: uuid({ nullable }),
        logoUrl: str({ nullable }),
        termsUrl: str({ nullable }),
        supportUrl: str({ nullable }),
        agreementRequired: bool(),
        area: 'NullablePolygon',
        metadata: open(),
      }),
      200: 'Fleet',
    }),
  ]),

  ...tagged('Groups', [
    get('/groupConditions', 'LIST-groupConditions', {
      access: app('group.condition:read'),
      query: [
        'LimitHigh',
        'Skip',
        'FromCreatedAt',
        'ToCreatedAt',
        'OrderBy',
        'OrderDirection',
        { groupId: uuid() },
      ],
      200: closed({
        'data*': list('GroupConditionResponse'),
        'total*': int(),
        'skip*': int(),
        'limit*': int(),
      }),
    }),
    post('/groupConditions', 'POST-groupCondition', {
      access: bearerOrApp('group.membership:write'),
      body: closed({
        'groupId*': uuid(),
        'config*': open(),
        'name*': str(),
        'type*': 'GroupConditionType',
      }),
      201: 'GroupConditionResponse',
    }),
    get('/groupConditions/{id}', 'GET-groupCondition', {
      access: app('group.condition:read'),
      200: 'GroupConditionResponse',
    }),
    patch('/groupConditions/{id}', 'PATCH-groupCondition', {
      access: app('group.condition:write'),
      body: closed({ config: open(), name: str() }),
      200: 'GroupConditionResponse',
    }),
    del('/groupConditions/{id}', 'DELETE-groupCondition', {
      internal,
      access: app('group.condition:write'),
      204: empty,
    }),
    get('/groupMemberships', 'LIST-groupMemberships', {
      access: app('group.membership:read'),
      query: [
        'LimitHigh',
        'Skip',
        'FromCreatedAt',
        'ToCreatedAt',
        'OrderBy',
        'OrderDirection',
        {
          groupId: uuid(),
          userId: uuid(),
          status: str(),
          fromExpiryTs: num('Unix timestamp; memberships whose `expiryTs` is at or after it'),
          toExpiryTs: num('Unix timestamp; memberships whose `expiryTs` is at or before it'),
        },
        'FromUpdatedAt',
        'ToUpdatedAt',
      ],
      200: closed({
        'data*': list('GroupMembershipResponse'),
        'total*': int(),
        'skip*': int(),
        'limit*': int(),
      }),
    }),
    post('/groupMemberships', 'POST-groupMemberships', {
      access: bearerOrApp('group.membership:write'),
      body: closed({
        'userId*': uuid(),
        'groupId*': uuid(),
        metadata: open(),
        expiryTs: num({ nullable }),
        startTs: num({ nullable }),
        approvals: list('Approval'),
        transitModeApprovals: list('TransitMode'),
        groupConditionIds: list(uuid()),
      }),
      201: 'GroupMembershipResponse',
    }),
    post('/groupMemberships/import', 'IMPORT-groupMemberships', {
      internal,
      201: 'ImportResponse',
      202: 'ImportResponseInProgress',
    }),
    get('/groupMemberships/import', 'GET-groupMembership-import-details', {
      summary: 'What an import of group memberships accepts',
      internal,
      200: 'ImportDetailsResponse',
    }),
    get('/groupMemberships/orviaMetrics', 'LIST-groupMemberships-orviaMetrics', {
      summary: "Membership figures for the case-management product's metrics",
      access: app('group.membership:read'),
      query: [
        'LimitHigh',
        'Skip',
        'FromCreatedAt',
        'ToCreatedAt',
        'OrderBy',
        'OrderDirection',
        {
          'fromTs*': num('Unix timestamp, start of the metrics window'),
          'toTs*': num('Unix timestamp, end of the window'),
          groupIds: commas(list(uuid(), { max: 300 })),
        },
      ],
      200: closed({
        'totalCreatedGroupMemberships*': int(),
        'totalExpiredGroupMemberships*': int(),
        'totalCreatedGroupMembershipsBins*': list(any()),
      }),
    }),
    get('/groupMemberships/{id}', 'GET-groupMemberships', {
      access: app('group.membership:read'),
      200: 'GroupMembershipResponse',
    }),
    patch('/groupMemberships/{id}', 'PATCH-groupMemberships', {
      access: app('group.membership:write'),
      body: closed({
        metadata: open(),
        status: choice(['active', 'archived']),
        expiryTs: num({ nullable }),
        startTs: num({ nullable }),
        approvals: list('Approval'),
        transitModeApprovals: list('TransitMode'),
        groupConditionIds: list(uuid()),
      }),
      200: 'GroupMembershipResponse',
    }),
    get('/groups', 'LIST-groups', {
      access: app('group:read'),
      query: [
        'LimitHigh',
        'SkipHigh',
        'FromCreatedAt',
        'ToCreatedAt',
        'OrderBy',
        'OrderDirection',
        'Ids',
        'Search',
        { status: 'GroupStatus' },
      ],
      200: page('Group'),
    }),
    post('/groups', 'POST-group', {
      internal,
      access: app('group:write'),
      body: closed({ 'name*': str(), 'secretCode*': str(), description: str({ nullable }) }),
      201: 'Group',
    }),
    get('/groups/{id}', 'GET-group', { access: app('group:read'), 200: 'Group' }),
    patch('/groups/{id}', 'PATCH-group', {
      internal,
      access: app('group:write'),
      body: closed({
        name: str(),
        secretCode: str(),
        description: str({ nullable }),
        status: 'GroupStatus',
      }),
      200: 'Group',
    }),
    del('/groups/{id}', 'DELETE-group', { internal, access: app('group:write'), 204: empty }),
  ]),

  post('/matchingSimulations', 'POST-matchingSimulations', {
    summary: 'Predicts how the metrics change with the given settings of services and fleets',
    internal,
    body: closed({
      'date*': date(),
      drivingSpeedMultiplier: num({ min: 0 }),
      fleetChanges: list(
        open({
          'id*': str(),
          dutyReductionPercentage: num({ min: 0, max: 1 }),
          systemEfficiencyRatio: num({ min: 0, max: 1 }),
          waitVsDetourTimeRatio: num({ min: 0, max: 1 }),
        }),
      ),
      serviceChanges: list(
        open({
          'id*': str(),
          baseBoardingTime: num(),
          accessibilityFeatures: list(
            closed(
              {
                'type*': 'ServiceAccessibilityFeature',
                'defaultExtraBoardingTime*': num(
                  { min: 0 },
                  'the extra seconds that boarding takes for a request that needs the feature',
                ),
              },
              { title: 'ServiceAccessibilityFeature' },
            ),
          ),
          acceptedFlexLeaveAtForward: num({ min: 0 }),
          acceptedFlexLeaveAtBackward: num({ min: 0 }),
          acceptedFlexArriveByBackward: num({ min: 0 }),
          detourFlexibilitySeconds: num({ nullable }),
        }),
      ),
    }),
    200: empty,
    201: open({
      'currentMetrics*': 'MatchingSimulationMetrics',
      'metricsWithChanges*': 'MatchingSimulationMetrics',
      'dutiesRemoved*': list('DutyStub'),
    }),
  }),
]
