import * as SplashScreen from 'expo-splash-screen'
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { EditionLogo } from '@/design-system/images/EditionLogo'
import { Spinner } from '@/design-system/states/Spinner'

import { SystemBar } from './SystemBar'

/** A start that takes longer must show that it is still under way. */
const usualMilliseconds = 2500

/** What the rider sees while the app starts. A phone's splash screen covers it as long as that is short. */
export function StartingPage() {
  const [isSlow, setSlow] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => {
      setSlow(true)
      void SplashScreen.hideAsync()
    }, usualMilliseconds)
    return () => clearTimeout(timer)
  }, [])

  return (
    <View style={styles.page}>
      <SystemBar />
      <EditionLogo />
      {/* Always has its place, so that the logo doesn't jump. */}
      <View style={styles.sign}>{isSlow && <Spinner size="large" />}</View>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center' },
  sign: { height: 48, justifyContent: 'center' },
})
