/*
 * Draws a check box that is pressed as a whole, alone or as a labelled row with a line beneath. It
 * keeps no state: a press calls the owner, and the tick changes when `selected` does.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native'

import { CheckMark } from './CheckMark'
import { HapticPressable } from '../pressables/HapticPressable'
import { Text } from '../text/Text'
import { ThemeColors } from '../theme/ThemeColors'

export type CheckBoxProps = {
  selected: boolean
  /**
   * Gets no value, so the owner works out the new state from the one it holds.
   */
  onPressed?: () => void
  /** Shown beside the box, and what a screen reader calls it. */
  label?: string
  /** What a screen reader calls it where the words stand elsewhere. */
  accessibilityLabel?: string
  isDisabled?: boolean
  accessible?: boolean
  style?: StyleProp<ViewStyle>
}

/**
 * A box without a label is 22 high, and a `hitSlop` of 13 on each side makes 48 to press. A
 * labelled row has padding for that instead. The visible label is hidden from screen readers
 * because the pressable already carries it as its name.
 */
export const CheckBox = ({
  selected,
  onPressed,
  label,
  accessibilityLabel = label,
  isDisabled = false,
  accessible,
  style,
}: CheckBoxProps) => (
  <HapticPressable
    accessibilityRole="checkbox"
    aria-checked={selected}
    aria-label={accessibilityLabel}
    accessible={accessible}
    isDisabled={isDisabled}
    onPress={onPressed}
    hitSlop={label === undefined ? 13 : undefined}
    style={[styles.row, label !== undefined && styles.labelled, style]}
  >
    <CheckMark selected={selected} />
    {label ? (
      <Text aria-hidden style={styles.label}>
        {label}
      </Text>
    ) : null}
  </HapticPressable>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  labelled: {
    paddingVertical: 22,
    paddingHorizontal: 20,
    borderBottomWidth: 1,
    borderBottomColor: ThemeColors.interactivePrimaryDisabled,
  },
  label: { flexShrink: 1, marginLeft: 24, marginRight: 20 },
})
