import { StyleSheet, View } from 'react-native'

import { ThemeColors } from '@/design-system/theme/ThemeColors'

type Props = { totalPages: number; currentIndex: number }

/** A dot for each page. Screen readers hear the page itself. */
export const PaginationIndicator = ({ totalPages, currentIndex }: Props) => (
  <View aria-hidden style={styles.dots}>
    {Array.from({ length: totalPages }, (_, index) => (
      <View key={index} style={[styles.dot, index === currentIndex && styles.current]} />
    ))}
  </View>
)

const styles = StyleSheet.create({
  dots: { flexDirection: 'row', justifyContent: 'center', flexWrap: 'wrap', gap: 12 },
  dot: {
    width: 8,
    height: 8,
    marginHorizontal: 4,
    borderRadius: 4,
    backgroundColor: ThemeColors.borderPrimary,
  },
  current: { backgroundColor: ThemeColors.accentBluePrimary },
})
