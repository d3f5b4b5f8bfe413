import {
  arePlanTripParamsComplete,
  isPickupSet,
  type PartialPlanTripParams,
} from '@/app-core/routing/planTripParams'
import type { PlanTripStartFlowStep } from '@/app-core/routing/planTripStartFlow'

type Start = {
  params: PartialPlanTripParams
  isScheduled: boolean
  /** The rider has yet to read how the service works. */
  needsGuide: boolean
  /** The rider may book for others, too. */
  isRepresentative: boolean
}

/** What the rider has to pass before the options, in this order. There is always a last step. */
export function getStartFlow({ params, isScheduled, needsGuide, isRepresentative }: Start) {
  const flow: PlanTripStartFlowStep[] = []
  if (needsGuide) flow.push('Onboarding')
  if (isRepresentative && !params.riderId) flow.push('Representee')
  if (isScheduled) flow.push('Time')
  flow.push(arePlanTripParamsComplete(params) ? 'PickupConfirm' : 'Search')
  return flow
}

type Pickup = Required<Pick<PartialPlanTripParams, 'pickupAddress' | 'pickupLat' | 'pickupLng'>>

/**
 * A ride for now starts where the rider is, unless the whole pickup is given: half of one would send
 * the vehicle to another place than the address says.
 */
export const withPickupHere = (
  params: PartialPlanTripParams,
  here: Pickup | null,
): PartialPlanTripParams =>
  here && !isPickupSet(params) ? { ...params, pickupName: undefined, ...here } : params
