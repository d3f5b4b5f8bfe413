import { choice, closed, list, nullable, num, open, str } from '../builders/schemas'

/** One trip request in the ridership export. */
export const ridershipExport = closed({
  // Request and requested places
  'id*': str('the trip request'),
  'createdAtTime*': str(),
  'originalRequestedPickupTime*': str(
    { nullable },
    'the pickup time first told to the rider when the request was created',
  ),
  'requestedPickupTime*': str(),
  'requestedPickupAddress*': str(),
  'requestedPickupLong*': num(),
  'requestedPickupLat*': num(),
  'originalRequestedDropoffTime*': str({ nullable }),
  'requestedDropoffTime*': str(),
  'requestedDropoffAddress*': str(),
  'requestedDropoffLong*': num(),
  'requestedDropoffLat*': num(),

  // On-time windows and schedule
  dropoffOTPWindowStart: str({ nullable }),
  dropoffOTPWindowEnd: str({ nullable }, "bounds of the dropoff's on-time-performance window"),
  'scheduledPickupTime*': str({ nullable }, 'kept up to date in real time by the dispatch engine'),
  'scheduledPickupAddress*': str(
    { nullable },
    'where the vehicle picks the rider up; it differs from the requested address when that lies within a stop zone',
  ),
  'scheduledPickupLong*': num({ nullable }),
  'scheduledPickupLat*': num({ nullable }),
  pickupOTPWindowStart: str({ nullable }),
  pickupOTPWindowEnd: str({ nullable }, "bounds of the pickup's on-time-performance window"),
  'scheduledDropoffTime*': str({ nullable }, 'kept up to date in real time by the dispatch engine'),
  'scheduledDropoffAddress*': str(
    { nullable },
    'it differs from the requested address when that lies within a stop zone',
  ),
  'scheduledDropoffLong*': num({ nullable }),
  'scheduledDropoffLat*': num({ nullable }),
  'pickupWalkingDurationS*': num(
    'estimated walk in seconds from the requested to the scheduled pickup place',
  ),
  'dropoffWalkingDurationS*': num(
    'estimated walk in seconds from the scheduled dropoff place to the requested destination',
  ),

  // Rider
  riderId: str({ nullable }),
  riderExternalNumericId: num({ nullable }, "the rider's short numeric code"),
  riderFirstName: str({ nullable }),
  riderLastName: str({ nullable }),
  'riderName*': str({ nullable }, 'first and last name'),
  'riderEmail*': str({ nullable }),
  'riderPhone*': str({ nullable }),

  // Accessibility counts (how many of each are on the request)
  'accessibilityStrollerCount*': num(),
  'accessibilityWheelchairCount*': num(),
  'accessibilityChildSeatBabyCount*': num('child seats for ages 0 to 3'),
  'accessibilityChildSeatYoungCount*': num('child seats for ages 4 to 10'),
  'accessibilityServiceAnimalCount*': num(),
  'accessibilityBikeCount*': num(),
  'accessibilityOversizedWheelchairCount*': num(),
  'accessibilityLiftCount*': num(),
  'accessibilityWalkerCount*': num(),
  'accessibilityWhiteCaneCount*': num(),
  'accessibilityActualDoorToDoorCount*': num(
    'door-to-door pickups and dropoffs that the driver actually made',
  ),
  'accessibilityStretcherCount*': num(),
  'accessibilityFoldingWheelchairCount*': num(),
  'accessibilityOnlyCarRiderCount*': num(),
  'accessibilityExtraSpaceAmbulantCount*': num(),
  'accessibilityOversizedItemCount*': num(),
  'accessibilityOxygenTankCount*': num(),
  'accessibilityPoweredWheelchairCount*': num(),
  'accessibilityOversizedScooterCount*': num(),
  'accessibilityScooterCount*': num(),
  'accessibilityOnlyCarWalkerCount*': num(),
  'accessibilityOversizedWalkerCount*': num(),

  // Assignment
  'dutyId*': str({ nullable }, 'the duty the request was matched to, if matched'),
  'dutyIdentifier*': str({ nullable }),
  'driverId*': str({ nullable }, 'the driver the request was matched to, if matched'),
  'driverName*': str({ nullable }),
  'vehicleLicensePlate*': str({ nullable }),
  vehicleTypeName: str({ nullable }),
  serviceId: str({ nullable }),
  'serviceName*': str({ nullable }),
  'fleetId*': str({ nullable }, 'the fleet the request was matched to, if matched'),
  externalDispatchFleetId: str(
    { nullable },
    'the outside Farovan fleet to which the request was offered and which has not yet accepted it',
  ),
  'fleetName*': str({ nullable }),
  'fleetType*': str({ nullable }),

  // Notes, interface and status
  'notes*': str({ nullable }, 'the notes of a request booked in the admin platform'),
  pickupNotes: str({ nullable }),
  dropoffNotes: str({ nullable }),
  'createdInterface*': str(
    { title: 'Created Interface' },
    'adminInterface, riderInterface, riderWebInterface, driverInterface, ivrInterface or aiVoice',
  ),
  'status*': choice(
    [
      'processing',
      'noDriversAvailable',
      'serviceDisruption',
      'accepted',
      'arriving',
      'inProgress',
      'cancelled',
      'completed',
    ],
    { default: 'processing', title: 'Request Status' },
  ),

  // Status times
  'statusChangeArrivingTime*': str({ nullable }),
  'statusChangeInProgressTime*': str({ nullable }),
  'statusChangeCancelledTime*': str({ nullable }),
  'statusChangeCompletedTime*': str({ nullable }),
  'pickupArrivedTime*': str({ nullable }),
  'dropoffArrivedTime*': str({ nullable }),

  // Lateness and completion
  'pickupLatenessSeconds*': num(),
  'dropoffLatenessSeconds*': num(),
  'relevantLatenessSeconds*': num(
    'the pickup lateness for leave-at trips, the dropoff lateness for arrive-by trips',
  ),
  'pickupCompletedDistanceDeviationM*': num({ nullable }),
  'dropoffCompletedDistanceDeviationM*': num(
    { nullable },
    'straight-line distance between the scheduled place and the place where the stop was completed',
  ),
  'completedPickupAddress*': str({ nullable }),
  'completedDropoffAddress*': str({ nullable }, "found from the driver's position at completion"),

  // Cancellation
  'cancellationCancelledBy*': str({ nullable }, 'admin, rider or driver'),
  'cancellationFault*': str(
    { nullable },
    'riderFault, noFault or driverFault, recorded at cancellation',
  ),
  'cancellationReason*': str({ nullable }),
  'cancellationNotes*': str({ nullable }, 'notes added by the agent or the rider who cancelled'),

  // Estimate, fare and payment
  'estimateCreatedAtTime*': str("time of the rider's latest estimate before booking"),
  'estimateIntentType*': str('booked as a leave-at or an arrive-by trip'),
  'estimateEndpoint*': str('booked as next available, scheduled in advance, or flag-down'),
  'fareCost*': num(
    "total fare, computed before matching and so without pooling detours; in the organisation's currency",
  ),
  'fareDiscount*': num('total discount from promotions and fare passes'),
  'paymentMethodId*': str({ nullable }),
  'paymentMethodBrand*': str({ nullable }),
  'paymentMethodLast4Digits*': str({ nullable }),
  'paymentMethodType*': str({ nullable }, 'the payment method that the rider chose'),

  // Review and promotions
  'riderRating*': num({ nullable }, '0..1 rating: thumbs up is 1, thumbs down 0'),
  'riderReviewTags*': list(str(), "tags chosen in the rider's review"),
  'riderComment*': str({ nullable }),
  'promoNames*': list(str()),
  'promoDiscounts*': list(num(), 'in the order of `promoNames`'),

  // Riders by type
  'numRidersAdult*': num(),
  'numRidersInfant*': num('ages 0 to 3'),
  'numRidersChild*': num('ages 4 to 10'),
  'numRidersYouth*': num('ages 11 to 16'),
  'numRidersSenior*': num(),
  'numRidersStudent*': num(),
  'numRidersDisabled*': num(),
  'numRidersVeteran*': num(),
  'numRidersReduced*': num(),
  'numRidersPersonalCareAttendant*': num(
    'attendants who travel with the rider; they count in the boardings of the vehicle and the duty',
  ),
  'numRidersOther*': num(),

  // Fare passes and charges
  'farePassNames*': list(str()),
  'farePassDiscounts*': list(num(), 'in the order of `farePassNames`'),
  chargeExternalIds: list(str(), { nullable }, 'the external ids of all charges of the request'),

  // Trip
  'inVehicleTripDistanceM*': num({ nullable }, 'the distance the rider actually travelled, metres'),
  'tripDurationSeconds*': num({ nullable }, 'the actual ride time'),
  'tripWaitSeconds*': num(
    { nullable },
    'from the requested pickup time to the completed pickup; computed only for as-soon-as-possible requests',
  ),
  'pickupZoneName*': str({ nullable }),
  'dropoffZoneName*': str({ nullable }),

  // Group memberships
  'pickupGroupName*': str({ nullable }),
  'pickupGroupMembershipId*': str({ nullable }),
  'pickupGroupMembershipStartTime*': str({ nullable }),
  'pickupGroupMembershipExpiryTime*': str({ nullable }),
  'pickupGroupMembershipMetadata*': open({}, { nullable }),
  'dropoffGroupName*': str({ nullable }),
  'dropoffGroupMembershipId*': str({ nullable }),
  'dropoffGroupMembershipStartTime*': str({ nullable }),
  'dropoffGroupMembershipExpiryTime*': str({ nullable }),
  'dropoffGroupMembershipMetadata*': open({}, { nullable }),

  // Estimates, custom fields and the rest
  'estimatedTravelDistanceM*': num(
    "the vehicle distance between pickup and dropoff estimated at booking, without pooling detours; its unit follows the organisation's settings",
  ),
  'estimatedTravelDuration*': num(
    'the trip duration in seconds estimated at booking, without pooling detours or events of the day',
  ),
  'riderMetadata*': open({}, 'custom fields of the rider'),
  'driverMetadata*': open({}, 'custom fields of the assigned driver'),
  'vehicleIdentifier*': str({ nullable }),
  'createdBy*': str(
    { nullable },
    'name of the user who created the request: a booking agent, a driver through flag-down, or the rider; empty when that user has left the organisation or deleted the account',
  ),
  'driverLocationOnMatchLong*': num({ nullable }),
  'driverLocationOnMatchLat*': num(
    { nullable },
    "the driver's position at the request's most recent match; empty when the match came before the duty started",
  ),
  acceptedTime: str(
    { nullable },
    "when the request was added to the driver's manifest, given as a Unix time",
  ),
  'deadheadToPickupM*': num(
    { nullable },
    "distance from the driver's previous stop to this pickup with no other rider on board",
  ),
  'requestMetadata*': open(),
  'tip*': num("the rider's tip, for services with tipping"),
  'tipCreatedTime*': str({ nullable }),
  'recurrenceId*': str({ nullable }, 'the recurring trip that generated the request'),
  'originalScheduledPickupTime*': str({ nullable }),
  'originalScheduledDropoffTime*': str({ nullable }, 'as first told to the rider'),
  'fixedRouteTravelDuration*': num(
    { nullable },
    'minutes that the trip would take on fixed routes, with walks and transfers',
  ),
})
