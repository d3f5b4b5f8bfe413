import { StyleSheet, View } from 'react-native'

import { AnimatedShimmer } from '@/design-system/shimmer/AnimatedShimmer'
import { ShimmerList } from '@/design-system/shimmer/ShimmerList'

const widths = ['100%', '90%', '80%'] as const

const Route = () => (
  <View style={styles.route}>
    <AnimatedShimmer style={styles.tag} />
    {widths.map((width) => (
      <View key={width} style={styles.trip}>
        <View style={styles.headsign}>
          <AnimatedShimmer style={[styles.text, { width }]} />
        </View>
        <AnimatedShimmer style={[styles.text, styles.times]} />
      </View>
    ))}
  </View>
)

/** The shape of the routes nearby while they load. */
export const SchedulesOutline = () => (
  <ShimmerList ShimmerComponent={Route} count={2} style={styles.list} />
)

const styles = StyleSheet.create({
  list: { gap: 0, padding: 0 },
  route: { gap: 24, padding: 16 },
  tag: { width: 100, height: 26, borderRadius: 8 },
  trip: { flexDirection: 'row', gap: 48 },
  headsign: { flex: 1 },
  text: { height: 24, borderRadius: 8 },
  times: { width: 80 },
})
