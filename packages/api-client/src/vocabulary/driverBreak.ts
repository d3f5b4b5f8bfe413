/*
 * Lists the reasons for a driver's break and how a break is reconciled with riders on board, and
 * derives for each reason whether it counts in the metrics by default.
 */
import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

export const DriverBreakReasonType = defineEnum([
  'adHocBreak',
  'break',
  'deviceIssue',
  'doorToDoor',
  'driverDAndATesting',
  'driverMedical',
  'driverMisconduct',
  'driverUnionBusiness',
  'locationClosed',
  'locationIncorrect',
  'other',
  'riderBiohazard',
  'riderDisorderly',
  'riderMedical',
  'riderNonpayment',
  'vehicleAccident',
  'vehicleBreakdown',
  'vehicleCharging',
  'vehicleFueling',
  'vehicleMaintenance',
])
export type DriverBreakReasonType = EnumValue<typeof DriverBreakReasonType>

/** What becomes of riders on board when a break falls due. */
export const BreakConflictResolution = defineEnum(['none', 'afterDropoffs', 'rematchOnboardRiders'])
export type BreakConflictResolution = EnumValue<typeof BreakConflictResolution>

/**
 * The reasons that are left out of both metrics. A reason that is added to the enum but not here
 * counts in both.
 */
const plainBreaks: readonly DriverBreakReasonType[] = [
  DriverBreakReasonType.AdHocBreak,
  DriverBreakReasonType.Break,
  DriverBreakReasonType.Other,
]

type BreakMetrics = { includeInRevenueMetrics: boolean; includeInVehicleMetrics: boolean }

/** Whether a break counts as time in service, unless an organisation says otherwise. */
export const DRIVER_BREAK_REASON_DEFAULTS = Object.fromEntries(
  Object.values(DriverBreakReasonType).map((reason) => {
    // One answer serves both metrics: 'vehicleFueling' is not a plain break and gets true twice,
    // while 'other' gets false twice.
    const isCounted = !plainBreaks.includes(reason)
    return [reason, { includeInRevenueMetrics: isCounted, includeInVehicleMetrics: isCounted }]
  }),
) as Readonly<Record<DriverBreakReasonType, Readonly<BreakMetrics>>>
