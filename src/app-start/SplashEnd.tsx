import { useSegments } from 'expo-router'
import * as SplashScreen from 'expo-splash-screen'
import { useEffect } from 'react'

/** Their first screens end it themselves, once there is something to see. */
const selfEnding = ['(map)', 'select-organization', 'auth']
const longestMilliseconds = 5000

/**
 * Keeps nobody behind the splash screen: a link may start the app at a screen that doesn't end it,
 * and on a phone without a map service home never would.
 */
export function SplashEnd() {
  const [group = ''] = useSegments()
  useEffect(() => {
    const wait = selfEnding.includes(group) ? longestMilliseconds : 0
    const timer = setTimeout(() => void SplashScreen.hideAsync(), wait)
    return () => clearTimeout(timer)
  }, [group])
  return null
}
