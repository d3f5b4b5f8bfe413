/*
 * Lists the column names that reports can hold, split by report and by the model that a column
 * describes. Each constant has a type of the same name, so one import serves both as values and as
 * a type. The layouts group these enums by model and flatten them into one list for each report,
 * where equal strings merge into one column. A name therefore has to be unique among the models of
 * a report unless the sharing is meant, while different reports may reuse it freely, as they do
 * with `status`. Where a second argument is given, it spells out member names by hand.
 */
import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

/**
 * Used by two reports, all cases and case type, so a column added here shows up in both.
 */
export const AllCasesReportRiderColumns = defineEnum(['riderId', 'riderName'])
export type AllCasesReportRiderColumns = EnumValue<typeof AllCasesReportRiderColumns>

/**
 * Goes into the case type report too. The bare names `status` and `notes` are free here because
 * the rider columns beside them start with `rider`.
 */
export const AllCasesReportCaseColumns = defineEnum([
  'caseId',
  'received',
  'caseTemplateId',
  'caseTemplateName',
  'status',
  'assignedToId',
  'assignedToName',
  'timerLimit',
  'timerState',
  'timerDaysCounted',
  'timerDaysUntilLimit',
  'timerDeadline',
  'notes',
  'priority',
])
export type AllCasesReportCaseColumns = EnumValue<typeof AllCasesReportCaseColumns>

export const CaseActivityLogReportEventColumns = defineEnum([
  'time',
  'activity',
  'createdInterface',
  'authorId',
  'authorName',
  'details',
])
export type CaseActivityLogReportEventColumns = EnumValue<typeof CaseActivityLogReportEventColumns>

/**
 * The one column that the case type report has beyond those of the all cases report.
 */
export const CaseTypeReportCaseTypeColumns = defineEnum(['caseForms'])
export type CaseTypeReportCaseTypeColumns = EnumValue<typeof CaseTypeReportCaseTypeColumns>

/**
 * The names given by hand equal the values, so members are read as `id` or `triggerDate`, with a
 * small first letter. Eight models share these five columns in the data retention report.
 */
export const DataRetentionReportColumnTypes = defineEnum(
  ['id', 'target', 'triggerDate', 'retainUntilDate', 'identifier'],
  {
    id: 'id',
    target: 'target',
    triggerDate: 'triggerDate',
    retainUntilDate: 'retainUntilDate',
    identifier: 'identifier',
  },
)
export type DataRetentionReportColumnTypes = EnumValue<typeof DataRetentionReportColumnTypes>

/**
 * `createdAtTime` and `status` are also duty columns of the driver report. The two enums never
 * meet in one layout, so the names don't clash.
 */
export const DriverMetricReportDriverColumns = defineEnum([
  'driverId',
  'driverName',
  'createdAtTime',
  'lastSeenTime',
  'status',
  'rating',
])
export type DriverMetricReportDriverColumns = EnumValue<typeof DriverMetricReportDriverColumns>

/**
 * Units are part of the column names and differ from one to the next: `revenueHours` stands beside
 * `scheduledVehicleS`. Two members are named apart from their values: `ScheduledVehicleHourS`
 * gives 'scheduledVehicleS' and `ActualVehicleHourS` gives 'actualVehicleS', so a search for the
 * string alone misses uses of the member.
 */
export const DriverMetricReportDutyColumns = defineEnum(
  [
    'totalDuties',
    'scheduledVehicleS',
    'actualVehicleS',
    'revenueHours',
    'totalTravelDistanceM',
    'deadheadTravelDistanceM',
    'totalRevenueDistanceM',
    'totalRequests',
    'totalFareCollected',
    'totalLatePullouts',
    'totalPulloutLatenessMinutes',
    'totalPulloutsOverTenMinutesLate',
    'averagePulloutLatenessMinutes',
    'totalDutyDelays',
    'totalDutyDelayMinutes',
    'totalDutyDelaysOverTenMinutes',
    'averageDutyDelayMinutes',
  ],
  { ScheduledVehicleHourS: 'scheduledVehicleS', ActualVehicleHourS: 'actualVehicleS' },
)
export type DriverMetricReportDutyColumns = EnumValue<typeof DriverMetricReportDutyColumns>

export const DriverMetricReportBoardingColumns = defineEnum(['totalBoardings'])
export type DriverMetricReportBoardingColumns = EnumValue<typeof DriverMetricReportBoardingColumns>

export const DriverReportDriverColumns = defineEnum(['driverName'])
export type DriverReportDriverColumns = EnumValue<typeof DriverReportDriverColumns>

/**
 * Durations come in two units, as `totalDurationHours` and `totalDurationNoRidersOnboardS` show;
 * check the ending before adding or comparing columns.
 */
export const DriverReportDutyColumns = defineEnum([
  'dutyId',
  'dutyIdentifier',
  'createdAtTime',
  'startRequestedTime',
  'startCompletedTime',
  'endRequestedTime',
  'endCompletedTime',
  'cancelledTime',
  'status',
  'firstSeenInServiceAreaTime',
  'lastSeenInServiceAreaTime',
  'totalDurationHours',
  'totalScheduledHours',
  'totalTravelDistanceM',
  'totalRevenueDistanceM',
  'totalRevenueHours',
  'deadheadTravelDistanceM',
  'totalDurationNoRidersOnboardS',
  'totalInProgressPauseLengthS',
])
export type DriverReportDutyColumns = EnumValue<typeof DriverReportDutyColumns>

/**
 * `breaks` is the odd one out, a list where the others are totals. Keep it at the end, since the
 * driver report puts this group last for its sake.
 */
export const DriverReportBreakColumns = defineEnum([
  'totalBreakLengthS',
  'totalNumberOfBreaks',
  'totalScheduledBreakLengthS',
  'totalInterruptionLengthS',
  'totalNumberOfInterruptions',
  'totalBreakDistanceM',
  'breaks',
])
export type DriverReportBreakColumns = EnumValue<typeof DriverReportBreakColumns>

/**
 * The same three names as the ridership report's vehicle columns, but an enum of its own: a column
 * added to one report doesn't reach the other.
 */
export const DriverReportVehicleColumns = defineEnum([
  'vehicleIdentifier',
  'vehicleLicensePlate',
  'vehicleTypeName',
])
export type DriverReportVehicleColumns = EnumValue<typeof DriverReportVehicleColumns>

export const DriverReportFleetColumns = defineEnum(['fleetName', 'fleetType'])
export type DriverReportFleetColumns = EnumValue<typeof DriverReportFleetColumns>

/**
 * A total and eight columns by interface. A new booking interface needs a column of its own here.
 */
export const DriverReportBoardingColumns = defineEnum([
  'totalBoardings',
  'riderInterfaceBoardings',
  'riderWebInterfaceBoardings',
  'driverInterfaceBoardings',
  'adminInterfaceBoardings',
  'ivrInterfaceBoardings',
  'aiVoiceInterfaceBoardings',
  'aiChatInterfaceBoardings',
  'openBookingInterfaceBoardings',
])
export type DriverReportBoardingColumns = EnumValue<typeof DriverReportBoardingColumns>

/**
 * Spelled `scheduledVehicleHourS` here, while the driver metric report writes 'scheduledVehicleS';
 * the strings are not interchangeable between the reports. Only the fleet report among the NTD
 * reports takes these duty columns.
 */
export const NTDReportDutyColumns = defineEnum(
  [
    'scheduledVehicleHourS',
    'actualVehicleHourS',
    'actualVehicleDistanceM',
    'revenueHourS',
    'revenueDistanceM',
    'totalBreakLengthS',
    'totalBreakDistanceM',
    'passengerDistanceTraveledM',
  ],
  { actualVehicleDistanceM: 'actualVehicleDistanceM' },
)
export type NTDReportDutyColumns = EnumValue<typeof NTDReportDutyColumns>

/**
 * Shared by the service and fleet NTD reports, so an edit changes both. The summary report has
 * columns of its own.
 */
export const NTDReportRequestColumns = defineEnum([
  'numCompletedBoardings',
  'numCompletedRequests',
  'numCancelledRequests',
  'numNoShowRequests',
])
export type NTDReportRequestColumns = EnumValue<typeof NTDReportRequestColumns>

/**
 * Kept apart from the request and duty columns because `date` describes neither model.
 */
export const NTDReportAdditionalColumns = defineEnum(['date'])
export type NTDReportAdditionalColumns = EnumValue<typeof NTDReportAdditionalColumns>

/**
 * All members are named by hand with a small first letter. One differs from its value:
 * `vehiclesInOperationAverage` gives 'vehiclesInOperation', so the string must be looked up by
 * that longer name. The summary layout uses this one enum for each of its four models.
 */
export const SummaryNTDReportColumns = defineEnum(
  [
    'field',
    'averageWeekdaySchedule',
    'averageSaturdaySchedule',
    'averageSundaySchedule',
    'total',
    'date',
    'activeDutyCountMax',
    'deadheadDistanceM',
    'vehiclesInOperation',
    'totalActualVehicleDistanceM',
    'totalActualVehicleRevenueDistanceM',
    'totalScheduledVehicleRevenueDistanceM',
    'totalActualVehicleHourS',
    'totalActualVehicleRevenueHourS',
    'deadheadHourS',
    'passengerDistanceTraveledM',
    'unlinkedPassengerTrips',
  ],
  {
    field: 'field',
    averageWeekdaySchedule: 'averageWeekdaySchedule',
    averageSaturdaySchedule: 'averageSaturdaySchedule',
    averageSundaySchedule: 'averageSundaySchedule',
    total: 'total',
    date: 'date',
    activeDutyCountMax: 'activeDutyCountMax',
    deadheadDistanceM: 'deadheadDistanceM',
    vehiclesInOperationAverage: 'vehiclesInOperation',
    totalActualVehicleDistanceM: 'totalActualVehicleDistanceM',
    totalActualVehicleRevenueDistanceM: 'totalActualVehicleRevenueDistanceM',
    totalScheduledVehicleRevenueDistanceM: 'totalScheduledVehicleRevenueDistanceM',
    totalActualVehicleHourS: 'totalActualVehicleHourS',
    totalActualVehicleRevenueHourS: 'totalActualVehicleRevenueHourS',
    deadheadHourS: 'deadheadHourS',
    passengerDistanceTraveledM: 'passengerDistanceTraveledM',
    unlinkedPassengerTrips: 'unlinkedPassengerTrips',
  },
)
export type SummaryNTDReportColumns = EnumValue<typeof SummaryNTDReportColumns>

/**
 * Units are written out here, as in `distanceMeters` and `durationSeconds`, unlike the short
 * endings of the other reports.
 */
export const FarovanReportRequestColumns = defineEnum([
  'requestId',
  'createdAt',
  'updatedAt',
  'externalId',
  'provider',
  'fleetId',
  'product',
  'requestStatus',
  'distanceMeters',
  'durationSeconds',
  'pooled',
])
export type FarovanReportRequestColumns = EnumValue<typeof FarovanReportRequestColumns>

/**
 * Estimated and final fares each have their own currency column, so an amount has to be read with
 * the currency of the same pair.
 */
export const FarovanReportCostColumns = defineEnum([
  'estimatedFareCents',
  'estimatedFareCurrency',
  'finalFareCents',
  'finalFareCurrency',
  'finalFareLineItems',
])
export type FarovanReportCostColumns = EnumValue<typeof FarovanReportCostColumns>
