import { TripIntentType } from '@/app-core/routing/tripVocabulary'

import { PlanTripStore } from './PlanTripStore'

/** Writes the time that the rider has chosen into the planned trip. A ride for now has none. */
export const updatePlanTripParams = (ts: number, intentType: TripIntentType) =>
  PlanTripStore.updateParams({
    pickupTs: intentType === TripIntentType.LeaveAt ? ts : undefined,
    dropoffTs: intentType === TripIntentType.ArriveBy ? ts : undefined,
  })
