import { router } from 'expo-router'
import type { z } from 'zod'

import { isMapOnTop, returnToMap, whenRouterIsReady } from './routerReadiness'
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

let hasJustClosed = false

/** Every move that closes screens tells so. */
function noteClosing() {
  hasJustClosed = true
  setTimeout(() => (hasJustClosed = false))
}

/**
 * Opens one more screen. After others were closed that waits a moment: both at once would be one entry of
 * the browser's history, and its back button would lead to what was closed.
 */
function openNext(move: () => void) {
  whenRouterIsReady(() => {
    if (hasJustClosed) setTimeout(move)
    else move()
  })
}

/** Opens a route; `replace` wins over `push`. */
export function routeTo<Name extends RouteName>(
  name: Name,
  ...[options = {}]: Options<Name, Opening<Name>>
) {
  const href = getHref(name, options)
  if (options.replace) whenRouterIsReady(() => router.replace(href))
  else openNext(() => (options.push ? router.push(href) : router.navigate(href)))
}

/**
 * Closes the screens above a route, or opens it in place of the present one. On the map it opens over
 * home, so that the way back leads there.
 */
export function dismissTo<Name extends RouteName>(
  name: Name,
  ...[options = {}]: Options<Name, Target<Name>>
) {
  const href = getHref(name, options)
  const isOnMap = ScreenRoutes[name].area === 'map'
  whenRouterIsReady(() => {
    noteClosing()
    if (isOnMap && returnToMap(href.pathname, href.params)) return
    if (!isOnMap || name === 'Home') return router.dismissTo(href)
    dismissTo('Home')
    openNext(() => router.navigate(href))
  })
}

/** Opens a screen of the map over its present one, and closes what lies over that. */
export function routeOnMap<Name extends RouteName>(
  name: Name,
  ...[options = {}]: Options<Name, Target<Name>>
) {
  const href = getHref(name, options)
  whenRouterIsReady(() => {
    noteClosing()
    if (!returnToMap()) router.dismissTo('/')
    openNext(() => router.navigate(href))
  })
}

/**
 * Returns to a screen of the map that the rider has passed before. A new one opens over the map's present
 * screen or, from a modal, over home.
 */
export function routeAlongMap<Name extends RouteName>(
  name: Name,
  ...[options = {}]: Options<Name, Target<Name>>
) {
  const href = getHref(name, options)
  whenRouterIsReady(() => {
    if (returnToMap(href.pathname, href.params)) return noteClosing()
    if (!isMapOnTop()) dismissTo('Home')
    openNext(() => router.navigate(href))
  })
}

export function routeBack() {
  whenRouterIsReady(() => (router.canGoBack() ? router.back() : router.dismissTo('/')))
}

/** Closes the screens above a path, or only the present modal when there is no path. */
export function routeDismiss(path?: string) {
  if (path === '/') return dismissTo('Home')
  whenRouterIsReady(() => {
    noteClosing()
    if (path) router.dismissTo(path)
    else if (router.canDismiss()) router.dismiss()
    else router.dismissTo('/')
  })
}
