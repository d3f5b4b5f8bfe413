import { WebView } from 'react-native-webview'

import type { ScriptPageProps } from './types'

const tellApp = '<script>const tellApp = (text) => ReactNativeWebView.postMessage(text)</script>'

/** A page of the app's own making, for an outside service that only runs in pages. */
export const ScriptPage = ({ html, baseUrl, onMessage }: ScriptPageProps) => (
  <WebView
    source={{ html: tellApp + html, baseUrl }}
    javaScriptEnabled
    // Some phones crash on a page without a size that they draw with the graphics card.
    androidLayerType="software"
    onMessage={({ nativeEvent }) => onMessage(nativeEvent.data)}
  />
)
