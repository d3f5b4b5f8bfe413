import {
  convertOnDemandLegToDisplay,
  fromJourneyOption,
  getFixedLegMode,
  isJourneyGetResponse,
} from './journeyTimeline'
import {
  getCancelledTs,
  getIsScheduled,
  getTimestamp,
  getTravelDuration,
  getWindow,
} from './legTimes'
import { buildLegs, fromEstimate, fromRequest } from './rideTimeline'

/**
 * Makes one record of every kind of trip, and tells which of its times to show, under one name. The
 * app's own code imports the functions.
 */
export const JourneyTimelineTransformer = {
  fromRequest,
  fromEstimate,
  fromJourneyOption,
  buildLegs,
  getTimestamp,
  getWindow,
  getIsScheduled,
  getCancelledTs,
  isJourneyGetResponse,
  convertOnDemandLegToDisplay,
  getFixedLegMode,
  getTravelDuration,
}
