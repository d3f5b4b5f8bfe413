import { StyleSheet, View } from 'react-native'

import { GlyphIconWrapper } from '@/design-system/icons/GlyphIconWrapper'
import { AnimatedShimmer } from '@/design-system/shimmer/AnimatedShimmer'
import { ThemeColors } from '@/design-system/theme/ThemeColors'

const Caret = () => (
  <GlyphIconWrapper icon="caret-right" size={12} color={ThemeColors.contentTertiary} />
)

/** The shape of an option while it loads. */
export const TripOptionShimmer = () => (
  <View style={styles.row}>
    <View style={styles.trip}>
      <AnimatedShimmer style={styles.duration} />
      <AnimatedShimmer style={styles.pickup} />
      <View style={styles.legs}>
        <AnimatedShimmer style={styles.walk} />
        <Caret />
        <AnimatedShimmer style={styles.ride} />
        <Caret />
        <AnimatedShimmer style={styles.walk} />
      </View>
    </View>
    <AnimatedShimmer style={styles.fare} />
  </View>
)

const bar = { height: 20, borderRadius: 4 }

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    padding: 16,
    borderBottomWidth: 1,
    borderBottomColor: ThemeColors.borderPrimary,
  },
  trip: { gap: 8 },
  duration: { ...bar, width: 120 },
  pickup: { ...bar, width: 160, height: 16 },
  legs: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  walk: { ...bar, width: 32, height: 24 },
  ride: { ...bar, width: 96, height: 24 },
  fare: { ...bar, width: 48 },
})
