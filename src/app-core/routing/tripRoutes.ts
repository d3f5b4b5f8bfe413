/*
 * Ties the screens for booked trips, their history, cancelling, reviews and tips to paths and
 * parameter schemas. A trip is named by `type` and `id` together, while reviews and tips go by
 * `requestId`.
 */
import { z } from 'zod'

import { ListJourneyType } from '@quillon/api-client/vocabulary/journey'
import type { EnumValue } from '@quillon/schema/defineEnum'

import { isReportFile } from './addresses'
import { flag, number, pathInApp, text } from './parameters'
import { defineRoute } from './RouteDefinition'
import { TripTypeSchema } from './tripVocabulary'

export const MyTripsListParamSchema = z.object({
  tab: z.enum(ListJourneyType).optional(),
})

/** The rider's own choice. */
const withTabs = { goesOn: true }

export const MyTripsListRoute = defineRoute(
  'MyTripsList',
  '/trips',
  MyTripsListParamSchema,
  withTabs,
)
/**
 * The same list and parameters as '/trips', but in the 'modals' area, so it can lie over other
 * screens.
 */
export const MyTripsListModalRoute = defineRoute(
  'MyTripsListModal',
  '/modals/trips',
  MyTripsListParamSchema,
  withTabs,
)

/**
 * TripTypeSchema leaves out 'estimate', so such a link fails the parse. Type 'journey' with id
 * '42' opens /trips/journey/42.
 */
export const MyTripParamSchema = z.object({
  type: TripTypeSchema,
  id: text,
  hasRelatedTrip: flag.optional(),
})

export const MyTripRoute = defineRoute('MyTrip', '/trips/[type]/[id]', MyTripParamSchema)

export const CreateRecurringTripParamSchema = z.object({
  type: TripTypeSchema,
  id: text,
})

export const CreateRecurringTripRoute = defineRoute(
  'CreateRecurringTrip',
  '/trips/[type]/[id]/create-recurrence',
  CreateRecurringTripParamSchema,
)
export const TripHistoryReportRoute = defineRoute('TripHistoryReport', '/trips/trip-history-report')

/**
 * isReportFile has to accept `fileUri`, or the parse fails and the preview gets no parameters.
 */
export const TripHistoryReportPreviewParamSchema = z.object({
  fileUri: text.refine(isReportFile),
  fileName: text,
})

export const TripHistoryReportPreviewRoute = defineRoute(
  'TripHistoryReportPreview',
  '/trips/trip-history-report-preview',
  TripHistoryReportPreviewParamSchema,
)

export const CancelTripModalParamSchema = z.object({
  type: TripTypeSchema,
  id: text,
  hasRelatedTrip: flag.optional(),
  returnTo: pathInApp.optional(),
})

export const CancelTripModalRoute = defineRoute(
  'CancelTripModal',
  '/modals/trips/[type]/[id]/cancel',
  CancelTripModalParamSchema,
)

export const ReviewRating = { Positive: 1, Negative: 0 } as const
export type ReviewRating = EnumValue<typeof ReviewRating>

/**
 * Matches the text first, then converts it: '1' becomes 1, and '2' or an empty text is refused. A
 * negative rating is 0, which is falsy, so compare with undefined to learn whether one was given.
 */
const ReviewRatingSchema = z.enum(['0', '1']).transform((rating) => Number(rating) as ReviewRating)

export const ReviewParamSchema = z.object({
  requestId: text,
  rating: ReviewRatingSchema.optional(),
})

export const ReviewRoute = defineRoute('Review', '/modals/review', ReviewParamSchema)

export const AddTipParamSchema = z.object({
  requestId: text,
})

export const AddTipRoute = defineRoute('AddTip', '/modals/review/add-tip', AddTipParamSchema)

export const CustomTipInputParamSchema = z.object({
  requestId: text,
})

export const CustomTipInputRoute = defineRoute(
  'CustomTipInput',
  '/modals/review/custom-tip',
  CustomTipInputParamSchema,
)

/**
 * '250' reads as 250, while '2.5', '-1' and 'abc' are refused. An empty text reads as 0 and
 * passes.
 */
export const AddCustomTipParamSchema = z.object({
  requestId: text,
  tipAmount: number.pipe(z.int().min(0)),
})

export const AddCustomTipRoute = defineRoute(
  'AddCustomTip',
  '/modals/review/add-custom-tip',
  AddCustomTipParamSchema,
)
