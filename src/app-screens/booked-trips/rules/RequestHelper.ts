import {
  accessibilityTypeToString,
  riderTypeToString,
} from '@/app-screens/plan-trip/rules/partyNames'

import { getFareChange } from './fareChange'
import { getLinkedFarovanProvider } from './linkedFarovan'
import {
  beforeCutoffTime,
  getAcceptedStatusText,
  getCurrentStatus,
  getInProgressStatusText,
  getMinutesUntilPickup,
  isWithinPollingThreshold,
  onDemandRequestWasMatched,
  requestHasPickupTime,
  tripHasStarted,
} from './rideStatus'
import { extractAddressTail, getTripAddress, truncateAddress } from './tripAddress'
import {
  getDestinationEta,
  getDropoffEta,
  getEstimatedArrival,
  getLatestArrival,
  getLatestDropoff,
  getOriginEta,
  getPickupEta,
  getTripTime,
  getTripWindows,
  isTripRequest,
} from './tripTimes'

/** How a booked trip reads, under one name. The app's own code imports the functions. */
export const RequestHelper = {
  getAcceptedStatusText,
  getInProgressStatusText,
  getMinutesUntilPickup,
  riderTypeToString,
  accessibilityTypeToString,
  truncateAddress,
  extractAddressTail,
  getFareChange,
  isTripRequest,
  getTripWindows,
  getTripAddress,
  getCurrentStatus,
  getLinkedFarovanProvider,
  isWithinPollingThreshold,
  tripHasStarted,
  beforeCutoffTime,
  requestHasPickupTime,
  onDemandRequestWasMatched,
  getPickupEta,
  getDropoffEta,
  getOriginEta,
  getEstimatedArrival,
  getLatestArrival,
  getDestinationEta,
  getLatestDropoff,
  getTripTime,
}
