/*
 * Draws one row of a select: a label, an optional description and a mark at the end. It keeps no
 * state: `checked` decides how the mark looks, and a press hands `value` to `onSelectOption`. The
 * owner then has to pass a new `checked` for the row to change.
 */
import { StyleSheet, View, type Role } from 'react-native'

import type { SelectOptionItem } from './getSelectedOptionText'
import { GlyphIconWrapper } from '../icons/GlyphIconWrapper'
import { PressArea } from '../pressables/PressArea'
import type { PressAreaProps } from '../pressables/pressArea.types'
import { Text } from '../text/Text'
import { insetFocusRing } from '../theme/fixedStyles'
import { ThemeColors } from '../theme/ThemeColors'

/**
 * The omitted props are set by the row itself; `accessibilityRole` comes back as an optional
 * `Role`.
 */
export type SelectOptionProps = SelectOptionItem &
  Omit<PressAreaProps, 'children' | 'style' | 'onPress' | 'accessibilityRole'> & {
    checked: boolean
    onSelectOption: (value: string) => void
    accessibilityRole?: Role
  }

/** One option of a select: a radio button, or a check box where several may be chosen. */
export function SelectOption({
  label,
  description,
  value,
  checked,
  onSelectOption,
  accessibilityRole,
  ...rest
}: SelectOptionProps) {
  // One test decides both the announced role and the mark. Any role other than `radio`, or none,
  // gives a check box.
  const isRadio = accessibilityRole === 'radio'
  // `rest` is spread first, so a caller can't override the role, the checked state or the press
  // handler.
  return (
    <PressArea
      {...rest}
      role={isRadio ? 'radio' : 'checkbox'}
      aria-checked={checked}
      colors={atRest}
      onPress={() => onSelectOption(value)}
      style={styles.row}
    >
      <View style={styles.texts}>
        <Text s16 style={styles.label}>
          {label}
        </Text>
        {description ? (
          <Text s14 style={styles.description}>
            {description}
          </Text>
        ) : null}
      </View>
      {isRadio ? <RadioBullet checked={checked} /> : <OptionBox checked={checked} />}
    </PressArea>
  )
}

/**
 * Hidden from screen readers because the row already carries `aria-checked`. The sizes fit
 * together: 24 less a border of 2 and a padding of 2 on both sides leaves 16, the width of `core`.
 */
const RadioBullet = ({ checked }: { checked: boolean }) => (
  <View aria-hidden testID="select-radio" style={[styles.mark, styles.bullet]}>
    {checked && (
      <View style={styles.core}>
        <View style={styles.dot} />
      </View>
    )}
  </View>
)

/**
 * The check glyph is drawn even when unchecked, in the same `backgroundPrimary` as the row's
 * colours, so it stands out only once `ticked` fills the box behind it.
 */
const OptionBox = ({ checked }: { checked: boolean }) => (
  <View aria-hidden testID="select-checkbox" style={[styles.mark, checked && styles.ticked]}>
    <GlyphIconWrapper icon="check" size={16} color={ThemeColors.backgroundPrimary} />
  </View>
)

/** The mark answers a press; the row itself doesn't change. */
const atRest = [ThemeColors.backgroundPrimary, ThemeColors.backgroundPrimary] as const

/**
 * The row's margin of -16 cancels the padding of 16 that `BottomSheetModalFlatList` gives its
 * options, and the row's own padding of 16 moves the texts back in. Change these numbers together.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 28,
    minHeight: 56,
    paddingVertical: 8,
    // As wide as the sheet, so that the ring has room around the texts.
    marginHorizontal: -16,
    paddingHorizontal: 16,
    ...insetFocusRing,
  },
  texts: { flex: 1 },
  label: { fontFamily: 'Inter-700' },
  description: { marginTop: 4, fontFamily: 'Inter-400', color: ThemeColors.contentSecondary },
  mark: {
    minWidth: 24,
    minHeight: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: ThemeColors.contentPrimary,
    borderRadius: 4,
  },
  ticked: {
    borderColor: ThemeColors.interactivePrimary,
    backgroundColor: ThemeColors.interactivePrimary,
  },
  bullet: { width: 24, height: 24, padding: 2, borderRadius: 12 },
  core: {
    width: 16,
    height: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: ThemeColors.interactivePrimary,
  },
  dot: { width: 2, height: 2, borderRadius: 1, backgroundColor: ThemeColors.backgroundPrimary },
})
