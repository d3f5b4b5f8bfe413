import { useSegments } from 'expo-router'
import * as SplashScreen from 'expo-splash-screen'
import { useEffect } from 'react'

const longestMapMilliseconds = 5000

/**
 * Lets nobody wait behind the splash screen for a map that isn't there: a link may start the app at
 * another screen, and a phone may have no map service.
 */
export function SplashEnd() {
  const [group] = useSegments()
  useEffect(() => {
    const wait = group === '(map)' ? longestMapMilliseconds : 0
    const timer = setTimeout(() => void SplashScreen.hideAsync(), wait)
    return () => clearTimeout(timer)
  }, [group])
  return null
}
