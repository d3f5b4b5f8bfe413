/*
 * Declares the HTTP operations of the analytics API: data exports, report jobs, report templates,
 * metrics and an embedded dashboard. Each exported constant is what one `tagged` call makes of a
 * list of `get`, `post`, `patch` and `del` calls, which take a path, an operation id and an
 * options object with the query, the body and the answers by status code. The lists are evaluated
 * when the module loads, so the shared constants `days`, `dateTimeFormat` and `dutyFilters` must
 * stay above them.
 */
import { anyone, del, empty, get, none, page, patch, post, tagged } from '../builders/operations'
import { commas, repeated, reserved } from '../builders/parameters'
import {
  bool,
  choice,
  closed,
  date,
  internal,
  list,
  nullable,
  num,
  oneOf,
  open,
  str,
  uuid,
} from '../builders/schemas'

/**
 * One value shared by five exports: both driver reports through `dutyFilters`, both NTD exports
 * and ridership. A change here reaches them all. It takes single weekdays only, not the
 * `weekdays`, `weekends` or `everyday` that the time rules of `serviceRecord` accept.
 */
const days = commas(
  list(choice(['monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday', 'sunday'])),
)
/** The pattern in which the rows write their times. */
const dateTimeFormat = reserved(str())

/**
 * Both driver reports use this same array, so a filter meant for only one of them needs a query
 * list of its own. Ridership has such a list because it bounds the requested pickup time instead
 * of the requested start, and also filters by service and rider.
 */
const dutyFilters = [
  'LimitHigh',
  'SkipHigh',
  {
    fromStartRequestedTs: num(),
    toStartRequestedTs: num(),
    fleetIds: commas(list(str())),
    days,
    dateTimeFormat,
  },
]

/**
 * Times come in two forms: the driver, ridership and retention exports take numeric `Ts` bounds,
 * the two NTD exports take `YYYY-MM-DD` strings. Five answers are closed pages, while data
 * retention answers a plain object with only `data`, and its `scheduleIds` list, when given, needs
 * at least one id.
 */
export const exportOperations = tagged('Exports', [
  get('/exports/driverMetricReport', 'GET-exports-driverMetricReport', {
    query: dutyFilters,
    200: page('DriverMetricReportExport', { isClosed: true }),
  }),
  get('/exports/driverReport', 'GET-exports-driverReport', {
    query: dutyFilters,
    200: page('DriverReportExport', { isClosed: true }),
  }),
  get('/exports/ntd', 'GET-exports-ntd', {
    internal,
    query: [
      {
        limit: num('not used'),
        skip: num('not used'),
        'startDate*': str('YYYY-MM-DD'),
        'endDate*': str('YYYY-MM-DD'),
        fleetIds: commas(list(str())),
        serviceIds: commas(list(str())),
        days,
      },
    ],
    200: page('NTDExport', { isClosed: true }),
  }),
  get('/exports/summaryNTD', 'GET-exports-summaryNTD', {
    internal,
    query: [
      {
        limit: num('at most 20000'),
        skip: num(),
        'startDate*': str('YYYY-MM-DD'),
        'endDate*': str('YYYY-MM-DD'),
        days,
      },
    ],
    200: page('SummaryNTDExportItem', { isClosed: true }),
  }),
  get('/exports/ridership', 'GET-exports-ridership', {
    query: [
      'LimitHigh',
      'SkipHigh',
      {
        fromRequestedPickupTs: num(),
        toRequestedPickupTs: num(),
        serviceIds: commas(list(str())),
        fleetIds: commas(list(str())),
        riderIds: commas(list(str())),
        days,
        includeUnmatchedRequests: bool(
          'with the requests that are processing, disrupted or without a driver',
        ),
        dateTimeFormat,
      },
    ],
    200: page('RidershipExport', { isClosed: true }),
  }),
  get('/exports/dataRetention', 'GET-exports-dataRetentionReport', {
    internal,
    query: [{ fromTs: num(), scheduleIds: commas(list(uuid(), { min: 1 })) }],
    200: closed({ 'data*': list('DataRetentionExport') }),
  }),
])

/**
 * Both operations answer with the same `KestrinReportJob`: the POST with 201 when the job starts,
 * the GET whenever a client asks again by id to learn whether it is done.
 */
export const reportJobOperations = tagged('Report Jobs', [
  post('/kestrinReportJobs', 'POST-kestrin-report-jobs', {
    summary: 'Starts a report; the job tells when it is done',
    internal,
    body: 'KestrinReportParameters',
    201: 'KestrinReportJob',
  }),
  get('/kestrinReportJobs/{id}', 'GET-kestrin-report-jobs', {
    internal,
    200: 'KestrinReportJob',
  }),
])

/**
 * Shares the tag `Exports` with `exportOperations` although it is a separate list. The report name
 * is a path parameter with one allowed value, and the operation id names that report too.
 */
export const customExportOperations = tagged('Exports', [
  get('/exports/custom/{reportName}', 'GET-exports-custom-oldmereFareReport', {
    internal,
    path: {
      reportName: choice(['oldmereFareReport'], { default: 'oldmereFareReport' }),
    },
    query: [{ 'startDate*': date(), 'endDate*': date() }],
    200: open({ report: open(), excludedData: list(open()) }),
  }),
])

/**
 * `generate` answers with the same four fields that the POST body takes and with no id, so a
 * client can send a proposal on to create the template. The PATCH body names no `reportType`.
 */
export const reportTemplateOperations = tagged('Report Template', [
  get('/reportTemplates/{id}', 'GET-reportTemplate', {
    internal,
    200: 'ReportTemplateResponse',
  }),
  patch('/reportTemplates/{id}', 'PATCH-reportTemplate', {
    internal,
    body: open({ name: str(), description: str({ nullable }), columns: list(str()) }),
    200: 'ReportTemplateResponse',
  }),
  del('/reportTemplates/{id}', 'DELETE-reportTemplate', {
    internal,
    204: empty,
  }),
  get('/reportTemplates/generate', 'GET-aiTemplate', {
    summary: 'Proposes a template that answers a question in plain language',
    internal,
    query: [
      {
        'question*': reserved({ ...str(), maximum: 500 }),
      },
    ],
    200: closed({
      'name*': str(),
      description: str({ nullable }),
      'reportType*': 'ReportType',
      'columns*': list(str()),
    }),
  }),
  get('/reportTemplates', 'LIST-reportTemplate', {
    internal,
    query: ['Limit', 'Skip', 'FromCreatedAt', 'ToCreatedAt', 'OrderBy', 'OrderDirection'],
    200: closed({
      'data*': list('ReportTemplateResponse'),
      'total*': num(),
      'limit*': num(),
      'skip*': num(),
    }),
  }),
  post('/reportTemplates', 'POST-reportTemplate', {
    internal,
    body: open({
      'name*': str(),
      description: str({ nullable }),
      'reportType*': 'ReportType',
      'columns*': list(str()),
    }),
    201: 'ReportTemplateResponse',
  }),
])

/**
 * `fleetIds` and `serviceIds` take either up to 300 ids or a single keyword such as `active`;
 * `allInternalAndShared` exists for fleets only. Driver metrics differ from the others in wrapping
 * `metricTypes` in `repeated` instead of `commas`, and like the call centre they offer no
 * `interval`.
 */
export const metricOperations = tagged('Metrics', [
  get('/metrics/fleets', 'LIST-fleet-metrics', {
    internal,
    query: [
      {
        'fromTs*': num(),
        'toTs*': num(),
        'metricTypes*': commas(list(str())),
        timezone: str(),
        interval: choice(['hour', 'day', 'week']),
        fleetIds: commas(
          oneOf(
            list(str(), { max: 300 }),
            choice(['all', 'active', 'archived', 'allInternalAndShared']),
          ),
        ),
      },
    ],
    200: 'FleetMetricsResponse',
  }),
  get('/metrics/services', 'LIST-service-metrics', {
    internal,
    query: [
      {
        'fromTs*': num(),
        'toTs*': num(),
        'metricTypes*': commas(list(str())),
        timezone: str(),
        interval: choice(['hour', 'day', 'week']),
        serviceIds: commas(oneOf(list(str(), { max: 300 }), choice(['all', 'active', 'archived']))),
      },
    ],
    200: 'ServiceMetricsResponse',
  }),
  get('/metrics/rider', 'LIST-rider-metrics', {
    internal,
    query: [
      {
        'fromTs*': num(),
        'toTs*': num(),
        'metricTypes*': commas(list(str())),
        timezone: str(),
        interval: choice(['hour', 'day', 'week']),
        'riderId*': uuid(),
      },
    ],
    200: 'RiderMetricsResponse',
  }),
  get('/metrics/driver', 'LIST-driver-metrics', {
    internal,
    query: [
      {
        'fromTs*': num(),
        'toTs*': num(),
        metricTypes: repeated(list(str())),
        timezone: str(),
        'driverId*': uuid(),
      },
    ],
    200: 'DriverMetricsResponse',
  }),
  get('/metrics/callCentre', 'LIST-call-centre-metrics', {
    internal,
    query: [{ 'metricTypes*': commas(list(choice(['ivr']))), 'fromTs*': num(), 'toTs*': num() }],
    200: 'CallCentreMetricsResponse',
  }),
])

/**
 * The only operation in these lists that sets `access` and `failure`; the others leave both to the
 * builders.
 */
export const dashboardOperations = tagged('Metabase', [
  post('/metabase/staticEmbed', 'POST-metabase-staticEmbed', {
    summary: 'Signs the address of a dashboard for an iframe',
    internal,
    access: anyone,
    failure: none,
    body: open({ 'dashboardId*': num() }),
    200: open({ iframeUrl: str() }),
  }),
])
