/*
 * Shared styles of the scrolling screens, from the outer frame down to the title.
 */
import { StyleSheet } from 'react-native'

import { insetFocusRing } from '../theme/fixedStyles'
import { ThemeColors } from '../theme/ThemeColors'

/**
 * `content` grows to fill the view even when the body is short, and scrolls once it is longer.
 */
export const screenStyles = StyleSheet.create({
  screen: { flex: 1, height: '100%', backgroundColor: ThemeColors.backgroundSecondary },
  plainScreen: { flex: 1, height: '100%' },
  body: { flex: 1, ...insetFocusRing },
  content: { flexGrow: 1 },
  title: { paddingHorizontal: 16 },
})
