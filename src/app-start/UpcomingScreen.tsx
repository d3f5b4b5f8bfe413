import { StyleSheet, Text, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'

import { routeBack } from '@/app-core/routing/navigation'
import type { RouteDefinition } from '@/app-core/routing/RouteDefinition'
import { Shadows } from '@/design-system/theme/fixedStyles'
import { ThemeColors } from '@/design-system/theme/ThemeColors'

/** Stands behind a route until its screen is built. Only developers get to see it. */
export const upcomingScreen = ({ name }: RouteDefinition) =>
  function UpcomingScreen() {
    return (
      <SafeAreaView style={styles.page}>
        <View style={styles.card}>
          <Text role="heading" aria-level={1} style={styles.name}>
            {name}
          </Text>
          <Text style={styles.text}>This screen is on its way.</Text>
        </View>
        <Text role="button" onPress={routeBack} style={styles.button}>
          Back
        </Text>
      </SafeAreaView>
    )
  }

const styles = StyleSheet.create({
  page: {
    flex: 1,
    justifyContent: 'center',
    gap: 24,
    padding: 24,
    backgroundColor: ThemeColors.backgroundSecondary,
  },
  card: {
    gap: 8,
    padding: 24,
    borderRadius: 16,
    backgroundColor: ThemeColors.backgroundPrimary,
    ...Shadows.default,
  },
  name: { fontSize: 24, lineHeight: 32, fontWeight: '700', color: ThemeColors.contentPrimary },
  text: { fontSize: 16, lineHeight: 24, color: ThemeColors.contentSecondary },
  button: {
    padding: 12,
    fontSize: 16,
    lineHeight: 24,
    fontWeight: '600',
    textAlign: 'center',
    color: ThemeColors.interactivePrimary,
  },
})
