/**
 * Measures the time between the end of boarding and the arrival at the drop-off, and how far it
 * exceeds the allowance. Recorded events go before estimates, and boarding time bridges the gap
 * between arrival and completion at either end.
 */
type TimedRequest = {
  pickupArrivedTs?: number | null
  pickupCompletedTs?: number | null
  dropoffArrivedTs?: number | null
  dropoffCompletedTs?: number | null
  estimatedPickupTime: { ts: number }
  estimatedDropoffTime: { ts: number }
  boardingTime?: number | null
}

type AllowedDuration = { travelDuration: number; travelDurationFlexibility: number }

/** How long a rider is in the vehicle, by what has happened and by the estimates of the rest. */
export const RequestTimingCalculator = {
  getEffectivePickupCompletedTs(request: TimedRequest): number {
    const { pickupCompletedTs, pickupArrivedTs, estimatedPickupTime, boardingTime } = request
    // Boarding time is added to an arrival or an estimate, never to a recorded completion.
    return pickupCompletedTs ?? (pickupArrivedTs ?? estimatedPickupTime.ts) + (boardingTime ?? 0)
  },

  getEffectiveDropoffArrivalTs(request: TimedRequest): number {
    const { dropoffArrivedTs, dropoffCompletedTs, estimatedDropoffTime, boardingTime } = request
    if (dropoffArrivedTs != null) return dropoffArrivedTs
    // A completion at 2000 with 60 of boarding means an arrival at 1940.
    return dropoffCompletedTs != null
      ? dropoffCompletedTs - (boardingTime ?? 0)
      : estimatedDropoffTime.ts
  },

  getTravelDuration(request: TimedRequest): number {
    const pickupTs = RequestTimingCalculator.getEffectivePickupCompletedTs(request)
    // A pickup completed after the estimated drop-off would give a negative duration, hence the
    // floor.
    return Math.max(0, RequestTimingCalculator.getEffectiveDropoffArrivalTs(request) - pickupTs)
  },

  /** By how much the ride exceeds what was allowed. */
  getProlongedDuration(request: TimedRequest & AllowedDuration): number {
    const allowed = request.travelDuration + request.travelDurationFlexibility
    return Math.max(0, RequestTimingCalculator.getTravelDuration(request) - allowed)
  },
}
