import { StyleSheet, View } from 'react-native'

import { AnimatedShimmer } from '@/design-system/shimmer/AnimatedShimmer'
import { ShimmerList } from '@/design-system/shimmer/ShimmerList'
import { st } from '@/locales'

const Departure = () => <AnimatedShimmer style={styles.departure} />

export const DeparturesShimmer = () => (
  <ShimmerList ShimmerComponent={Departure} count={6} style={styles.departures} />
)

/** The shape of a trip while it loads. */
export const RouteTripShimmer = ({ hasAlert }: { hasAlert: boolean }) => (
  <View accessible role="progressbar" aria-label={st.common.loading()} style={styles.parts}>
    <View style={styles.header}>
      <AnimatedShimmer style={styles.tag} />
      <AnimatedShimmer style={styles.heading} />
      <AnimatedShimmer style={styles.stop} />
    </View>
    {hasAlert && <AnimatedShimmer style={styles.alert} />}
    <DeparturesShimmer />
  </View>
)

const bar = { height: 24, borderRadius: 8 }

const styles = StyleSheet.create({
  parts: { gap: 24 },
  header: { gap: 8, marginHorizontal: 16 },
  tag: { ...bar, width: '30%' },
  heading: { ...bar, width: '90%', height: 28 },
  stop: { ...bar, width: '60%' },
  alert: { height: 80, marginHorizontal: 16, borderRadius: 12 },
  departures: { flexDirection: 'row', padding: 0, paddingHorizontal: 16, overflow: 'hidden' },
  departure: { width: 80, height: 44, borderRadius: 8 },
})
