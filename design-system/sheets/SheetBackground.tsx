import type { BottomSheetBackgroundProps } from '@gorhom/bottom-sheet'
import { StyleSheet, View } from 'react-native'

import { ThemeColors } from '../theme/ThemeColors'

/** What a sheet lies on. The library's own is an element that screen readers would stop at. */
export const SheetBackground = ({ style }: BottomSheetBackgroundProps) => (
  <View pointerEvents="none" style={[style, styles.background]} />
)

const styles = StyleSheet.create({
  background: {
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: ThemeColors.backgroundPrimary,
  },
})
