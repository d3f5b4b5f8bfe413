/*
 * Serves reports, their templates and operating metrics. The classes with a fetchMetrics method
 * each fix a path of their own, so the class chosen decides which figures come back; the optional
 * argument becomes the query.
 */
import { bodyOf } from '../bodyOf'
import { defineOperations, defineResource } from '../defineResource'

/**
 * getPreview('r1') requests reports/r1/preview.
 */
export class ReportResource extends defineResource(['get', 'list', 'patch'], {
  getPreview: 'GET reports/{id}/preview',
}) {}

export class ReportTemplatesResource extends defineResource([
  'get',
  'list',
  'patch',
  'post',
  'delete',
]) {
  async generate(question: string): Promise<unknown> {
    // The word generate stands in the path where an id would, and the question travels in the
    // query because this is a GET.
    return bodyOf(this.agent.get(this.path('generate'), { params: { question } }))
  }
}

export class KestrinReportJobResource extends defineResource(['get', 'post']) {}

export class MetabaseResource extends defineOperations({
  staticEmbed: 'POST metabase/staticEmbed',
}) {}

export class ServiceMetricsResource extends defineResource([], {
  fetchMetrics: 'GET metrics/services',
}) {}

export class FleetMetricsResource extends defineResource([], {
  fetchMetrics: 'GET metrics/fleets',
}) {}

export class RiderMetricsResource extends defineResource([], {
  fetchMetrics: 'GET metrics/rider',
}) {}

export class DriverMetricsResource extends defineResource([], {
  fetchMetrics: 'GET metrics/driver',
}) {}

export class CallCentreMetricsResource extends defineResource([], {
  fetchMetrics: 'GET metrics/callCentre',
}) {}

export class IvrCallMetricsResource extends defineResource(['get', 'list']) {}
