import { StyleSheet, View } from 'react-native'

import { st } from '@/locales'

import { useRetry } from './useRetry'
import { Button } from '../buttons/Button'
import { Text } from '../text/Text'

export type RetryButtonProps = {
  onRetryPress: () => void | Promise<void>
  isLoading: boolean
}

/** What stands where nothing can be shown without a connection. */
export function RetryButton({ onRetryPress, isLoading }: RetryButtonProps) {
  const failure = st.screens.login.noConnection()
  const retry = useRetry({ failure, isFetching: isLoading, refetch: onRetryPress })
  return (
    <View style={styles.block}>
      <Text variant="smSecondary" textCenter>
        {failure}
      </Text>
      <Button
        text={st.screens.login.retryLabel()}
        testID="retryButton"
        isLoading={isLoading}
        onPress={retry}
      />
    </View>
  )
}

const styles = StyleSheet.create({ block: { gap: 16 } })
