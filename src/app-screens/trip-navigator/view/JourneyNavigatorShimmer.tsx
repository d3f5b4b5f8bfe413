import { StyleSheet, View } from 'react-native'

import { PageIndicators } from '@/design-system/pages/PageIndicators'
import { AnimatedShimmer } from '@/design-system/shimmer/AnimatedShimmer'

/** The outline of a trip that is still to come. */
export const JourneyNavigatorShimmer = ({ pageCount = 3 }: { pageCount?: number }) => (
  <View style={styles.page}>
    <PageIndicators pageCount={pageCount} />
    <View style={styles.row}>
      <AnimatedShimmer style={styles.icon} />
      <View style={styles.lines}>
        {(['50%', '100%', '60%'] as const).map((width) => (
          <AnimatedShimmer key={width} style={[styles.line, { width }]} />
        ))}
      </View>
    </View>
  </View>
)

const styles = StyleSheet.create({
  page: { gap: 16, paddingHorizontal: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 24 },
  icon: { width: 60, height: 60, borderRadius: 30 },
  lines: { flex: 1, gap: 4 },
  line: { height: 20, borderRadius: 8 },
})
