import { useNavigationContainerRef } from 'expo-router'
import { useEffect } from 'react'

import { moving } from './moving'
import { openScreen } from './openScreen'

type Navigation = () => void

let isReady = false
const waiting: Navigation[] = []

export const isRouterReady = () => isReady

/** The router refuses to move before its first navigator stands, so an early move waits for that. */
export function whenRouterIsReady(navigate: Navigation) {
  if (!isReady) return void waiting.push(navigate)
  moving.begin()
  navigate()
}

let container: ReturnType<typeof useNavigationContainerRef> | undefined

/** All screens stand in a frame of the router's own. */
const getOpened = () => container?.getRootState()?.routes[0]?.state?.routes

export const isMapOnTop = () => getOpened()?.at(-1)?.name === '(map)'

export const isHomeOpen = () =>
  isMapOnTop() && (container?.getCurrentRoute() as { name: string } | undefined)?.name === 'index'

/** "plan-trip/index" is the screen at "/(map)/plan-trip". */
const toPath = (screen: string) => `/(map)/${screen}`.replace(/\/(index)?$/, '')

/** As an address carries them. */
const toTexts = (params: object = {}) =>
  Object.fromEntries(
    Object.entries(params).flatMap(([key, value]) =>
      value === undefined ? [] : [[key, String(value)]],
    ),
  )

/**
 * Closes what lies over the map and, when a path is given, over that screen of the map; false when it
 * isn't there. The router, when it is asked from a modal, opens the screen once more above those that it
 * should close.
 */
export function returnToMap(path?: string, params?: object): boolean {
  const map = getOpened()?.findLast(({ name }) => name === '(map)')
  const screen = map?.state?.routes.findLast(({ name }) => toPath(name) === path)
  if (!container || !map || (path && !screen)) return false
  const target = screen && { screen: screen.name, params: toTexts(params), pop: true }
  container.dispatch({ type: 'POP_TO', payload: { name: map.name, params: target } })
  return true
}

/** Called beside the outermost navigator: lets the moves through for as long as it stands. */
export function useRouterReadiness() {
  const root = useNavigationContainerRef()
  useEffect(() => {
    container = root
    // There is none while Android makes the screens anew, as after a change of the font's size.
    openScreen.getKey = () =>
      root.isReady() ? (root.getCurrentRoute() as { key: string } | undefined)?.key : undefined
    isReady = true
    waiting.splice(0).forEach((navigate) => navigate())
    const stopListening = root.addListener('state', moving.end)
    return () => {
      stopListening()
      isReady = false
    }
  }, [root])
}
