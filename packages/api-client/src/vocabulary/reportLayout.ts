/*
 * Builds, for each report type, the list of models it covers and the list of columns it can hold.
 * A layout object maps model names to column enums; `modelNames` reads its keys and `columnNames`
 * flattens its values into a list without duplicates. Both run once, when the module loads, so the
 * exported lists are plain arrays that don't follow later changes to a layout. The last table
 * gathers the column lists by report type, and its `satisfies` clause makes a report type without
 * an entry fail to compile while each list keeps its exact column names.
 */
import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

import type { ReportType } from './report'
import {
  AllCasesReportCaseColumns,
  AllCasesReportRiderColumns,
  CaseActivityLogReportEventColumns,
  CaseTypeReportCaseTypeColumns,
  DataRetentionReportColumnTypes,
  DriverMetricReportBoardingColumns,
  DriverMetricReportDriverColumns,
  DriverMetricReportDutyColumns,
  DriverReportBoardingColumns,
  DriverReportBreakColumns,
  DriverReportDriverColumns,
  DriverReportDutyColumns,
  DriverReportFleetColumns,
  DriverReportVehicleColumns,
  FarovanReportCostColumns,
  FarovanReportRequestColumns,
  NTDReportAdditionalColumns,
  NTDReportDutyColumns,
  NTDReportRequestColumns,
  SummaryNTDReportColumns,
} from './reportColumns'
import {
  RidershipReportAccessibilityFeaturesColumns,
  RidershipReportChargeColumns,
  RidershipReportDriverColumns,
  RidershipReportDropoffGroupMembershipColumns,
  RidershipReportDutyColumns,
  RidershipReportEstimateColumns,
  RidershipReportFareColumns,
  RidershipReportFarePassColumns,
  RidershipReportFleetColumns,
  RidershipReportPaymentMethodColumns,
  RidershipReportPickupGroupMembershipColumns,
  RidershipReportPromotionColumns,
  RidershipReportRequestColumns,
  RidershipReportReviewColumns,
  RidershipReportRiderColumns,
  RidershipReportServiceColumns,
  RidershipReportSlotColumns,
  RidershipReportTipColumns,
  RidershipReportVehicleColumns,
  RidershipReportZoneColumns,
} from './ridershipReportColumns'

/**
 * The keys that a layout may use. Reports pick a subset, and the same model can have different
 * columns in different reports: `driver` has one column in the driver report and six in the driver
 * metric report.
 */
export const AllReportsModels = defineEnum([
  'duty',
  'request',
  'additional',
  'rider',
  'accessibilityFeatures',
  'driver',
  'vehicle',
  'service',
  'fleet',
  'estimate',
  'zone',
  'slot',
  'fare',
  'tip',
  'paymentMethod',
  'promotion',
  'review',
  'farePass',
  'boarding',
  'break',
  'case',
  'event',
  'farovan',
  'caseLetter',
  'caseType',
  'charge',
  'groupMembership',
])
export type AllReportsModels = EnumValue<typeof AllReportsModels>

/**
 * Extra layout keys for the ridership report, which describes a group membership at pickup and
 * another at dropoff. An object holds a key once, so `groupMembership` alone couldn't carry both
 * sets of columns.
 */
export const ReportModelAliases = defineEnum(['pickupGroupMembership', 'dropoffGroupMembership'])
export type ReportModelAliases = EnumValue<typeof ReportModelAliases>

/**
 * Member names to column strings, the shape that the column enums share.
 */
type Columns = Readonly<Record<string, string>>
/**
 * `Partial`, because a report covers only some of the models; without it every layout would need
 * all the keys.
 */
type Layout = Readonly<Partial<Record<AllReportsModels | ReportModelAliases, Columns>>>
/**
 * Distributes over a union: for the columns of several models it gives the union of their column
 * names. The `never` branch drops whatever isn't a set of columns.
 */
type ColumnName<C> = C extends Columns ? EnumValue<C> : never

/**
 * `Object.keys` is typed as `string[]`, so the cast brings back the exact keys. The order is that
 * in which the layout was written. Being a `const`, this function has to stay above the first
 * layout that calls it, or loading the module would throw.
 */
const modelNames = <L extends Layout>(layout: L) => Object.keys(layout) as (keyof L)[]

/** Models can share their columns, which a report then holds once. */
const columnNames = <L extends Layout>(layout: L) =>
  [...new Set(Object.values(layout).flatMap(Object.values))] as ColumnName<L[keyof L]>[]

/**
 * The order of the entries decides the order of both lists below, so moving a line here moves
 * columns in the report's list. The two group memberships stay separate because their column names
 * start with `pickup` and `dropoff`.
 */
export const RidershipReportModelAndColumns = {
  request: RidershipReportRequestColumns,
  rider: RidershipReportRiderColumns,
  accessibilityFeatures: RidershipReportAccessibilityFeaturesColumns,
  duty: RidershipReportDutyColumns,
  driver: RidershipReportDriverColumns,
  vehicle: RidershipReportVehicleColumns,
  fleet: RidershipReportFleetColumns,
  estimate: RidershipReportEstimateColumns,
  service: RidershipReportServiceColumns,
  zone: RidershipReportZoneColumns,
  slot: RidershipReportSlotColumns,
  fare: RidershipReportFareColumns,
  farePass: RidershipReportFarePassColumns,
  promotion: RidershipReportPromotionColumns,
  tip: RidershipReportTipColumns,
  paymentMethod: RidershipReportPaymentMethodColumns,
  review: RidershipReportReviewColumns,
  charge: RidershipReportChargeColumns,
  pickupGroupMembership: RidershipReportPickupGroupMembershipColumns,
  dropoffGroupMembership: RidershipReportDropoffGroupMembershipColumns,
}
/**
 * Includes the two alias keys, so its entries aren't all members of `AllReportsModels`.
 */
export const RidershipReportModelNamesArray = modelNames(RidershipReportModelAndColumns)
/**
 * A model whose names are all new adds its full set. A name that an earlier model already gave
 * keeps its earlier place and isn't added again.
 */
export const RidershipReportColumnNames = columnNames(RidershipReportModelAndColumns)

export const DriverReportModelAndColumns = {
  driver: DriverReportDriverColumns,
  duty: DriverReportDutyColumns,
  break: DriverReportBreakColumns,
  vehicle: DriverReportVehicleColumns,
  fleet: DriverReportFleetColumns,
  boarding: DriverReportBoardingColumns,
}
/**
 * Follows the layout above, where `break` is third. The column list is built from a second object
 * in another order, so a model added to the layout must be added there too, or its columns will be
 * missing.
 */
export const DriverReportModelNamesArray = modelNames(DriverReportModelAndColumns)
/** The breaks, a list of their own in each row, come last. */
export const DriverReportColumnNames = columnNames({
  driver: DriverReportDriverColumns,
  duty: DriverReportDutyColumns,
  vehicle: DriverReportVehicleColumns,
  fleet: DriverReportFleetColumns,
  boarding: DriverReportBoardingColumns,
  break: DriverReportBreakColumns,
})

/**
 * No name occurs in two of these models, so the 6 driver, 17 duty and 1 boarding columns give 24
 * in all.
 */
export const DriverMetricReportModelAndColumns = {
  driver: DriverMetricReportDriverColumns,
  duty: DriverMetricReportDutyColumns,
  boarding: DriverMetricReportBoardingColumns,
}
export const DriverMetricReportModelNamesArray = modelNames(DriverMetricReportModelAndColumns)
export const DriverMetricReportColumnNames = columnNames(DriverMetricReportModelAndColumns)

/**
 * The fleet layout has these same two entries after its duty columns: 4 request columns and `date`
 * make 5 here, and 8 duty columns more make 13 there.
 */
export const ServiceNTDReportModelAndColumns = {
  request: NTDReportRequestColumns,
  additional: NTDReportAdditionalColumns,
}
export const ServiceNTDReportModelNamesArray = modelNames(ServiceNTDReportModelAndColumns)
export const ServiceNTDReportColumnNames = columnNames(ServiceNTDReportModelAndColumns)

export const FleetNTDReportModelAndColumns = {
  duty: NTDReportDutyColumns,
  request: NTDReportRequestColumns,
  additional: NTDReportAdditionalColumns,
}
export const FleetNTDReportModelNamesArray = modelNames(FleetNTDReportModelAndColumns)
export const FleetNTDReportColumnNames = columnNames(FleetNTDReportModelAndColumns)

/**
 * The same enum under four models: the model list has four entries, but the column list has the 17
 * names once, not 68. A column can't be traced back to a single model in this report.
 */
export const SummaryNTDReportModelAndColumns = {
  service: SummaryNTDReportColumns,
  fleet: SummaryNTDReportColumns,
  request: SummaryNTDReportColumns,
  additional: SummaryNTDReportColumns,
}
export const SummaryNTDReportModelNamesArray = modelNames(SummaryNTDReportModelAndColumns)
export const SummaryNTDReportColumnNames = columnNames(SummaryNTDReportModelAndColumns)

/**
 * With 2 rider and 14 case columns the list has 16 names.
 */
export const AllCasesReportModelAndColumns = {
  rider: AllCasesReportRiderColumns,
  case: AllCasesReportCaseColumns,
}
export const AllCasesReportModelNamesArray = modelNames(AllCasesReportModelAndColumns)
export const AllCasesReportColumnNames = columnNames(AllCasesReportModelAndColumns)

export const CaseActivityLogReportModelAndColumns = {
  event: CaseActivityLogReportEventColumns,
}
export const CaseActivityLogReportModelNamesArray = modelNames(CaseActivityLogReportModelAndColumns)
export const CaseActivityLogReportColumnNames = columnNames(CaseActivityLogReportModelAndColumns)

/**
 * Repeats the all cases layout and adds `caseForms`, which makes 17 columns. A model added to the
 * all cases layout has to be added here by hand, while a column added to a shared enum arrives by
 * itself.
 */
export const CaseTypeReportModelAndColumns = {
  rider: AllCasesReportRiderColumns,
  case: AllCasesReportCaseColumns,
  caseType: CaseTypeReportCaseTypeColumns,
}
export const CaseTypeReportModelNamesArray = modelNames(CaseTypeReportModelAndColumns)
export const CaseTypeReportColumnNames = columnNames(CaseTypeReportModelAndColumns)

/**
 * Eight models share one enum, so the column list has just five names. Covering another model
 * means adding a key here; the columns stay the same.
 */
export const DataRetentionReportModelAndColumns = {
  rider: DataRetentionReportColumnTypes,
  case: DataRetentionReportColumnTypes,
  driver: DataRetentionReportColumnTypes,
  groupMembership: DataRetentionReportColumnTypes,
  vehicle: DataRetentionReportColumnTypes,
  service: DataRetentionReportColumnTypes,
  request: DataRetentionReportColumnTypes,
  duty: DataRetentionReportColumnTypes,
}
export const AllDataRetentionModelsNamesArray = modelNames(DataRetentionReportModelAndColumns)
export const DataRetentionReportColumnNames = columnNames(DataRetentionReportModelAndColumns)

/**
 * `farovan` holds the fare columns, kept apart from the 11 that describe the request itself.
 */
export const FarovanReportModelAndColumns = {
  request: FarovanReportRequestColumns,
  farovan: FarovanReportCostColumns,
}
export const AllFarovanModelsNamesArray = modelNames(FarovanReportModelAndColumns)
export const FarovanReportColumnNames = columnNames(FarovanReportModelAndColumns)

/** The columns that a report, or a template for one, can hold. */
export const ReportTypesAndColumns = {
  ridership: RidershipReportColumnNames,
  driver: DriverReportColumnNames,
  driverMetric: DriverMetricReportColumnNames,
  serviceNTD: ServiceNTDReportColumnNames,
  fleetNTD: FleetNTDReportColumnNames,
  summaryNTD: SummaryNTDReportColumnNames,
  allCases: AllCasesReportColumnNames,
  caseActivityLog: CaseActivityLogReportColumnNames,
  farovanReport: FarovanReportColumnNames,
  dataRetention: DataRetentionReportColumnNames,
  caseType: CaseTypeReportColumnNames,
} satisfies Record<ReportType, string[]>
