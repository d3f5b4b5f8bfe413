import { StyleSheet } from 'react-native'

import { AnimatedShimmer, type AnimatedShimmerProps } from '@/design-system/shimmer/AnimatedShimmer'
import { ShimmerList } from '@/design-system/shimmer/ShimmerList'

const Pill = (timing: AnimatedShimmerProps) => <AnimatedShimmer {...timing} style={styles.pill} />

/** The shape of the row of favourites while they load. */
export const FavoritePillsOutline = () => <ShimmerList ShimmerComponent={Pill} style={styles.row} />

const styles = StyleSheet.create({
  row: { flexDirection: 'row', padding: 0, paddingHorizontal: 16 },
  pill: { width: 110, height: 58, borderRadius: 32 },
})
