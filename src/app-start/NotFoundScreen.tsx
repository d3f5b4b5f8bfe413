import { Image, Pressable, StyleSheet, Text, type ImageRequireSource } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'

import { dismissTo } from '@/app-core/routing/navigation'
import { ThemeColors } from '@/design-system/theme/ThemeColors'

const loginLogo = require('@edition/images/loginLogo.png') as ImageRequireSource

export const NotFoundScreen = () => (
  <SafeAreaView style={styles.page}>
    <Image source={loginLogo} resizeMode="contain" style={styles.logo} />
    <Text role="heading" aria-level={1} style={styles.title}>
      {"Oops! We couldn't find that page"}
    </Text>
    <Text style={styles.description}>
      Let us get you where you want to go! Please check your URL or return to the home screen.
    </Text>
    <Pressable role="button" onPress={() => dismissTo('Home')} style={styles.button}>
      <Text style={styles.buttonText}>Return to home</Text>
    </Pressable>
  </SafeAreaView>
)

const styles = StyleSheet.create({
  page: {
    flex: 1,
    gap: 16,
    width: '100%',
    maxWidth: 400,
    alignSelf: 'center',
    paddingHorizontal: 16,
  },
  logo: { width: 250, height: 200, marginTop: 30, alignSelf: 'center' },
  title: {
    fontSize: 28,
    lineHeight: 36,
    fontWeight: '700',
    textAlign: 'center',
    color: ThemeColors.contentPrimary,
  },
  description: {
    fontSize: 16,
    lineHeight: 24,
    textAlign: 'center',
    color: ThemeColors.contentSecondary,
  },
  button: {
    minHeight: 48,
    justifyContent: 'center',
    borderRadius: 12,
    paddingHorizontal: 16,
    backgroundColor: ThemeColors.interactivePrimary,
  },
  buttonText: {
    fontSize: 16,
    lineHeight: 24,
    fontWeight: '600',
    textAlign: 'center',
    color: ThemeColors.contentInvertedPrimary,
  },
})
