import { StyleSheet, View } from 'react-native'

import { AnimatedShimmer } from '@/design-system/shimmer/AnimatedShimmer'
import { st } from '@/locales'

/** The shape of a rental station's sheet while it loads. */
export const StationShimmer = () => (
  <View accessible role="progressbar" aria-label={st.common.loading()} style={styles.column}>
    <AnimatedShimmer style={styles.name} />
    <View style={styles.counts}>
      <AnimatedShimmer style={styles.count} />
      <AnimatedShimmer style={styles.count} />
    </View>
    <View style={styles.squares}>
      {Array.from({ length: 10 }, (_, index) => (
        <AnimatedShimmer key={index} style={styles.square} />
      ))}
    </View>
    <AnimatedShimmer style={styles.button} />
  </View>
)

const styles = StyleSheet.create({
  column: { gap: 16 },
  name: { width: '70%', height: 28, borderRadius: 8 },
  counts: { flexDirection: 'row', gap: 6 },
  count: { width: '25%', height: 24, borderRadius: 8 },
  squares: { flexDirection: 'row', flexWrap: 'wrap', gap: 4 },
  square: { width: 25, height: 16, borderRadius: 4 },
  button: { width: '100%', height: 60, borderRadius: 12 },
})
