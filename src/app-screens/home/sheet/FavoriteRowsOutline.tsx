import { StyleSheet, View } from 'react-native'

import { AnimatedShimmer } from '@/design-system/shimmer/AnimatedShimmer'
import { ShimmerList } from '@/design-system/shimmer/ShimmerList'

const Row = () => (
  <View style={styles.row}>
    <AnimatedShimmer style={styles.icon} />
    <View style={styles.texts}>
      <AnimatedShimmer style={styles.title} />
      <AnimatedShimmer style={styles.subtitle} />
    </View>
  </View>
)

/** The shape of the favourites while they load. */
export const FavoriteRowsOutline = () => <ShimmerList ShimmerComponent={Row} style={styles.list} />

const styles = StyleSheet.create({
  list: { gap: 0, padding: 0 },
  row: { height: 64, flexDirection: 'row', alignItems: 'center', gap: 16, paddingHorizontal: 16 },
  icon: { width: 32, height: 32, borderRadius: 16 },
  texts: { flex: 1, gap: 8 },
  title: { width: '35%', height: 16, borderRadius: 8 },
  subtitle: { width: '70%', height: 12, borderRadius: 6 },
})
