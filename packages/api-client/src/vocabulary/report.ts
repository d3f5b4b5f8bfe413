/*
 * Sets the vocabulary of reports and says which report types each product offers. The per-product
 * lists feed one map keyed by product, whose `Record` type makes a new product fail to compile
 * until it has a list. Three small predicates read the state of a report job.
 */
import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

export const ReportType = defineEnum([
  'ridership',
  'driver',
  'driverMetric',
  'serviceNTD',
  'fleetNTD',
  'summaryNTD',
  'allCases',
  'caseActivityLog',
  'farovanReport',
  'dataRetention',
  'caseType',
])
export type ReportType = EnumValue<typeof ReportType>

export const ReportGroup = defineEnum(['service', 'fleet', 'reportTemplate', 'dataRetention'])
export type ReportGroup = EnumValue<typeof ReportGroup>

/** The products that have reports. */
export const ReportProduct = defineEnum(['morvane', 'orvia', 'quenda'])
export type ReportProduct = EnumValue<typeof ReportProduct>

export const ReportFileFormat = defineEnum(['csv', 'xlsx'])
export type ReportFileFormat = EnumValue<typeof ReportFileFormat>

export const ReportJobStatus = defineEnum(['inProgress', 'completed', 'failed'])
export type ReportJobStatus = EnumValue<typeof ReportJobStatus>

export const ReportFrequency = defineEnum(['weekly', 'daily'])
export type ReportFrequency = EnumValue<typeof ReportFrequency>

/**
 * Being in `ReportType` offers a report to nobody: a new type must also be added to a product's
 * list.
 */
export const MorvaneReportTypes: ReportType[] = [
  ReportType.Ridership,
  ReportType.Driver,
  ReportType.DriverMetric,
  ReportType.ServiceNTD,
  ReportType.FleetNTD,
  ReportType.SummaryNTD,
]
export const OrviaReportTypes: ReportType[] = [
  ReportType.AllCases,
  ReportType.CaseActivityLog,
  ReportType.DataRetention,
  ReportType.CaseType,
]
/**
 * A copy, not the same array: the contents match those of Orvia at load, and a later change to one
 * array leaves the other alone.
 */
export const QuendaReportTypes = [...OrviaReportTypes]

/** Reports on outside fleets belong to no product. */
export const ProductReportTypeMap: Readonly<Record<ReportProduct, ReportType[]>> = {
  morvane: MorvaneReportTypes,
  orvia: OrviaReportTypes,
  quenda: QuendaReportTypes,
}

/**
 * Just the field that the predicates read, so a full job object of another type can be passed as
 * it is.
 */
type ReportJob = { status: ReportJobStatus }

/**
 * With three statuses, exactly one of these predicates holds for a job. A fourth status would make
 * all three return false.
 */
export const isInProgressReportJob = ({ status }: ReportJob) =>
  status === ReportJobStatus.InProgress

export const isCompletedReportJob = ({ status }: ReportJob) => status === ReportJobStatus.Completed

export const isFailedReportJob = ({ status }: ReportJob) => status === ReportJobStatus.Failed
