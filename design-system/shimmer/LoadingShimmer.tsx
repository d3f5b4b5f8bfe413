/*
 * Shows a bar 2 points high with a band moving through it. A screen reader meets it as one
 * element: the outer view carries the role and the translated name, while the shimmer inside is
 * hidden.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { st } from '@/locales'

import { AnimatedShimmer } from './AnimatedShimmer'
import { ThemeColors } from '../theme/ThemeColors'

/** A thin bar that says that something is loading. */
export const LoadingShimmer = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View
    accessible
    role="progressbar"
    aria-label={st.common.loading()}
    testID="loading-shimmer"
    style={[styles.bar, style]}
  >
    <AnimatedShimmer style={styles.shimmer} />
  </View>
)

const styles = StyleSheet.create({
  bar: { width: '100%', height: 2, backgroundColor: ThemeColors.backgroundPrimary },
  shimmer: { flex: 1, width: '100%', height: 2, borderRadius: 5 },
})
