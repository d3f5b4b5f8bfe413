import { StatusBar, StyleSheet, View } from 'react-native'

import { EditionLogo } from '@/design-system/images/EditionLogo'

/** What the rider sees while the app starts in a browser. A phone's splash screen covers it. */
export const StartingPage = () => (
  <View style={styles.page}>
    <StatusBar barStyle="dark-content" />
    <EditionLogo />
  </View>
)

const styles = StyleSheet.create({ page: { flex: 1, justifyContent: 'center' } })
