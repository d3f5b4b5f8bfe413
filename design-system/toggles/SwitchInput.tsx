/*
 * Draws a switch as a track with a thumb that slides between two fixed positions. It keeps no
 * state: a press asks for the opposite through onChange, and colour and position follow from value
 * alone, each over 200 ms.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native'

import { TransitionView } from '../motion/TransitionView'
import { HapticPressable, type HapticPressableProps } from '../pressables/HapticPressable'
import { Shadows } from '../theme/fixedStyles'
import { ThemeColors } from '../theme/ThemeColors'

/** Where the thumb stands, in points from the left. */
export const SWITCH_END_POSITION = 22
/**
 * The thumb is 27 wide in a track of 51, so 51 - 27 - 2 gives the end position of 22 and the same
 * gap on both sides. Change these sizes together.
 */
const startPosition = 2

/**
 * The omitted properties are set by the switch itself. Of the rest, a label or hitSlop passed on
 * replaces the default, but role and checked state can't be replaced.
 */
export type SwitchInputProps = Omit<
  HapticPressableProps,
  'style' | 'children' | 'isDisabled' | 'onPress'
> & {
  value?: boolean
  onChange?: (value: boolean) => void
  label?: string
  /** Of the track. */
  style?: StyleProp<ViewStyle>
  isDisabled?: boolean
  readOnly?: boolean
}

/** On or off. It moves when its owner hands the new value back. */
export function SwitchInput({
  value = false,
  onChange,
  label,
  style,
  isDisabled = false,
  readOnly = false,
  ...rest
}: SwitchInputProps) {
  // Both stop onChange and grey the track when on, but only isDisabled reaches the pressable.
  const isInert = isDisabled || readOnly
  const onColor = isInert ? ThemeColors.contentTertiary : ThemeColors.accentBluePrimary
  return (
    <HapticPressable
      aria-label={label}
      hitSlop={9}
      {...rest}
      accessibilityRole="switch"
      aria-checked={value}
      isDisabled={isDisabled}
      onPress={() => !isInert && onChange?.(!value)}
      style={styles.area}
    >
      <TransitionView
        property="backgroundColor"
        duration={200}
        style={[
          styles.track,
          { backgroundColor: value ? onColor : ThemeColors.interactivePrimaryDisabled },
          style,
        ]}
      >
        <TransitionView
          property="transform"
          duration={200}
          style={[
            styles.thumb,
            { transform: [{ translateX: value ? SWITCH_END_POSITION : startPosition }] },
          ]}
        />
      </TransitionView>
    </HapticPressable>
  )
}

const styles = StyleSheet.create({
  area: { borderRadius: 15.5 },
  track: { width: 51, height: 31, justifyContent: 'center', borderRadius: 15.5 },
  thumb: {
    width: 27,
    height: 27,
    borderRadius: 15.5,
    backgroundColor: ThemeColors.backgroundPrimary,
    ...Shadows.default,
  },
})
