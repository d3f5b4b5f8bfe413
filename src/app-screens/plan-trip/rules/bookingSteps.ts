import {
  arePlanTripParamsComplete,
  type PartialPlanTripParams,
} from '@/app-core/routing/planTripParams'
import type { PlanTripStartFlowStep } from '@/app-core/routing/planTripStartFlow'

/**
 * The way from the first press to the booking. Every step asks here what comes next, so that another
 * order of these names is another order of the steps. The organisation's questions and the confirmation
 * are about the chosen option: they follow it.
 */
const bookingSteps = [
  'Onboarding',
  'Representee',
  'Time',
  'Search',
  'PickupConfirm',
  'Options',
  'CustomFields',
  'Confirm',
] as const

export type BookingStep = (typeof bookingSteps)[number]

type Start = {
  params: PartialPlanTripParams
  isScheduled: boolean
  /** The rider has yet to read how the service works. */
  needsGuide: boolean
  /** The rider may book for others, too. */
  isRepresentative: boolean
}

/** What is known from the start. The routes' `flow` carries it from step to step. */
const isAsked: Partial<Record<BookingStep, (start: Start) => boolean>> = {
  Onboarding: ({ needsGuide }) => needsGuide,
  Representee: ({ isRepresentative, params }) => isRepresentative && !params.riderId,
  Time: ({ isScheduled }) => isScheduled,
  Search: ({ params }) => !arePlanTripParamsComplete(params),
  PickupConfirm: ({ params }) => arePlanTripParamsComplete(params),
}

export const getStartFlow = (start: Start) =>
  bookingSteps.filter((step): step is PlanTripStartFlowStep => isAsked[step]?.(start) ?? false)

export type Progress = {
  /** What is left of the start's flow. */
  flow?: readonly PlanTripStartFlowStep[]
  isPickupConfirmed?: boolean
  /** The organisation wants to know more of a ride. */
  hasQuestions?: boolean
}

/** What shows only on the way. */
const isDue: Partial<Record<BookingStep, (progress: Progress) => boolean | undefined>> = {
  PickupConfirm: ({ isPickupConfirmed }) => !isPickupConfirmed,
  Options: () => true,
  CustomFields: ({ hasQuestions }) => hasQuestions,
  Confirm: () => true,
}

export type DoneStep = Exclude<BookingStep, 'Confirm'>

/** The step after one that is done, or without one the first. */
export function getNextStep(done: DoneStep | null, progress: Progress): BookingStep {
  const passed = done ? bookingSteps.indexOf(done) : -1
  return bookingSteps.find(
    (step, place) => step === progress.flow?.[0] || (place > passed && isDue[step]?.(progress)),
  )!
}
