import type { EstimateOutput } from '@quillon/api-client/records/estimate'

/** When the rider sets out, to be there as the pickup window opens. */
export const getTripStart = ({ estimatedPickupTime, pickupWalkingDuration }: EstimateOutput) =>
  estimatedPickupTime.minTs - pickupWalkingDuration

/** When the rider is there at the latest. */
export const getTripEnd = ({ estimatedDropoffTime, dropoffWalkingDuration }: EstimateOutput) =>
  estimatedDropoffTime.maxTs + dropoffWalkingDuration
