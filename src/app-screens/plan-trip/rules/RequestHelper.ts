import { getFareChange } from './fareChange'
import { getLinkedFarovanProvider } from './linkedFarovan'
import { accessibilityTypeToString, riderTypeToString } from './partyNames'
import * as rideStatus from './rideStatus'
import * as tripAddress from './tripAddress'
import * as tripTimes from './tripTimes'

/** How a booked trip reads. */
export const RequestHelper = {
  ...rideStatus,
  ...tripTimes,
  ...tripAddress,
  riderTypeToString,
  accessibilityTypeToString,
  getFareChange,
  getLinkedFarovanProvider,
}
