import { z } from 'zod'

import { text } from './parameters'

/** What a rider may have to pass before planning a trip, in the order of the flow. */
export const PLAN_TRIP_START_FLOW_ROUTES = {
  Onboarding: { pathname: '/onboarding', isModal: true },
  Representee: { pathname: '/modals/plan-trip/representee', isModal: true },
  Time: { pathname: '/modals/plan-trip/time', isModal: true },
  Search: { pathname: '/modals/plan-trip/search', isModal: true },
  PickupConfirm: { pathname: '/(map)/plan-trip/pickup-confirm', isModal: false },
} as const

export type PlanTripStartFlowStep = keyof typeof PLAN_TRIP_START_FLOW_ROUTES

const steps = Object.keys(PLAN_TRIP_START_FLOW_ROUTES) as PlanTripStartFlowStep[]

/** The steps that remain, as each step hands them on to the next. */
export const PlanTripStartFlowSchema = text
  .transform((flow) => flow.split(',').filter(Boolean))
  .pipe(z.array(z.enum(steps)))

/** The next of the remaining steps, which is handed those after it; nothing when the flow is over. */
export function getStartPlanTripNextRoute(flow: readonly PlanTripStartFlowStep[] = []) {
  const [next, ...others] = flow
  if (!next) return undefined
  const { pathname, isModal } = PLAN_TRIP_START_FLOW_ROUTES[next]
  return { pathname, isModal, params: { flow: others } }
}
