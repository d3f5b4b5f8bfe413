import { useNavigationContainerRef } from 'expo-router'
import { useEffect } from 'react'

import { openScreen } from './openScreen'

type Navigation = () => void

let isReady = false
const waiting: Navigation[] = []

export const isRouterReady = () => isReady

/** The router refuses to move before its first navigator stands, so an early move waits for that. */
export function whenRouterIsReady(navigate: Navigation) {
  if (isReady) navigate()
  else waiting.push(navigate)
}

let container: ReturnType<typeof useNavigationContainerRef> | undefined

/** Whether the map shows home, perhaps below other screens. */
export function isMapAtHome() {
  const map = container?.getRootState()?.routes.find(({ name }) => name === '(map)')
  return !map?.state?.index
}

/** Called beside the outermost navigator: lets the moves through for as long as it stands. */
export function useRouterReadiness() {
  const root = useNavigationContainerRef()
  useEffect(() => {
    container = root
    openScreen.getKey = () => (root.getCurrentRoute() as { key: string } | undefined)?.key
    isReady = true
    waiting.splice(0).forEach((navigate) => navigate())
    return () => {
      isReady = false
    }
  }, [root])
}
