import { StyleSheet, View } from 'react-native'

import { ThemeColors } from '@/design-system/theme/ThemeColors'

/** How far the rider has come with thanking: half way at the first of two steps. */
export const TipProgressBar = ({ firstStep = false }: { firstStep?: boolean }) => (
  <View style={styles.track}>
    <View style={[styles.bar, { width: firstStep ? '50%' : '100%' }]} />
  </View>
)

const styles = StyleSheet.create({
  track: {
    height: 4,
    marginBottom: 16,
    borderRadius: 2,
    backgroundColor: ThemeColors.borderSecondary,
  },
  bar: { height: 4, borderRadius: 2, backgroundColor: ThemeColors.interactivePrimary },
})
