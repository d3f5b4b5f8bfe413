import { ScrollView, StyleSheet } from 'react-native'

import { routeBack } from '@/app-core/routing/navigation'
import type { RouteDefinition } from '@/app-core/routing/RouteDefinition'
import { Button } from '@/design-system/buttons/Button'
import { Heading } from '@/design-system/text/Heading'
import { Text } from '@/design-system/text/Text'

/** Stands behind a route until its screen is built. Only developers get to see it. */
export const upcomingScreen = ({ name }: RouteDefinition) =>
  function UpcomingScreen() {
    return (
      <ScrollView contentContainerStyle={styles.page}>
        <Heading variant="headingMedium" textCenter>
          {name.replace(/\B[A-Z]/g, ' $&')}
        </Heading>
        <Text variant="bodyMedium" textCenter>
          This screen is on its way.
        </Text>
        <Button text="Back" onPress={routeBack} />
      </ScrollView>
    )
  }

const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'center', gap: 16, padding: 24 },
})
