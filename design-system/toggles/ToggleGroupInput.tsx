/*
 * Draws one checkbox per option and keeps the list of the values that are on. A press runs through
 * `toggle`, which builds the next list, stores it for the following render and hands the same list
 * to `onChange`. The rendered options read their checked state and colours back from that list, so
 * it is the only source of what is on.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { controlRoles } from '../accessibility/controlRoles'
import { PressArea } from '../pressables/PressArea'
import { TapGroup } from '../pressables/TapGroup'
import { Text } from '../text/Text'
import { ThemeColors } from '../theme/ThemeColors'

export type ToggleGroupInputProps<Value extends string = string> = {
  /** `spokenLabel` is for labels that only make sense to the eye. */
  options: readonly { value: Value; label: string; spokenLabel?: string }[]
  /**
   * Names the group as a whole and also goes into the spoken value of each option.
   */
  label?: string
  hint?: string
  /**
   * Takes the place of the hint for screen readers and gives all toggles the invalid border; its
   * text isn't drawn here.
   */
  error?: string
  id?: string
  isDisabled?: boolean
  /** Given all that are on, in the order in which they were switched on. */
  onChange?: (values: Value[]) => void
}

/** Toggles in a row, any number of which can be on. */
export function ToggleGroupInput<Value extends string>({
  options,
  label,
  hint,
  error,
  id,
  isDisabled,
  onChange,
}: ToggleGroupInputProps<Value>) {
  // No prop sets this, so the group starts with everything off, and callers learn of the selection
  // through `onChange` alone.
  const [selected, setSelected] = useState<readonly Value[]>([])
  const toggle = (value: Value) => {
    // Both branches build a new array, so React sees a change and lists reported earlier stay as
    // they were. With Mon and Tue on, pressing Mon gives [Tue], and pressing it again gives [Tue,
    // Mon].
    const next = selected.includes(value)
      ? selected.filter((each) => each !== value)
      : [...selected, value]
    setSelected(next)
    onChange?.(next)
  }
  return (
    <View role="group" aria-label={label} id={id} style={styles.row}>
      <TapGroup>
        {options.map((option) => {
          const isOn = selected.includes(option.value)
          return (
            <PressArea
              key={option.value}
              accessibilityRole="checkbox"
              {...controlRoles.spokenValue(label, option.spokenLabel ?? option.label)}
              aria-checked={isOn}
              accessibilityHint={error || hint}
              isDisabled={isDisabled}
              hitSlop={{ left: 4, right: 4 }}
              onPress={() => toggle(option.value)}
              style={[styles.toggle, isOn && styles.on, Boolean(error) && styles.invalid]}
            >
              <Text
                s16
                color={isOn ? 'contentInvertedPrimary' : 'contentPrimary'}
                style={styles.text}
              >
                {option.label}
              </Text>
            </PressArea>
          )
        })}
      </TapGroup>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  toggle: {
    minWidth: 42,
    maxWidth: '100%',
    minHeight: 56,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderWidth: 1,
    borderColor: ThemeColors.borderSecondary,
    borderRadius: 8,
  },
  on: { backgroundColor: ThemeColors.accentBluePrimary },
  invalid: { borderColor: ThemeColors.negativePrimary },
  text: { maxWidth: '100%', fontFamily: 'Inter-400' },
})
