import type {
  RequestAccessibilityFeature,
  RequestRiderType,
} from '@quillon/api-client/records/party'
import type { EstimatedRange, Request } from '@quillon/api-client/records/request'
import type { AccessibilityFeature } from '@quillon/domain-logic/accessibility'
import { RiderSemantics } from '@quillon/domain-logic/rider'

import { WebViewHelper } from '@/app-core/web-view/WebViewHelper'
import { getMinutesUntilPickup } from '@/app-screens/booked-trips/rules/rideStatus'
import { st } from '@/locales'

import { TripInputBuilder } from './TripInputBuilder'

export const getNumRidersFromRiders = (riders: readonly RequestRiderType[]): number =>
  RiderSemantics.getNumRiders(riders)

export const getMinutesUntilPickupRange = ({ minTs, ts, maxTs }: EstimatedRange) => ({
  pickupMinutesLow: getMinutesUntilPickup(minTs),
  pickupMinutesHigh: getMinutesUntilPickup(maxTs),
  pickupMinutes: getMinutesUntilPickup(ts),
})

/** When the vehicle comes, from times that are texts already. */
export function getPickupTimeString(
  pickupTimeLow: string,
  pickupTimeHigh: string,
  pickupTime: string,
  showsWindows: boolean,
): string {
  const { pickupTimeExact, pickupTimeRange, pickupTimeAround } = st.components.rideOptionsCardBody
  if (!showsWindows) return pickupTimeAround({ pickupTime })
  return pickupTimeLow === pickupTimeHigh
    ? pickupTimeExact({ pickupTime })
    : pickupTimeRange({ pickupTimeLow, pickupTimeHigh })
}

/** Whether every service has answered, and none of them with an offer. */
export const areAllEstimatesNull = (
  services: readonly unknown[],
  estimates: ReadonlyMap<string, unknown>,
): boolean =>
  estimates.size === services.length &&
  [...estimates.values()].every((estimate) => estimate === null)

type FeatureCounts = ReadonlyMap<AccessibilityFeature, number>

export const parseAccessibilityFeatureMapToArray = (
  counts?: FeatureCounts | null,
): RequestAccessibilityFeature[] =>
  [...(counts ?? [])]
    .map(([type, count]) => ({ type, count }))
    .filter(({ type, count }) => type && count)

type Places = Partial<
  Pick<
    Request,
    | 'requestedPickupAddress'
    | 'requestedPickupLocation'
    | 'requestedDropoffAddress'
    | 'requestedDropoffLocation'
  >
>

/** Asks what a trip like this one would cost and when it could be made. */
export function getEstimateQuery({
  requestedPickupAddress,
  requestedDropoffAddress,
  requestedPickupLocation,
  requestedDropoffLocation,
  paymentMethodTypeId,
  riders,
  accessibilityFeatures,
}: Places & {
  paymentMethodTypeId?: string | null
  riders?: readonly RequestRiderType[]
  accessibilityFeatures?: FeatureCounts | null
}) {
  const [requestedPickupLongitude, requestedPickupLatitude] =
    requestedPickupLocation?.coordinates ?? []
  const [requestedDropoffLongitude, requestedDropoffLatitude] =
    requestedDropoffLocation?.coordinates ?? []
  return {
    requestedPickupAddress,
    requestedDropoffAddress,
    requestedPickupLatitude,
    requestedPickupLongitude,
    requestedDropoffLatitude,
    requestedDropoffLongitude,
    ...(paymentMethodTypeId && { paymentMethodTypeId }),
    createdInterface: WebViewHelper.getCreatedInterface(),
    ...(riders
      ? { 'riders[]': TripInputBuilder.serializeCountMap(riders) }
      : { numRiders: RiderSemantics.DEFAULT_NUM_RIDERS }),
    'accessibilityFeatures[]': TripInputBuilder.serializeCountMap(
      parseAccessibilityFeatureMapToArray(accessibilityFeatures),
    ),
  }
}
