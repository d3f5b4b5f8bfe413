import {
  accessibilityTypeToString,
  riderTypeToString,
} from '@/app-screens/plan-trip/rules/partyNames'

import { getFareChange } from './fareChange'
import { getLinkedFarovanProvider } from './linkedFarovan'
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
