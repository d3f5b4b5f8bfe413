/*
 * Draws a small tag that can be pressed, and a radio button built from it. The outer
 * `HapticPressable` takes the press and the `View` inside carries the look. Neither holds any
 * state: `active` comes from the owner, and the tag changes only once the owner passes a new one.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { GlyphIconWrapper, type GlyphIcon } from '../icons/GlyphIconWrapper'
import { HapticPressable, type HapticPressableProps } from '../pressables/HapticPressable'
import { Text } from '../text/Text'
import { ThemeColors } from '../theme/ThemeColors'

type TagButtonProps = Omit<HapticPressableProps, 'children'> & {
  active: boolean
  text: string
  icon?: GlyphIcon
  /** Of the tag itself, which is smaller than what takes the press. */
  tagStyle?: StyleProp<ViewStyle>
}

/** A short word to pick. */
export function TagButton({ active, text, icon, tagStyle, ...rest }: TagButtonProps) {
  // Icon and text share this key: the icon gets the colour looked up in `ThemeColors`, the text
  // gets the key itself.
  const color = active ? 'contentInvertedPrimary' : 'contentPrimary'
  return (
    <HapticPressable hitSlop={{ top: 7, bottom: 7 }} {...rest}>
      <View testID="tag-button" style={[styles.tag, tagStyle, active && styles.active]}>
        {icon && <GlyphIconWrapper icon={icon} color={ThemeColors[color]} scaleWithFont />}
        <Text variant="bodySmall" color={color} style={styles.text}>
          {text}
        </Text>
      </View>
    </HapticPressable>
  )
}

/**
 * `onPress` is taken away because the radio button sets its own, which reports `name`.
 */
export type TagRadioButtonProps<Name extends string> = Omit<TagButtonProps, 'onPress'> & {
  name: Name
  onValueChange?: (name: Name) => void
}

/** One of a `radiogroup`. */
export const TagRadioButton = <Name extends string>({
  name,
  onValueChange,
  ...rest
}: TagRadioButtonProps<Name>) => (
  <TagButton
    {...rest}
    accessibilityRole="radio"
    aria-checked={rest.active}
    onPress={() => onValueChange?.(name)}
  />
)

/**
 * At its minimum height a tag takes presses over 7 + 35 + 7 = 49 points, unless the caller passes
 * another `hitSlop`. `active` is applied after `tagStyle`, so its background wins.
 */
const styles = StyleSheet.create({
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 8,
    minHeight: 35,
    paddingHorizontal: 10,
    borderRadius: 5,
    backgroundColor: ThemeColors.backgroundSecondary,
  },
  active: { backgroundColor: ThemeColors.interactivePrimary },
  text: { flexShrink: 1 },
})
