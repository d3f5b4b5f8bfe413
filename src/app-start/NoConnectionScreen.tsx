import * as SplashScreen from 'expo-splash-screen'
import { Image, StyleSheet, View, type ImageRequireSource } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'

import { RetryButton, type RetryButtonProps } from '@/design-system/states/RetryButton'
import { ThemeColors } from '@/design-system/theme/ThemeColors'

const loginLogo = require('@edition/images/loginLogo.png') as ImageRequireSource

/** All there is of the app while its start can't reach the platform. */
export const NoConnectionScreen = (props: RetryButtonProps) => (
  <SafeAreaView style={styles.page} onLayout={() => void SplashScreen.hideAsync()}>
    <View role="main" style={styles.content}>
      <Image source={loginLogo} resizeMode="contain" style={styles.logo} />
      <RetryButton {...props} />
    </View>
  </SafeAreaView>
)

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ThemeColors.backgroundPrimary },
  content: {
    flex: 1,
    width: '100%',
    maxWidth: 500,
    alignSelf: 'center',
    justifyContent: 'space-between',
    padding: 16,
  },
  logo: { width: 250, height: 200, marginTop: 30, alignSelf: 'center' },
})
