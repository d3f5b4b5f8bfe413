/*
 * Describes the answers of the metrics endpoints and the report templates. Each metrics answer is
 * a list of entries that pair a `type` from a fixed choice with open `data`, so the shape of the
 * figures themselves is not described. A key that ends in `*` is a required field.
 */
import { choice, closed, list, nullable, num, open, str } from '../builders/schemas'

/** Each answer holds the subsets of metrics that were asked for. */
export const metrics = {
  FleetMetricsResponse: closed({
    'metrics*': list(
      closed({
        'type*': choice(['duty', 'onTimePerformance', 'dutyLateness'], {
          title: 'FleetMetricType',
        }),
        'data*': open(),
        '': str(),
      }),
    ),
  }),
  CallCentreMetricsResponse: closed({
    'metrics*': list(
      closed({
        'type*': choice(['ivr'], { title: 'CallCentreMetricType' }),
        'data*': open(),
        '': str(),
      }),
    ),
  }),
  ServiceMetricsResponse: closed({
    'metrics*': list(
      closed({
        'type*': choice(
          [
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
          ],
          { title: 'ServiceMetricType' },
        ),
        'data*': open(),
        '': str(),
      }),
    ),
  }),
  RiderMetricsResponse: closed({
    'metrics*': list(
      closed({
        'type*': choice(['request', 'charge', 'estimate', 'review', 'onTimePerformance'], {
          title: 'RiderMetricType',
        }),
        'data*': open(),
        '': str(),
      }),
    ),
  }),
  DriverMetricsResponse: closed({
    'metrics*': list(
      closed({
        'type*': choice(['onTimePerformance', 'request'], { title: 'DriverMetricType' }),
        'data*': open(),
      }),
    ),
  }),
}

/**
 * `ReportType` is referred to by its name as a string, so the two entries must be published
 * together and a new name must be changed in both places. `description` has no `*` and is
 * nullable: it may be absent or null, whereas `columns` must be there.
 */
export const reportTemplates = {
  ReportTemplateResponse: closed({
    'id*': str(),
    'createdAt*': num(),
    'updatedAt*': num(),
    'name*': str(),
    description: str({ nullable }),
    'reportType*': 'ReportType',
    'columns*': list(str()),
  }),
  ReportType: choice(['ridership', 'allCases', 'caseActivityLog', 'driver', 'driverMetric'], {
    title: 'Report Type',
  }),
}
