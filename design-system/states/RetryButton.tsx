import { StyleSheet, View } from 'react-native'

import { st } from '@/locales'

import { Button } from '../buttons/Button'
import { Text } from '../text/Text'

export type RetryButtonProps = {
  onRetryPress: () => void | Promise<void>
  isLoading: boolean
}

/** What stands where nothing can be shown without a connection. */
export const RetryButton = ({ onRetryPress, isLoading }: RetryButtonProps) => (
  <View style={styles.block}>
    <Text variant="smSecondary" textCenter>
      {st.screens.login.noConnection()}
    </Text>
    <Button
      text={st.screens.login.retryLabel()}
      testID="retryButton"
      isLoading={isLoading}
      onPress={() => void onRetryPress()}
    />
  </View>
)

const styles = StyleSheet.create({ block: { gap: 16 } })
