import { StyleSheet, View } from 'react-native'

import { Spinner } from '@/design-system/states/Spinner'
import { Text } from '@/design-system/text/Text'
import { st } from '@/locales'

/** Where the chosen ride would stand, had its service still one. */
export const NoRidesAvailableView = ({ isLoading }: { isLoading: boolean }) => (
  <View style={styles.box}>
    {isLoading ? (
      <Spinner size="large" />
    ) : (
      <Text variant="bodyMedium" textCenter>
        {st.components.rideOptionsCard.noRidesAvailable()}
      </Text>
    )}
  </View>
)

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', padding: 32 },
})
