import { StyleSheet } from 'react-native'
import { WebView } from 'react-native-webview'

import type { ReturnPageProps } from './types'

const leadTo = '<script>const leadTo = (address) => location.assign(address)</script>'

/* Whatever isn't on the list would be handed to other apps. */
const everywhere = ['*']

/** A page of an outside service in which the rider does something, and which then leads back. */
export const ReturnPage = ({ html, baseUrl, mayOpen }: ReturnPageProps) => (
  <WebView
    source={{ html: leadTo + html, baseUrl }}
    originWhitelist={everywhere}
    onShouldStartLoadWithRequest={({ url }) => mayOpen(url)}
    // Android doesn't ask about a page that answers a form.
    onLoadStart={({ nativeEvent }) => mayOpen(nativeEvent.url)}
    style={styles.page}
  />
)

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: 'transparent' } })
