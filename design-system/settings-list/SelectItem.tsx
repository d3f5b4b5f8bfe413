/*
 * Draws a settings row that acts as a radio button, with the mark before the title. The row
 * carries the role and the checked state, and a press only reports the `id`, so the mark changes
 * once the owner passes a new `value`.
 */
import { StyleSheet, View } from 'react-native'

import { SettingsRow, type SettingsRowProps } from './SettingsRow'
import { GlyphIconWrapper } from '../icons/GlyphIconWrapper'
import { Text } from '../text/Text'
import { ThemeColors } from '../theme/ThemeColors'

/**
 * Without `value` the row counts as not chosen; `loading` merely disables it.
 */
export type SelectItemProps = SettingsRowProps & { value?: boolean; loading?: boolean }

/** One choice of the list. */
export const SelectItem = ({ title, value = false, loading = false, ...row }: SelectItemProps) => (
  <SettingsRow
    {...row}
    accessibilityRole="radio"
    aria-checked={value}
    isDisabled={loading}
    style={styles.cell}
  >
    <RadioButton value={value} />
    <Text pl16 flexShrink1>
      {title}
    </Text>
  </SettingsRow>
)

/** Shows whether its row is chosen; the row takes the press. */
export const RadioButton = ({ value }: { value: boolean }) =>
  value ? (
    <GlyphIconWrapper icon="scrubber" size={24} color={ThemeColors.interactivePrimary} />
  ) : (
    <View aria-hidden style={styles.circle} />
  )

/**
 * The circle is as large as the glyph that replaces it, 24, so the title stays in place.
 */
const styles = StyleSheet.create({
  cell: { minHeight: 64, paddingHorizontal: 16 },
  circle: {
    width: 24,
    height: 24,
    borderWidth: 2,
    borderColor: ThemeColors.contentTertiary,
    borderRadius: 12,
  },
})
