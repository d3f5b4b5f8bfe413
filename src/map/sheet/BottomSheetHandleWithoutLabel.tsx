/*
 * Draws a short bar centred in a strip of full width; a style from the caller comes last and so
 * overrides the strip's own.
 */
import { StyleSheet, View, type ViewProps } from 'react-native'

import { ThemeColors } from '@/design-system/theme/ThemeColors'

export const DEFAULT_HANDLE_HEIGHT = 24

/** The bar by which a sheet is pulled. */
export const BottomSheetHandleWithoutLabel = ({ style, ...rest }: ViewProps) => (
  <View {...rest} style={[styles.area, style]}>
    <View style={styles.bar} />
  </View>
)

/**
 * The height of 24 less a padding of 10 above and below leaves 4, just the bar's height.
 */
const styles = StyleSheet.create({
  area: { width: '100%', height: DEFAULT_HANDLE_HEIGHT, padding: 10, alignItems: 'center' },
  bar: { width: 48, height: 4, borderRadius: 999, backgroundColor: ThemeColors.borderSecondary },
})
