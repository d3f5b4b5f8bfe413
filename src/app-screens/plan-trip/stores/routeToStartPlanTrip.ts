import { OnboardingStore } from '@/app-core/onboarding/OnboardingStore'
import { dismissTo } from '@/app-core/routing/navigation'
import type { PartialPlanTripParams } from '@/app-core/routing/planTripParams'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { handleResetToLoginOnAuthError } from '@/app-core/session/handleResetToLoginOnAuthError'
import { RequestStore } from '@/app-screens/booked-trips/stores/RequestStore'

import { getPickupHere } from './pickupHere'
import { PlanTripStore } from './PlanTripStore'
import { RepresenteeStore } from './RepresenteeStore'
import { routeToNextStep } from './routeToNextStep'
import { getStartFlow } from '../rules/bookingSteps'
import { withPickupHere } from '../rules/pickupHere'

/** Whether the rider has planned a trip since the app started. */
export const planning = { hasBegun: false }

/** Begins to plan a trip with what is known of it, and opens the first step that is needed. */
export function routeToStartPlanTrip(given: PartialPlanTripParams = {}, isScheduled = false) {
  if (!AuthenticatorHelper.isAuthenticated()) {
    handleResetToLoginOnAuthError()
    return
  }
  planning.hasBegun = true
  // Where the rider is now says little about a trip of another time.
  const params = isScheduled ? given : withPickupHere(given, getPickupHere())
  PlanTripStore.init(params)
  const { riderId } = params
  // An earlier trip may name somebody for whom the rider can't book, or not that anybody knows.
  const isRiderUnknown = riderId !== undefined && !PlanTripStore.findRider(riderId)

  const flow = getStartFlow({
    params: isRiderUnknown ? { ...params, riderId: undefined } : params,
    isScheduled,
    needsGuide: OnboardingStore.shouldShowOnboardingBeforeTrip(RequestStore),
    // Who isn't known to book only for themselves is asked: the step itself waits for the answer.
    isRepresentative:
      isRiderUnknown || RepresenteeStore.hasRepresentees() || RepresenteeStore.isUnknown,
  })
  dismissTo('Home')
  routeToNextStep(null, { flow })
}
