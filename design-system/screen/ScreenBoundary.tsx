import { Component, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { Logger } from '@/app-core/logging/Logger'
import { queryClient } from '@/app-core/queries/queryClient'
import { st } from '@/locales'

import { Button } from '../buttons/Button'
import { BackButton } from '../headers/BackButton'
import { ErrorView } from '../states/ErrorView'
import { useRetry } from '../states/useRetry'

type Props = {
  /** Whether the screen draws its own back button, which is missing when it fails. */
  hasBackButton: boolean
  children: ReactNode
}

/** A record that a screen can't draw costs that screen; without this it would cost the whole app. */
export class ScreenBoundary extends Component<Props, { hasFailed: boolean }> {
  state = { hasFailed: false }

  static getDerivedStateFromError = () => ({ hasFailed: true })

  componentDidCatch(error: unknown) {
    Logger.error('Failed to draw a screen', { error })
  }

  private retry = () => {
    // The cached record may be what the screen can't draw, so it is loaded again.
    queryClient.removeQueries({ type: 'inactive' })
    this.setState({ hasFailed: false })
  }

  render() {
    if (!this.state.hasFailed) return this.props.children
    return <FailedScreen hasBackButton={this.props.hasBackButton} onRetry={this.retry} />
  }
}

function FailedScreen({ hasBackButton, onRetry }: { hasBackButton: boolean; onRetry: () => void }) {
  const retry = useRetry({ failure: st.errors.errorOccurred(), refetch: onRetry })
  return (
    <View style={styles.screen}>
      {hasBackButton && <BackButton flat />}
      <ErrorView style={styles.error} />
      <Button text={st.screens.login.retryLabel()} onPress={retry} />
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, padding: 16 },
  error: { flexGrow: 0, flexShrink: 0, flexBasis: 'auto', paddingVertical: 32 },
})
