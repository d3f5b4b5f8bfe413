/*
 * Ties the screens for planning and editing a trip to their paths and to the schemas that read
 * their parameters. The first part of a path sets its area: screens under '(map)' belong to the
 * map, where dismissTo closes or opens them over home, and those under 'modals' don't. Steps asked
 * before the trip's options also take a `flow`, the steps still to come, which
 * getStartPlanTripNextRoute hands from one to the next.
 */
import { z } from 'zod'

import { flag, number, text } from './parameters'
import { PlanTripPartialParamsSchema } from './planTripParams'
import { PlanTripStartFlowSchema } from './planTripStartFlow'
import { defineRoute } from './RouteDefinition'
import { NoteType, SearchLocationType, TripIntentType } from './tripVocabulary'

/**
 * The trip's fields may all be missing, but one that is present must be readable: a `pickupLat` of
 * 'abc' becomes not-a-number and fails the whole parse. `isScheduled` stays undefined when it
 * isn't given, which differs from false.
 */
export const PlanTripStartParamSchema = PlanTripPartialParamsSchema.extend({
  isScheduled: flag.optional(),
})

export const PlanTripStartRoute = defineRoute(
  'PlanTripStart',
  '/(map)/plan-trip',
  PlanTripStartParamSchema,
)

export const SearchLocationTypeParamSchema = z.object({
  searchType: z.enum(SearchLocationType).optional(),
})

/**
 * Serves both the search modal and the search on the map, so a change here reaches the two
 * screens.
 */
export const PlanTripSearchParamSchema = SearchLocationTypeParamSchema.extend({
  flow: PlanTripStartFlowSchema.optional(),
})

export const PlanTripSearchMapRoute = defineRoute(
  'PlanTripSearchMap',
  '/(map)/plan-trip/search-map',
  PlanTripSearchParamSchema,
)

/**
 * A missing `flow` stays undefined and means that the step was opened alone, while an empty text
 * gives [], a flow with nothing left. 'Time,Search' gives ['Time', 'Search'], and an unknown step
 * fails the parse.
 */
export const PlanTripPickupConfirmParamSchema = z.object({
  flow: PlanTripStartFlowSchema.optional(),
})

/**
 * PLAN_TRIP_START_FLOW_ROUTES writes this path out again for its PickupConfirm step; change both
 * together, or the flow leads to a path without a screen.
 */
export const PlanTripPickupConfirmRoute = defineRoute(
  'PlanTripPickupConfirm',
  '/(map)/plan-trip/pickup-confirm',
  PlanTripPickupConfirmParamSchema,
)
export const PlanTripOptionsRoute = defineRoute('PlanTripOptions', '/(map)/plan-trip/options')
export const PlanTripCustomFieldsRoute = defineRoute(
  'PlanTripCustomFields',
  '/(map)/plan-trip/custom-fields',
)
export const PlanTripConfirmRoute = defineRoute('PlanTripConfirm', '/(map)/plan-trip/confirm')

export const PlanTripValidateParamSchema = z.object({
  requestId: text,
  serviceId: text.optional(),
})

export const PlanTripValidateRoute = defineRoute(
  'PlanTripValidate',
  '/(map)/plan-trip/validate',
  PlanTripValidateParamSchema,
)

export const PlanTripSearchRoute = defineRoute(
  'PlanTripSearch',
  '/modals/plan-trip/search',
  PlanTripSearchParamSchema,
)

export const PlanTripTimeParamSchema = z.object({
  flow: PlanTripStartFlowSchema.optional(),
})

/**
 * The name given here is 'PlanTripTimeModal', unlike that of the constant. The path is repeated in
 * the Time step of PLAN_TRIP_START_FLOW_ROUTES.
 */
export const PlanTripTimeRoute = defineRoute(
  'PlanTripTimeModal',
  '/modals/plan-trip/time',
  PlanTripTimeParamSchema,
)

/**
 * An unknown `intentType` fails the parse, but `number` refuses no text: 'abc' arrives as
 * not-a-number.
 */
export const PlanTripTimeDstFallbackParamSchema = z.object({
  requestedTs: number,
  intentType: z.enum(TripIntentType),
  flow: PlanTripStartFlowSchema.optional(),
})

export const PlanTripTimeDstFallbackRoute = defineRoute(
  'PlanTripTimeDstFallback',
  '/modals/plan-trip/time-dst-fallback',
  PlanTripTimeDstFallbackParamSchema,
)
export const PlanTripRiderOptionsRoute = defineRoute(
  'PlanTripRiderOptions',
  '/modals/plan-trip/rider-options',
)
export const PlanTripAccessibilityOptionsRoute = defineRoute(
  'PlanTripAccessibilityOptions',
  '/modals/plan-trip/accessibility-options',
)

/**
 * `type` fills the `[type]` of the path, so 'Pickup' opens /modals/plan-trip/notes/Pickup. The
 * other parameter has no place in the path and travels in the query.
 */
export const PlanTripNotesParamSchema = z.object({
  type: z.enum(NoteType),
  mixpanelScreenName: text,
})

export const PlanTripNotesRoute = defineRoute(
  'PlanTripNotes',
  '/modals/plan-trip/notes/[type]',
  PlanTripNotesParamSchema,
)

export const PlanTripRepresenteeParamSchema = z.object({
  flow: PlanTripStartFlowSchema.optional(),
})

export const PlanTripRepresenteeRoute = defineRoute(
  'PlanTripRepresentee',
  '/modals/plan-trip/representee',
  PlanTripRepresenteeParamSchema,
)
export const PlanTripFleetAgreementRoute = defineRoute(
  'PlanTripFleetAgreement',
  '/modals/plan-trip/fleet-agreement',
)

/**
 * Required, unlike the optional flags elsewhere: without it the parse fails, while a text other
 * than 'true' reads as false.
 */
export const PlanTripDurationExplainerParamSchema = z.object({
  hasLegWithPooling: flag,
})

export const PlanTripDurationExplainerRoute = defineRoute(
  'PlanTripDurationExplainer',
  '/modals/plan-trip/duration-explainer',
  PlanTripDurationExplainerParamSchema,
)

export const PlanTripAlternativesParamSchema = z.object({
  serviceId: text,
})

export const PlanTripAlternativesRoute = defineRoute(
  'PlanTripAlternatives',
  '/modals/plan-trip/alternatives',
  PlanTripAlternativesParamSchema,
)

export const PlanTripPaymentMethodParamSchema = z.object({
  paymentMethodId: text.optional(),
  paymentMethodTypeId: text.optional(),
})

/**
 * Takes the same option as the payment routes that a picked payment method is handed to.
 */
export const PlanTripPaymentMethodRoute = defineRoute(
  'PlanTripPaymentMethod',
  '/modals/plan-trip/payment-method',
  PlanTripPaymentMethodParamSchema,
  { goesOn: true },
)
export const PlanTripDiscountDetailsRoute = defineRoute(
  'PlanTripDiscountDetails',
  '/modals/plan-trip/discount-details',
)

/**
 * Both ids are required, since an edit concerns a trip that already has a request.
 */
export const EditTripRiderOptionsParamSchema = z.object({
  requestId: text,
  serviceId: text,
})

export const EditTripRiderOptionsRoute = defineRoute(
  'EditTripRiderOptions',
  '/modals/edit-trip/rider-options',
  EditTripRiderOptionsParamSchema,
)

export const EditTripAccessibilityOptionsParamSchema = z.object({
  requestId: text,
  serviceId: text,
})

export const EditTripAccessibilityOptionsRoute = defineRoute(
  'EditTripAccessibilityOptions',
  '/modals/edit-trip/accessibility-options',
  EditTripAccessibilityOptionsParamSchema,
)
export const EditTripDiscountDetailsRoute = defineRoute(
  'EditTripDiscountDetails',
  '/modals/edit-trip/discount-details',
)
