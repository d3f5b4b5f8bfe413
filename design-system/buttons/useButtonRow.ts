import { StyleSheet } from 'react-native'

import { useFontScale } from '@/device/font-scale'

/** What a button needs at its usual text size, in points. */
const leastWidth = 130

/**
 * Styles for a row and the buttons that share it. Enlarged texts would break within their words, so
 * each button then has a row of its own.
 */
export function useButtonRow() {
  const flexBasis = leastWidth * useFontScale()
  return { row: styles.row, share: { flexGrow: 1, flexShrink: 1, flexBasis } }
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 } })
