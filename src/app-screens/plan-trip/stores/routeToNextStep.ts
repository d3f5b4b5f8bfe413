import { routeAlongMap, routeTo } from '@/app-core/routing/navigation'
import { ScreenRoutes } from '@/app-core/routing/ScreenRoutes'

import { startHereIfFound } from './pickupHere'
import { PlanTripStore } from './PlanTripStore'
import { getNextStep, type BookingStep, type DoneStep, type Progress } from '../rules/bookingSteps'

const routes = {
  Onboarding: 'Onboarding',
  Representee: 'PlanTripRepresentee',
  Time: 'PlanTripTimeModal',
  Search: 'PlanTripSearch',
  PickupConfirm: 'PlanTripPickupConfirm',
  Options: 'PlanTripOptions',
  CustomFields: 'PlanTripCustomFields',
  Confirm: 'PlanTripConfirm',
} as const satisfies Record<BookingStep, string>

const isOnMap = (step: BookingStep) => ScreenRoutes[routes[step]].area === 'map'

type Way = Progress & {
  /** The step turned out to be of no use: the way back doesn't lead there. */
  isLeftOut?: boolean
}

/** Opens what follows a step of the booking that the rider has done, or its first step. */
export function routeToNextStep(
  done: DoneStep | null,
  { flow = [], isLeftOut = false, ...others }: Way = {},
) {
  const isPickupConfirmed = PlanTripStore.pickupConfirmed
  const next = getNextStep(done, { flow, isPickupConfirmed, ...others })
  if (next === 'Search') startHereIfFound()
  const left = flow.filter((step) => step !== next)
  const name = routes[next]
  if (!isOnMap(next))
    return routeTo(name, { params: { flow: left }, push: true, replace: isLeftOut })

  const params = left.length > 0 ? { flow: left } : {}
  // The way back from there leads to the step that was just done, if that is still open.
  if (done && isOnMap(done)) routeTo(name, { params })
  else routeAlongMap(name, { params })
}
