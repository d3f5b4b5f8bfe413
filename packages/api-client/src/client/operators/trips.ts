/*
 * Declares the calls around trip requests, from estimates and predictions to denials and
 * cancellation reasons. Where a route string is given it fixes the path, and for a GET the first
 * argument after the ids becomes the query.
 */
import { defineOperations, defineResource } from '../defineResource'

export class EstimateOverrideResource extends defineOperations({
  getNextAvailable: 'GET estimates/nextAvailable/override',
  getScheduled: 'GET estimates/request/override',
}) {}

export class JourneyEstimateResource extends defineOperations({ list: 'GET estimates/journeys' }) {}

export class RequestMisbookingResource extends defineResource(['get', 'list', 'patch']) {}

/**
 * getPredictedRequests('p1') requests requestPredictions/p1.
 */
export class RequestPredictionResource extends defineResource([], {
  getPredictedRequests: 'GET requestPredictions/{id}',
}) {}

/**
 * list comes from its method name, while get spells out its path and fills the placeholder from
 * its first argument.
 */
export class RequestHistoryResource extends defineResource(['list'], {
  get: 'GET requestHistories/{id}',
}) {}

export class RequestDailyCountResource extends defineOperations({
  getDailyRequestCounts: 'GET dailyRequestCounts',
}) {}

export class TripGroupResource extends defineResource(['get', 'list', 'post', 'patch']) {}

export class DenialResource extends defineResource(['get', 'list', 'post', 'patch', 'del']) {}

export class DenialTypeResource extends defineResource(['list', 'post', 'patch']) {}

export class CancellationReasonResource extends defineResource([
  'get',
  'list',
  'patch',
  'post',
  'delete',
]) {}
