import { StyleSheet, View } from 'react-native'
import { WebView } from 'react-native-webview'

import type { WebPageProps } from './types'

/** An outside page within a screen. */
export const WebPage = ({ uri, loading }: WebPageProps) => (
  <WebView
    source={{ uri }}
    startInLoadingState
    renderLoading={() => <View style={StyleSheet.absoluteFill}>{loading}</View>}
  />
)
