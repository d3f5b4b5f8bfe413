/*
 * Vocabularies for requesting metrics: the kinds available for services, drivers and call centres,
 * the scope, the grouping of daily counts and the fields of a summary export. The kinds are split
 * by subject, so a function that takes one subject's type rejects the kinds that only another has.
 */
import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

export const ServiceMetricType = defineEnum([
  'request',
  'allTimeRequest',
  'rider',
  'riderCount',
  'charge',
  'service',
  'estimate',
  'review',
  'onTimePerformance',
  'farovanRequest',
])
export type ServiceMetricType = EnumValue<typeof ServiceMetricType>

export const ServiceMetricScope = defineEnum(['all', 'active', 'archived'])
export type ServiceMetricScope = EnumValue<typeof ServiceMetricScope>

/**
 * Both strings also occur in `ServiceMetricType`, so `request` alone doesn't reveal whether a
 * service or a driver is measured; the subject has to be known from elsewhere.
 */
export const DriverMetricType = defineEnum(['request', 'onTimePerformance'])
export type DriverMetricType = EnumValue<typeof DriverMetricType>

export const CallCentreMetricType = defineEnum(['ivr'])
export type CallCentreMetricType = EnumValue<typeof CallCentreMetricType>

/**
 * `summary` stands beside the real dimensions such as `hour` and `driver`, so code that branches
 * on this value has to treat it as a case of its own.
 */
export const DailyRequestCountsGroupBy = defineEnum([
  'summary',
  'hour',
  'service',
  'driver',
  'fleet',
  'tripGroup',
])
export type DailyRequestCountsGroupBy = EnumValue<typeof DailyRequestCountsGroupBy>

export const DailyRequestCountsSummaryStatus = defineEnum(['past', 'upcoming'])
export type DailyRequestCountsSummaryStatus = EnumValue<typeof DailyRequestCountsSummaryStatus>

/** The figures of a summary for the National Transit Database, in metres (M) and seconds (S). */
export const SummaryNTDExportFieldTypes = defineEnum(
  [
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
    activeDutyCountMax: 'activeDutyCountMax',
    deadheadDistanceM: 'deadheadDistanceM',
    vehiclesInOperation: 'vehiclesInOperation',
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
/**
 * The map repeats each value as its own member name, lower-case first letter included, so a member
 * name and the field it denotes are the same string. Fields ending in `HourS` hold seconds despite
 * the word hour: two hours are 7200, not 2. Fields without a unit suffix, such as
 * `unlinkedPassengerTrips`, are plain counts.
 */
export type SummaryNTDExportFieldTypes = EnumValue<typeof SummaryNTDExportFieldTypes>
