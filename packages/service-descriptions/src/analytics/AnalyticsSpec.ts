/*
 * Assembles the description of the analytics API from operations, schemas and shared parameters
 * that are defined in the neighbouring modules. This module mainly decides what is included and in
 * which order. The schemas are merged by spreading, so of two entries with the same name the later
 * one would silently replace the earlier.
 */
import { exportRows, reportJobs } from './exportRows'
import { metrics, reportTemplates } from './metrics'
import {
  customExportOperations,
  dashboardOperations,
  exportOperations,
  metricOperations,
  reportJobOperations,
  reportTemplateOperations,
} from './operations'
import { ridershipExport } from './ridershipExport'
import { serviceRecord } from './serviceRecord'
import {
  describeService,
  regionsWithoutUat,
  securitySchemes,
  serversAt,
} from '../builders/document'
import { listParameters } from '../builders/parameters'
import { errorRecord } from '../common/errorRecord'

/**
 * The two responses are taken out so that they can stand before `Service` in the schemas, while
 * the rest follow it. A metric added to `metrics` joins through `otherMetrics` without a change
 * here.
 */
const { FleetMetricsResponse, CallCentreMetricsResponse, ...otherMetrics } = metrics
/**
 * Only these list parameters are published; another one has to be named both here and under
 * `parameters`.
 */
const { LimitHigh, SkipHigh, Limit, Skip, FromCreatedAt, ToCreatedAt, OrderBy, OrderDirection } =
  listParameters

/** Metrics, exports and reports. */
export const AnalyticsSpec = describeService({
  info: {
    version: 'v1',
    title: 'Tavro Analytics API',
    description: 'Metrics, exports and reports of an organisation.',
  },
  servers: serversAt('/v1', regionsWithoutUat),
  operations: [
    ...exportOperations,
    ...reportTemplateOperations,
    ...metricOperations,
    ...reportJobOperations,
    ...dashboardOperations,
    ...customExportOperations,
  ],
  schemas: {
    FleetMetricsResponse,
    CallCentreMetricsResponse,
    Service: serviceRecord,
    ...otherMetrics,
    ...exportRows,
    RidershipExport: ridershipExport,
    ...reportJobs,
    ...reportTemplates,
    Error: errorRecord,
  },
  parameters: {
    LimitHigh,
    SkipHigh,
    Limit,
    Skip,
    FromCreatedAt,
    ToCreatedAt,
    OrderBy,
    OrderDirection,
  },
  securitySchemes,
  tags: [
    { name: 'Dashboard' },
    { name: 'Exports', description: 'Rows of data for spreadsheets.' },
    { name: 'Metrics', description: 'Figures that are computed for display.' },
  ],
})
