import { StyleSheet, View, type ViewProps } from 'react-native'

import { AnimatedShimmer } from '../shimmer/AnimatedShimmer'
import { ThemeColors } from '../theme/ThemeColors'

type Props = ViewProps & {
  pageCount: number
  /** Without one the dots shimmer, as the pages are still to come. */
  currentPage?: number
  /** Of a dot. */
  size?: number
}

/** A dot for each page. Screen readers hear the pages themselves. */
export const PageIndicators = ({ pageCount, currentPage, size = 8, style, ...rest }: Props) => (
  <View aria-hidden {...rest} style={[styles.dots, style]}>
    {Array.from({ length: pageCount }, (_, index) => {
      const dot = { width: size, height: size, borderRadius: size / 2 }
      if (currentPage === undefined) return <AnimatedShimmer key={index} style={dot} />
      return <View key={index} style={[dot, styles.dot, index === currentPage && styles.current]} />
    })}
  </View>
)

const styles = StyleSheet.create({
  dots: {
    width: '100%',
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: 12,
  },
  dot: { backgroundColor: ThemeColors.borderSecondary },
  current: { backgroundColor: ThemeColors.accentBluePrimary },
})
