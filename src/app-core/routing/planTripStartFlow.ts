import { z } from 'zod'

import { text } from './parameters'

/** What a rider may be asked before the options of a trip. */
export const PLAN_TRIP_START_FLOW_ROUTES = {
  Onboarding: { pathname: '/onboarding', isModal: true },
  Representee: { pathname: '/modals/plan-trip/representee', isModal: true },
  Time: { pathname: '/modals/plan-trip/time', isModal: true },
  Search: { pathname: '/modals/plan-trip/search', isModal: true },
  PickupConfirm: { pathname: '/(map)/plan-trip/pickup-confirm', isModal: false },
} as const

export type PlanTripStartFlowStep = keyof typeof PLAN_TRIP_START_FLOW_ROUTES

const steps = Object.keys(PLAN_TRIP_START_FLOW_ROUTES) as PlanTripStartFlowStep[]

/**
 * The steps that remain, as each step hands them on to the next. A step that is opened without any list
 * only changes an answer, and closes.
 */
export const PlanTripStartFlowSchema = text
  .transform((flow) => flow.split(',').filter(Boolean))
  .pipe(z.array(z.enum(steps)))

/** Where the next of the remaining steps is, with those after it; nothing when none remains. */
export function getStartPlanTripNextRoute(flow: readonly PlanTripStartFlowStep[] = []) {
  const [next, ...others] = flow
  if (!next) return undefined
  const { pathname, isModal } = PLAN_TRIP_START_FLOW_ROUTES[next]
  return { pathname, isModal, params: { flow: others } }
}
