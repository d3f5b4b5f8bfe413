import { useSegments } from 'expo-router'
import * as SplashScreen from 'expo-splash-screen'
import { useEffect } from 'react'

import { findRouteArea } from '@/app-core/routing/routeAreas'

/** The first screens of these end it themselves, once there is something to see. */
const selfEnding = ['map', 'signIn']
const longestMilliseconds = 5000

/**
 * Keeps nobody behind the splash screen: a link may start the app at a screen that doesn't end it,
 * and on a phone without a map service home never would.
 */
export function SplashEnd() {
  const [group = ''] = useSegments()
  const area = findRouteArea(group) ?? ''
  useEffect(() => {
    const wait = selfEnding.includes(area) ? longestMilliseconds : 0
    const timer = setTimeout(() => void SplashScreen.hideAsync(), wait)
    return () => clearTimeout(timer)
  }, [area])
  return null
}
