import { DAY, MINUTE } from '@quillon/time/units'

/** For riders who stop a passing vehicle instead of booking one. */
export const FlagDownConstants = {
  FLAG_DOWN_PICKUP_FLEXIBILITY: MINUTE,
  FLAG_DOWN_PRE_MATCH_TRAVEL_DURATION_FLEXIBILITY: DAY,
  FLAG_DOWN_POST_MATCH_TRAVEL_DURATION_FLEXIBILITY: 10 * MINUTE,
}

export const FlagDownHelper = {
  /** The slack left between pickup and drop-off after the travel itself, and ten minutes more. */
  calculateFlagdownPostMatchFlexibility: (
    pickupTs: number,
    dropoffTs: number,
    travelDuration: number,
  ) =>
    dropoffTs -
    pickupTs -
    travelDuration +
    FlagDownConstants.FLAG_DOWN_POST_MATCH_TRAVEL_DURATION_FLEXIBILITY,
}
