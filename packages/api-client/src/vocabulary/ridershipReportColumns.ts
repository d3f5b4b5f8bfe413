/*
 * Lists the columns of the ridership report, one enum for each model that adds to a row. The
 * ridership layout puts the enums under their model keys and flattens them into the report's
 * column list, so a column added to an enum here reaches that list with no other edit, while a new
 * enum also needs an entry in the layout. Equal names would merge into one column there, which is
 * why most names carry a prefix for their model. Each constant shares its name with a type that
 * allows just its values.
 */
import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

/**
 * Holds the bare names `id`, `status` and `notes`, so no other enum here may use them. Requested
 * and scheduled places and times have separate columns for pickup and dropoff, and some times also
 * have an `original` one; a change to one side usually has a counterpart on the other. Units vary:
 * `pickupWalkingDurationS` and `tripDurationSeconds` sit in the same list, and
 * `estimatedTravelDuration` names no unit.
 */
export const RidershipReportRequestColumns = defineEnum([
  'id',
  'createdBy',
  'recurrenceId',
  'createdAtTime',
  'originalRequestedPickupTime',
  'requestedPickupTime',
  'originalScheduledPickupTime',
  'originalScheduledDropoffTime',
  'scheduledPickupTime',
  'pickupOTPWindowStart',
  'pickupOTPWindowEnd',
  'requestedPickupAddress',
  'requestedPickupLat',
  'requestedPickupLong',
  'scheduledPickupAddress',
  'scheduledPickupLat',
  'scheduledPickupLong',
  'pickupWalkingDurationS',
  'originalRequestedDropoffTime',
  'requestedDropoffTime',
  'scheduledDropoffTime',
  'dropoffOTPWindowStart',
  'dropoffOTPWindowEnd',
  'requestedDropoffAddress',
  'requestedDropoffLat',
  'requestedDropoffLong',
  'scheduledDropoffAddress',
  'scheduledDropoffLat',
  'scheduledDropoffLong',
  'dropoffWalkingDurationS',
  'notes',
  'pickupNotes',
  'dropoffNotes',
  'acceptedTime',
  'estimatedTravelDistanceM',
  'inVehicleTripDistanceM',
  'estimatedTravelDuration',
  'fixedRouteTravelDuration',
  'tripDurationSeconds',
  'tripWaitSeconds',
  'pickupLatenessSeconds',
  'dropoffLatenessSeconds',
  'relevantLatenessSeconds',
  'status',
  'statusChangeArrivingTime',
  'pickupArrivedTime',
  'statusChangeInProgressTime',
  'dropoffArrivedTime',
  'statusChangeCompletedTime',
  'statusChangeCancelledTime',
  'cancellationCancelledBy',
  'cancellationFault',
  'cancellationReason',
  'cancellationNotes',
  'deadheadToPickupM',
])
export type RidershipReportRequestColumns = EnumValue<typeof RidershipReportRequestColumns>

/**
 * One person's details come first, then a count for each kind of rider. A new kind of rider needs
 * a column of its own, as there is no total here to absorb it.
 */
export const RidershipReportRiderColumns = defineEnum([
  'riderId',
  'riderExternalNumericId',
  'riderName',
  'riderEmail',
  'riderPhone',
  'numRidersAdult',
  'numRidersInfant',
  'numRidersChild',
  'numRidersYouth',
  'numRidersSenior',
  'numRidersStudent',
  'numRidersDisabled',
  'numRidersVeteran',
  'numRidersReduced',
  'numRidersPersonalCareAttendant',
  'numRidersOther',
])
export type RidershipReportRiderColumns = EnumValue<typeof RidershipReportRiderColumns>

/**
 * One count column for each feature. All of them start with `accessibility`, which keeps them
 * clear of the rider counts in the same report.
 */
export const RidershipReportAccessibilityFeaturesColumns = defineEnum([
  'accessibilityBikeCount',
  'accessibilityActualDoorToDoorCount',
  'accessibilityChildSeatBabyCount',
  'accessibilityChildSeatYoungCount',
  'accessibilityLiftCount',
  'accessibilityServiceAnimalCount',
  'accessibilityStretcherCount',
  'accessibilityStrollerCount',
  'accessibilityWheelchairCount',
  'accessibilityFoldingWheelchairCount',
  'accessibilityOversizedWheelchairCount',
  'accessibilityWalkerCount',
  'accessibilityWhiteCaneCount',
  'accessibilityOnlyCarRiderCount',
  'accessibilityExtraSpaceAmbulantCount',
  'accessibilityOversizedItemCount',
  'accessibilityOxygenTankCount',
  'accessibilityPoweredWheelchairCount',
  'accessibilityOversizedScooterCount',
  'accessibilityScooterCount',
  'accessibilityOnlyCarWalkerCount',
  'accessibilityOversizedWalkerCount',
])
export type RidershipReportAccessibilityFeaturesColumns = EnumValue<
  typeof RidershipReportAccessibilityFeaturesColumns
>

/**
 * Just enough to find the duty; its times and distances are columns of the driver report, which
 * starts its duty columns with the same two names.
 */
export const RidershipReportDutyColumns = defineEnum(['dutyId', 'dutyIdentifier'])
export type RidershipReportDutyColumns = EnumValue<typeof RidershipReportDutyColumns>

/**
 * Latitude and longitude are separate columns, as with the addresses of the request, so the two
 * have to be chosen together to give a position.
 */
export const RidershipReportDriverColumns = defineEnum([
  'driverId',
  'driverName',
  'driverLocationOnMatchLat',
  'driverLocationOnMatchLong',
])
export type RidershipReportDriverColumns = EnumValue<typeof RidershipReportDriverColumns>

/**
 * The order differs from that of the driver report's vehicle columns, though the names are the
 * same, so the two lists can't be matched by index.
 */
export const RidershipReportVehicleColumns = defineEnum([
  'vehicleLicensePlate',
  'vehicleIdentifier',
  'vehicleTypeName',
])
export type RidershipReportVehicleColumns = EnumValue<typeof RidershipReportVehicleColumns>

/**
 * Has two ids, `fleetId` and `externalDispatchFleetId`, that the driver report's fleet columns
 * lack. The name and type columns are spelled the same in both.
 */
export const RidershipReportFleetColumns = defineEnum([
  'fleetId',
  'fleetName',
  'fleetType',
  'externalDispatchFleetId',
])
export type RidershipReportFleetColumns = EnumValue<typeof RidershipReportFleetColumns>

/**
 * `createdInterface` has no `estimate` prefix and is also a column of the case activity log. They
 * are separate reports, so the names don't merge.
 */
export const RidershipReportEstimateColumns = defineEnum([
  'createdInterface',
  'estimateCreatedAtTime',
  'estimateIntentType',
  'estimateEndpoint',
])
export type RidershipReportEstimateColumns = EnumValue<typeof RidershipReportEstimateColumns>

export const RidershipReportServiceColumns = defineEnum(['serviceId', 'serviceName'])
export type RidershipReportServiceColumns = EnumValue<typeof RidershipReportServiceColumns>

/**
 * Pickup and dropoff get a column each, since one row covers the whole trip.
 */
export const RidershipReportZoneColumns = defineEnum(['pickupZoneName', 'dropoffZoneName'])
export type RidershipReportZoneColumns = EnumValue<typeof RidershipReportZoneColumns>

/**
 * `completedPickupAddress` and `completedDropoffAddress` stand beside the requested and scheduled
 * addresses of the request, so the stage must stay in the name to keep the three apart.
 */
export const RidershipReportSlotColumns = defineEnum([
  'pickupCompletedDistanceDeviationM',
  'dropoffCompletedDistanceDeviationM',
  'completedPickupAddress',
  'completedDropoffAddress',
])
export type RidershipReportSlotColumns = EnumValue<typeof RidershipReportSlotColumns>

/**
 * Discounts are spread over three enums, `fareDiscount` here, `farePassDiscounts` and
 * `promoDiscounts`, and the distinct names keep them as three columns in the flattened list.
 */
export const RidershipReportFareColumns = defineEnum(['fareCost', 'fareDiscount'])
export type RidershipReportFareColumns = EnumValue<typeof RidershipReportFareColumns>

export const RidershipReportFarePassColumns = defineEnum(['farePassNames', 'farePassDiscounts'])
export type RidershipReportFarePassColumns = EnumValue<typeof RidershipReportFarePassColumns>

export const RidershipReportPromotionColumns = defineEnum(['promoNames', 'promoDiscounts'])
export type RidershipReportPromotionColumns = EnumValue<typeof RidershipReportPromotionColumns>

/**
 * `tip` is both a model key in the layout and the name of a column; the key goes into the model
 * list and the string into the column list.
 */
export const RidershipReportTipColumns = defineEnum(['tip', 'tipCreatedTime'])
export type RidershipReportTipColumns = EnumValue<typeof RidershipReportTipColumns>

/**
 * The second argument fixes the member name of the one value that has a digit in it, so that it is
 * read as `paymentMethodLast4Digits`, exactly like the string.
 */
export const RidershipReportPaymentMethodColumns = defineEnum(
  ['paymentMethodId', 'paymentMethodBrand', 'paymentMethodLast4Digits', 'paymentMethodType'],
  { paymentMethodLast4Digits: 'paymentMethodLast4Digits' },
)
export type RidershipReportPaymentMethodColumns = EnumValue<
  typeof RidershipReportPaymentMethodColumns
>

/**
 * All three start with `rider` although they belong to the `review` model, so the prefix alone
 * doesn't tell the model of a column.
 */
export const RidershipReportReviewColumns = defineEnum([
  'riderRating',
  'riderReviewTags',
  'riderComment',
])
export type RidershipReportReviewColumns = EnumValue<typeof RidershipReportReviewColumns>

export const RidershipReportChargeColumns = defineEnum(['chargeExternalIds'])
export type RidershipReportChargeColumns = EnumValue<typeof RidershipReportChargeColumns>

/**
 * Mirrors the dropoff enum column for column. Without the `pickup` prefix the two sets would
 * collapse into one when the layout is flattened, and the report would lose four columns.
 */
export const RidershipReportPickupGroupMembershipColumns = defineEnum([
  'pickupGroupName',
  'pickupGroupMembershipId',
  'pickupGroupMembershipStartTime',
  'pickupGroupMembershipExpiryTime',
])
export type RidershipReportPickupGroupMembershipColumns = EnumValue<
  typeof RidershipReportPickupGroupMembershipColumns
>

/**
 * Has to change together with the pickup enum if both ends of a trip are to stay described alike;
 * nothing in the types ties the two.
 */
export const RidershipReportDropoffGroupMembershipColumns = defineEnum([
  'dropoffGroupName',
  'dropoffGroupMembershipId',
  'dropoffGroupMembershipStartTime',
  'dropoffGroupMembershipExpiryTime',
])
export type RidershipReportDropoffGroupMembershipColumns = EnumValue<
  typeof RidershipReportDropoffGroupMembershipColumns
>
