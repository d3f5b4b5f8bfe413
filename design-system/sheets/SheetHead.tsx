/*
 * Draws the top row of a sheet: the label takes the free width, and a small cross at the end calls
 * `onDismiss`. The label is hidden from screen readers, so the sheet has to get its spoken name
 * elsewhere, while the cross carries a translated name of its own.
 */
import { StyleSheet, View, type ViewProps } from 'react-native'

import { st } from '@/locales'

import { GlyphIconWrapper } from '../icons/GlyphIconWrapper'
import { HapticPressable } from '../pressables/HapticPressable'
import { Text } from '../text/Text'
import { ThemeColors } from '../theme/ThemeColors'

export type SheetHeadProps = {
  label?: string
  onDismiss?: () => void
  dismissImportantForAccessibility?: ViewProps['importantForAccessibility']
}

/** A sheet's title and what dismisses it. */
export const SheetHead = ({
  label,
  onDismiss,
  dismissImportantForAccessibility,
}: SheetHeadProps) => (
  <View style={styles.row}>
    <Text aria-hidden s18 style={styles.label}>
      {label}
    </Text>
    <HapticPressable
      aria-label={st.form.fields.select.dismiss()}
      importantForAccessibility={dismissImportantForAccessibility}
      hitSlop={16}
      onPress={onDismiss}
      style={styles.dismiss}
    >
      <GlyphIconWrapper icon="times" size={16} />
    </HapticPressable>
  </View>
)

/**
 * The cross takes up just 24 by 16 points in the row. The `hitSlop` of 16 on each side asks for a
 * touch area of 56 by 48.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    padding: 16,
    borderBottomWidth: 1,
    borderBottomColor: ThemeColors.borderPrimary,
  },
  label: { flex: 1, fontFamily: 'Inter-700' },
  dismiss: { width: 24, height: 16, alignItems: 'center', justifyContent: 'center' },
})
