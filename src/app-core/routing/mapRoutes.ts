import { z } from 'zod'

import { flag, numberBetween, pathInApp, text } from './parameters'
import { defineRoute } from './RouteDefinition'
import { TripTypeSchema } from './tripVocabulary'

export const HomeRoute = defineRoute('Home', '/(map)')

/** Who selects the next place finds it on the same screen. */
const onTheMap = { goesOn: true }

export const PointOfInterestQueryParamsSchema = z.object({
  latitude: numberBetween(-90, 90),
  longitude: numberBetween(-180, 180),
})

export const PointOfInterestRoute = defineRoute(
  'PointOfInterest',
  '/(map)/poi/',
  PointOfInterestQueryParamsSchema,
  onTheMap,
)

export const PointOfInterestStationParamsSchema = z.object({
  id: text,
})

export const PointOfInterestStationRoute = defineRoute(
  'PointOfInterestStation',
  '/(map)/poi/station/[id]',
  PointOfInterestStationParamsSchema,
  onTheMap,
)

export const PointOfInterestStopParamsSchema = z.object({
  id: text,
})

export const PointOfInterestStopRoute = defineRoute(
  'PointOfInterestStop',
  '/(map)/poi/stop/[id]',
  PointOfInterestStopParamsSchema,
  onTheMap,
)

export const PointOfInterestFavoriteParamsSchema = z.object({
  id: text,
})

export const PointOfInterestFavoriteRoute = defineRoute(
  'PointOfInterestFavorite',
  '/(map)/poi/favorite/[id]',
  PointOfInterestFavoriteParamsSchema,
  onTheMap,
)

export const RouteTripParamSchema = z.object({
  routeId: text,
  tripId: text,
  stopId: text,
})

export const RouteTripRoute = defineRoute(
  'RouteTrip',
  '/(map)/route/[routeId]/trip/[tripId]',
  RouteTripParamSchema,
)

export const TripNavigatorParamSchema = z.object({
  type: TripTypeSchema,
  id: text,
})

export const TripNavigatorRoute = defineRoute(
  'TripNavigator',
  '/(map)/trip-navigator/[type]/[id]',
  TripNavigatorParamSchema,
)

export const TripNavigatorDetailsParamSchema = z.object({
  type: TripTypeSchema,
  id: text,
})

export const TripNavigatorDetailsRoute = defineRoute(
  'TripNavigatorDetails',
  '/modals/trip-navigator/[type]/[id]/details',
  TripNavigatorDetailsParamSchema,
)
export const RouteTripAlertsRoute = defineRoute(
  'RouteTripAlerts',
  '/modals/route/[routeId]/trip/[tripId]/alerts',
  RouteTripParamSchema,
)

export const ShareLiveLocationParamSchema = z.object({
  returnTo: pathInApp.optional(),
  isDismissable: flag.optional(),
})

export const ShareLiveLocationModalRoute = defineRoute(
  'ShareLiveLocationModal',
  '/modals/share-live-location',
  ShareLiveLocationParamSchema,
)
