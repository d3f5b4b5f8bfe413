/*
 * Collects the fixed values that describe a duty: who owns it, how requests reach it, how it is
 * sorted, what can go wrong with its schedule, its legs and delays, and how it is cancelled.
 */
import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

export const DutyOwnerType = defineEnum(['organization', 'user'])
export type DutyOwnerType = EnumValue<typeof DutyOwnerType>

/** Whether requests are put on a duty or offered to its driver. */
export const DutyMatchingLogic = defineEnum(['autoAccept', 'acceptReject'])
export type DutyMatchingLogic = EnumValue<typeof DutyMatchingLogic>

/**
 * The stages of a request that is offered to a driver.
 */
export const DutyRequestOfferStatus = defineEnum(['sent', 'seen', 'accepted', 'rejected'])
export type DutyRequestOfferStatus = EnumValue<typeof DutyRequestOfferStatus>

export const DutyBulkMode = defineEnum(['selectByIds', 'selectByDates'])
export type DutyBulkMode = EnumValue<typeof DutyBulkMode>

/**
 * The id and the vehicle or driver itself are separate sort orders, so 'vehicleId' and 'vehicle'
 * are not interchangeable.
 */
export const DutyOrderBy = defineEnum([
  'createdAt',
  'startRequestedTs',
  'endRequestedTs',
  'identifier',
  'vehicleId',
  'driverId',
  'vehicle',
  'driver',
])
export type DutyOrderBy = EnumValue<typeof DutyOrderBy>

export const DutyScheduleProblem = defineEnum([
  'unassigned',
  'latePullout',
  'indefinitelyPaused',
  'vehicleConflict',
  'driverConflict',
  'vehicleNotActive',
])
export type DutyScheduleProblem = EnumValue<typeof DutyScheduleProblem>

/**
 * Close to DriverActivity but not the same: a leg says 'break' where the activity says 'onBreak',
 * and only legs can be 'offline'.
 */
export const DutyLegType = defineEnum([
  'boarding',
  'transporting',
  'moving',
  'break',
  'idle',
  'offline',
])
export type DutyLegType = EnumValue<typeof DutyLegType>

export const DutyDelayType = defineEnum([
  'unexpectedStop',
  'delayedStopCompletion',
  'delayedStopDeparture',
  'slowDriving',
])
export type DutyDelayType = EnumValue<typeof DutyDelayType>

/**
 * Tells why a delay ended, while DutyDelayType tells what kind it was.
 */
export const DutyDelayClosedReason = defineEnum([
  'vehicleMoved',
  'scheduleChanged',
  'slotCompleted',
  'driverBreakStarted',
  'delayResolved',
  'vehicleIdle',
])
export type DutyDelayClosedReason = EnumValue<typeof DutyDelayClosedReason>

/**
 * Shares some values with the reasons for a driver's break, such as 'vehicleBreakdown', but is a
 * separate list; a reason added to one doesn't appear in the other.
 */
export const DutyCancellationReason = defineEnum([
  'noDriverAvailable',
  'noVehicleAvailable',
  'vehicleBreakdown',
  'vehicleIncident',
  'deviceIssue',
  'riderBiohazard',
  'driverMedical',
  'driverCallout',
  'driverPersonalEmergency',
  'other',
])
export type DutyCancellationReason = EnumValue<typeof DutyCancellationReason>

export const DutyCancelledBy = defineEnum(['admin', 'engine'])
export type DutyCancelledBy = EnumValue<typeof DutyCancelledBy>

/** The kinds of entries in a duty's activity feed. */
export const ActivityType = defineEnum([
  'event',
  'comment',
  'requestStatus',
  'message',
  'constraintOverride',
  'driverBehaviour',
])
export type ActivityType = EnumValue<typeof ActivityType>
