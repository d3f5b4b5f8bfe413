import { shouldCallToBookFixedRouteLeg } from './optionLegKinds'
import {
  calculateTotalWalkingDurationTs,
  constructLegsFromEstimate,
  getWarningForLeg,
} from './optionLegs'
import { formatDuration, formatDurationRange, getTravelDurationRange } from './rideDurations'
import {
  formatTripStartEndTime,
  getArrivalTimeInstructions,
  getImmediatePickupInstructions,
  getPickupTimeInstructions,
  getScheduledPickupInstructions,
  getTimeToPickupFromNow,
} from './rideInstructions'
import {
  createTimeRangeFromJourney,
  getJourneyFareInfo,
  getRideOptionProps,
  isJourney,
} from './rideOptionProps'

/** How an offered trip reads, under one name. The app's own code imports the functions. */
export const RideOptionHelper = {
  formatDuration,
  formatDurationRange,
  getTravelDurationRange,
  getTimeToPickupFromNow,
  formatTripStartEndTime,
  getPickupTimeInstructions,
  getImmediatePickupInstructions,
  getScheduledPickupInstructions,
  getArrivalTimeInstructions,
  constructLegsFromEstimate,
  calculateTotalWalkingDurationTs,
  createTimeRangeFromJourney,
  getRideOptionProps,
  getJourneyFareInfo,
  isJourney,
  shouldCallToBookFixedRouteLeg,
  getWarningForLeg,
}
