import type { EstimateQuery, PartyQuery } from '@quillon/api-client/client/estimates'
import type { JourneyOptionsQuery } from '@quillon/api-client/client/journeys'
import { RiderSemantics } from '@quillon/domain-logic/rider'

import type { Count } from '@/app-core/routing/countMap'
import type { PlanTripParams } from '@/app-core/routing/planTripParams'
import { WebViewHelper } from '@/app-core/web-view/WebViewHelper'

export type EstimateInput = EstimateQuery
/** Without a time, the trip begins when it is asked for. */
export type JourneyOptionsInput = Omit<JourneyOptionsQuery, 'ts'> & { ts?: number }

/** What the platform is asked for the planned trip. */
export const TripInputBuilder = {
  buildEstimateInput(riderId: string, params?: PlanTripParams | null): EstimateInput | undefined {
    if (!params) return undefined
    return {
      requestedPickupAddress: params.pickupAddress,
      requestedDropoffAddress: params.dropoffAddress,
      requestedPickupLatitude: params.pickupLat,
      requestedPickupLongitude: params.pickupLng,
      requestedDropoffLatitude: params.dropoffLat,
      requestedDropoffLongitude: params.dropoffLng,
      ...buildParty(riderId, params),
    }
  },

  buildJourneyOptionsInput(
    riderId: string,
    params?: PlanTripParams | null,
  ): JourneyOptionsInput | undefined {
    if (!params) return undefined
    const { pickupTs, dropoffTs } = params
    return {
      ts: pickupTs ?? dropoffTs,
      arriveBy: pickupTs === undefined && dropoffTs !== undefined,
      endLatitude: params.dropoffLat,
      endLongitude: params.dropoffLng,
      startLatitude: params.pickupLat,
      startLongitude: params.pickupLng,
      ...buildParty(riderId, params),
    }
  },

  serializeCountMap: (counts: readonly Count[]): string[] =>
    counts
      .filter(({ count }) => count > 0)
      .map(({ type, count }) => JSON.stringify({ type, count })),
}

function buildParty(
  riderId: string,
  { riders, accessibilityFeatures, paymentMethodTypeId }: PlanTripParams,
): PartyQuery {
  const { serializeCountMap } = TripInputBuilder
  return {
    riderId,
    paymentMethodTypeId,
    createdInterface: WebViewHelper.getCreatedInterface(),
    numRiders: riders ? RiderSemantics.getNumRiders(riders) : RiderSemantics.DEFAULT_NUM_RIDERS,
    ...(riders?.length && { 'riders[]': serializeCountMap(riders) }),
    ...(accessibilityFeatures?.length && {
      'accessibilityFeatures[]': serializeCountMap(accessibilityFeatures),
    }),
  }
}
