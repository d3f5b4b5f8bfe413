import * as journeyTimeline from './journeyTimeline'
import * as legTimes from './legTimes'
import * as rideTimeline from './rideTimeline'

/** Makes one record of every kind of trip, and tells which of its times to show. */
export const JourneyTimelineTransformer = { ...rideTimeline, ...journeyTimeline, ...legTimes }
