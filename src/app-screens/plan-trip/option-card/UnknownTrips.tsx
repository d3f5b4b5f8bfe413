import { StyleSheet, View } from 'react-native'

import { Button } from '@/design-system/buttons/Button'
import { Text } from '@/design-system/text/Text'
import { st } from '@/locales'

type Props = { isPaused: boolean; onRetry: () => void }

/** Nobody knows whether there is anything. Small, as the sheet has little room. */
export const UnknownTrips = ({ isPaused, onRetry }: Props) => (
  <View role="alert" style={styles.column}>
    <Text variant="bodyMedium" textCenter>
      {isPaused ? st.screens.login.noConnection() : st.errors.errorOccurred()}
    </Text>
    <Button size="medium" text={st.screens.login.retryLabel()} onPress={onRetry} />
  </View>
)

const styles = StyleSheet.create({ column: { gap: 12, padding: 16 } })
