import { router } from 'expo-router'
import type { z } from 'zod'

import { getStartPlanTripNextRoute, type PlanTripStartFlowStep } from './planTripStartFlow'
import { isMapAtHome, whenRouterIsReady } from './routerReadiness'
import { ScreenRoutes, type RouteName } from './ScreenRoutes'

type TextLike = string | number | boolean | readonly string[] | undefined

/** What a route is given: the values that its screen reads, or the text where it reads a record. */
export type RouteParams<Name extends RouteName> = AsGiven<
  z.output<NonNullable<(typeof ScreenRoutes)[Name]['schema']>>
>
type AsGiven<Params> = Params extends object
  ? { [Key in keyof Params]: Params[Key] extends TextLike ? Params[Key] : string | undefined }
  : never

type Target<Name extends RouteName> = { params?: RouteParams<Name> }
type Opening<Name extends RouteName> = Target<Name> & { replace?: boolean; push?: boolean }

/** Routes whose screens need parameters can't be opened without them. */
type Options<Name extends RouteName, Whole> =
  Record<never, never> extends RouteParams<Name>
    ? [options?: Whole]
    : [options: Whole & Required<Target<Name>>]

export const getHref = <Name extends RouteName>(name: Name, options: Target<Name> = {}) => ({
  pathname: ScreenRoutes[name].path,
  params: { ...options.params },
})

/** Opens a route; `replace` wins over `push`. */
export function routeTo<Name extends RouteName>(
  name: Name,
  ...[options = {}]: Options<Name, Opening<Name>>
) {
  const href = getHref(name, options)
  whenRouterIsReady(() => {
    if (options.replace) router.replace(href)
    else if (options.push) router.push(href)
    else router.navigate(href)
  })
}

/** Closes the screens above a route, or opens it in place of the present one. */
export function dismissTo<Name extends RouteName>(
  name: Name,
  ...[options = {}]: Options<Name, Target<Name>>
) {
  const href = getHref(name, options)
  whenRouterIsReady(() => router.dismissTo(href))
}

/**
 * Closes what lies over the map and goes on there. Home stays, so that the way back leads there; any
 * other screen of the map gives way to the next.
 */
export function continueOnMap<Name extends RouteName>(
  name: Name,
  ...[options = {}]: Options<Name, Target<Name>>
) {
  const href = getHref(name, options)
  whenRouterIsReady(() => {
    if (!isMapAtHome()) return router.dismissTo(href)
    router.dismissTo('/')
    // Two navigations at once would be one entry in the browser's history.
    setTimeout(() => router.navigate(href))
  })
}

/** Opens the next step before a trip is planned, if there is one. */
export function routeToNextStep(flow: readonly PlanTripStartFlowStep[] | undefined): boolean {
  const next = getStartPlanTripNextRoute(flow)
  if (!next) return false
  const { pathname, params } = next
  if (next.isModal) whenRouterIsReady(() => router.push({ pathname, params }))
  else continueOnMap('PlanTripPickupConfirm')
  return true
}

export function routeBack() {
  whenRouterIsReady(() => (router.canGoBack() ? router.back() : router.dismissTo('/')))
}

/** Closes the screens above a path, or only the present modal when there is no path. */
export function routeDismiss(path?: string) {
  whenRouterIsReady(() => {
    if (path) router.dismissTo(path)
    else if (router.canDismiss()) router.dismiss()
    else router.dismissTo('/')
  })
}
