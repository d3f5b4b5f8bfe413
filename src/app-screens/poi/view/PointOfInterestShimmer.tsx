/*
 * Draws grey blocks in the order in which PointOfInterestView shows its parts: name, description,
 * two buttons and a row. The outer view is accessible as a whole, so a screen reader meets a
 * single progress bar.
 */
import { StyleSheet, View } from 'react-native'

import { AnimatedShimmer } from '@/design-system/shimmer/AnimatedShimmer'
import { st } from '@/locales'

/** The shape of a point's sheet while it loads. */
export const PointOfInterestShimmer = () => (
  <View accessible role="progressbar" aria-label={st.common.loading()} style={styles.column}>
    <View style={styles.texts}>
      <AnimatedShimmer style={styles.name} />
      <AnimatedShimmer style={styles.description} />
    </View>
    <View style={styles.buttons}>
      <AnimatedShimmer style={styles.button} />
      <AnimatedShimmer style={styles.button} />
    </View>
    <AnimatedShimmer style={styles.row} />
  </View>
)

/**
 * The buttons share the width left beside their gap of 10, whatever the screen's size.
 */
const styles = StyleSheet.create({
  column: { gap: 16 },
  texts: { gap: 8 },
  name: { width: '65%', height: 26, borderRadius: 8 },
  description: { width: '100%', height: 24, borderRadius: 8 },
  buttons: { flexDirection: 'row', gap: 10 },
  button: { flex: 1, height: 48, borderRadius: 12 },
  row: { width: '100%', height: 56, borderRadius: 16 },
})
