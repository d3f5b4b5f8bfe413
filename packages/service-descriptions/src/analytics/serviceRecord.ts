import {
  bool,
  choice,
  closed,
  int,
  list,
  nullable,
  num,
  open,
  str,
  unique,
} from '../builders/schemas'

/** A service as the reports know it; the platform's own record has more. */
export const serviceRecord = closed({
  'id*': str(),
  'createdAt*': num(),
  'updatedAt*': num(),
  'name*': str('human-readable name'),
  'description*': str({ nullable }),
  'type*': choice(
    ['ondemand'],
    { title: 'ServiceType' },
    'deprecated: only on-demand services remain',
  ),
  'startDate*': str('YYYY-MM-DD'),
  'endDate*': str('YYYY-MM-DD'),

  'timeRules*': list(
    closed({
      'startTs*': num('time of day, seconds after midnight'),
      'endTs*': num('time of day, seconds after midnight'),
      'days*': choice(
        [
          'monday',
          'tuesday',
          'wednesday',
          'thursday',
          'friday',
          'saturday',
          'sunday',
          'weekdays',
          'weekends',
          'everyday',
        ],
        { title: 'TimeRuleDays' },
      ),
    }),
    { title: 'Rules' },
    'the operating hours',
  ),
  'exclusionDates*': list(
    str(),
    { title: '[DEPRECATED] ServiceExclusionDates' },
    'deprecated in favour of zone time rules',
  ),
  'baseBoardingTime*': num('seconds each stop takes to board, whatever the number of passengers'),
  'perRiderBoardingTime*': num('deprecated'),
  'supplyType*': choice(
    ['guaranteedSupply', 'unlimitedSupply', 'mixedSupply'],
    { title: '[DEPRECATED] ServiceSupplyType' },
    "deprecated in favour of the fleet's `type`",
  ),
  'allowPublicDrivers*': bool('deprecated'),
  'minDriverNoticeSeconds*': num('deprecated'),
  'status*': choice(
    ['enabled', 'disabled', 'archived'],
    { title: 'ServiceStatus' },
    'the current status',
  ),
  'timezone*': str(),

  'accessibilityFeatures*': list(
    closed({
      'type*': choice(
        [
          'wheelchair',
          'stroller',
          'childSeatBaby',
          'childSeatYoung',
          'serviceAnimal',
          'bike',
          'oversizedWheelchair',
          'lift',
          'walker',
          'whiteCane',
          'actualDoorToDoor',
          'stretcher',
          'foldingWheelchair',
        ],
        { title: 'AccessibilityFeature' },
      ),
      'defaultExtraBoardingTime*': num(
        { min: 0 },
        'extra seconds of boarding for a request that needs the feature',
      ),
    }),
  ),
  'timeRuleOverrides*': list(
    open({
      'date*': str(),
      'rules*': list(
        closed({ 'startTs*': num(), 'endTs*': num() }, { title: 'ServiceAvailabilityRange' }),
      ),
    }),
    { title: 'RuleOverrides' },
    'exceptions to the regular operating hours',
  ),
  'riderReviewsEnabled*': bool(),
  'driverReviewsEnabled*': bool('deprecated'),
  'allowScheduledLeaveAtBooking*': bool(),
  'allowScheduledArriveByBooking*': bool(),
  'riderTypes*': list(
    choice(
      [
        'adult',
        'infant',
        'child',
        'youth',
        'senior',
        'student',
        'disabled',
        'veteran',
        'reduced',
        'personalCareAttendant',
        'other',
      ],
      { title: 'RiderType' },
      'the rider category',
    ),
    { unique, min: 1 },
  ),
  detourFlexibilitySeconds: num(),
  isAvailableToRiderInterface: bool('deprecated in favour of `availableToInterfaces`'),

  minAdvanceBookingType: choice(
    ['none', 'fixedOffset', 'timeOfDay'],
    { title: 'ServiceMinAdvanceBookingType' },
    'the kind of cutoff for the minimum advance booking',
  ),
  minAdvanceBookingSeconds: int(
    { min: 0, max: 1209600, title: 'ServiceMinAdvanceBookingSeconds' },
    'least seconds ahead that a request must be booked',
  ),
  minAdvanceBookingTimeOfDay: int(
    { min: 0, max: 86400, title: 'ServiceMinAdvanceBookingTimeOfDay' },
    'the cutoff as seconds after midnight',
  ),
  'maxAdvanceBookingDays*': int(
    { min: 0, max: 365, title: 'ServiceMaxAdvanceDays' },
    'maximum days ahead that booking is allowed',
  ),
  maxAdvanceBookingSeconds: int(
    { min: 0, max: 31536000, title: 'ServiceMaxAdvanceSeconds' },
    'most seconds ahead that a trip may be booked; wins over `maxAdvanceBookingDays`',
  ),
  'nextAvailableFlexibility*': int(
    { min: 1800, default: 21600, title: 'ServiceNextAvailableFlexibility' },
    'the largest flexibility of next-available estimates',
  ),

  'linkedFleets*': list(
    closed(
      {
        'id*': str(),
        'name*': str('a short human-readable identifier'),
        'type*': choice(['autoAccept', 'acceptReject', 'external'], { title: 'FleetType' }),
        'status*': choice(['active', 'archived'], { title: 'FleetStatus' }),
        'logoUrl*': str({ nullable }),
        'termsUrl*': str(
          { nullable },
          'terms that a rider must accept to ride with the fleet; used only when `agreementRequired` is true',
        ),
        'supportUrl*': str({ nullable }, "the fleet's support page"),
        'agreementRequired*': bool(
          'the rider must agree to ride with the fleet; may be true only for `external` fleets',
        ),
      },
      { nullable, title: 'Fleet' },
    ),
  ),
  metadata: open(),
  pickupFlexibility: num('deprecated in favour of `acceptedFlexLeaveAtForward`'),
  'scheduledRequestFlexWindowType*': choice(
    ['automaticUsingSearchFlex', 'manualWithNegotiation'],
    { title: 'ScheduledRequestFlexWindowType' },
    'how the dispatch engine may move the pickup and dropoff times of a scheduled request',
  ),

  'acceptedFlexLeaveAtForward*': num(),
  'acceptedFlexLeaveAtBackward*': num(),
  'acceptedFlexArriveByBackward*': num(),
  'arriveByPickupConstraintFlex*': num(),
  'arriveByPickupConstraintType*': choice(['window', 'detour'], {
    title: 'ArriveByPickupConstraintType',
  }),
  'scheduledSearchFlexLeaveAtForward*': num(),
  'scheduledSearchFlexLeaveAtBackward*': num(),
  'scheduledSearchFlexArriveByBackward*': num(),
  'recurringTripFlexLeaveAtForward*': num(),
  'recurringTripFlexLeaveAtBackward*': num(),
  'recurringTripFlexArriveByBackward*': num(),

  'isCashEnabled*': bool(),
  'enabledPaymentMethodTypes*': list(str()),
  'brandImageUrl*': str({ nullable }),
  enableNoStrandPolicy: bool('experimental; true when the service enforces a no-strand policy'),
  matchingPriority: choice(
    ['low', 'high'],
    { title: 'MatchingPriority' },
    'experimental; relative priority of services that share a fleet',
  ),
  minTripDistanceMeters: int('the shortest trip allowed for estimates and requests'),
  enablePooling: bool(),
  disallowPoolingWithOtherServices: bool('no pooling with requests of other services'),
  isAvailableToDriverInterface: bool('deprecated in favour of `availableToInterfaces`'),
  maxRiders: num({ nullable }),
  maxRidersOtherInterfaces: num({ nullable }),
  'enableTipping*': bool(),
  'walkingDirections*': choice(['straightLine', 'routeBased'], {
    title: 'WalkingDirectionsStrategy',
  }),
  fareRuleId: str({ nullable }),
  tipPolicyId: str({ nullable }),
  showDriverProfileToRiders: bool(),
  fareVisibleToRiders: bool(),
  'recurringTripCreationDeadlineDays*': int({
    min: 2,
    max: 30,
    title: 'ServiceRecurringTripCreationDeadlineDays',
  }),
  'showPickupDropoffWindows*': bool(),
  'maxConstraintOverride*': num(),
  isVisible: bool(),
  buildNextAvailableRequestsForNow: bool(),
  disableBumpingToEarlierProtection: bool(),
  disableBumpingToLaterProtection: bool(),
  'allowOverbooking*': bool(),

  'fleetPriorityWaitSeconds*': num(
    'below this wait, requests are matched in the order of fleet priority; above it, by the lowest wait time',
  ),
  'startTryingToMatchOffset*': num({ nullable }),
  'stopTryingToMatchOffset*': num({ nullable }),
  'availableToInterfaces*': list({
    $ref: '#/components/schemas/RidershipExport/properties/createdInterface',
  }),
})
