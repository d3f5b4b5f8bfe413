/*
 * Draws a pressable as a circle or, once there is a label, as a pill, which may also hold an icon
 * before the text. With `accessible` set to false it gets the `unseen` props, which hide it from
 * screen readers and keep it out of keyboard focus. They come before the caller's other props, so
 * the caller can still override single ones.
 */
import { StyleSheet } from 'react-native'

import { BUTTON_DIAMETER } from '@/design-system/buttons/RoundButton'
import { GlyphIconWrapper, type GlyphIconProps } from '@/design-system/icons/GlyphIconWrapper'
import {
  FocusPreservedHapticPressable,
  type FocusPreservedHapticPressableProps,
} from '@/design-system/pressables/FocusPreservedHapticPressable'
import { Text } from '@/design-system/text/Text'
import { Shadows } from '@/design-system/theme/fixedStyles'
import { ThemeColors } from '@/design-system/theme/ThemeColors'

export type MapButtonProps = Omit<FocusPreservedHapticPressableProps, 'children'> & {
  label?: string
  iconProps?: GlyphIconProps
}

/** Floats over the map: a circle around an icon, or a pill with a text. */
export function MapButton({ label, iconProps, accessible = true, style, ...rest }: MapButtonProps) {
  // An empty label counts as none, so it throws as well when there is no icon.
  if (!label && !iconProps) throw new Error('MapButton must have either a label or an icon')
  return (
    <FocusPreservedHapticPressable
      hitSlop={2}
      {...(!accessible && unseen)}
      {...rest}
      style={[styles.button, label ? styles.pill : styles.circle, style]}
    >
      {iconProps && <GlyphIconWrapper size={20} {...iconProps} />}
      {label && (
        <Text textCenter flexShrink1>
          {label}
        </Text>
      )}
    </FocusPreservedHapticPressable>
  )
}

/** For what only moves the map, which screen readers pass over. */
export const unseen = {
  accessible: false,
  'aria-hidden': true,
  importantForAccessibility: 'no-hide-descendants',
  focusable: false,
  tabIndex: -1,
} as const

/**
 * A radius far above half the height keeps the ends round when a long label makes the button
 * taller than its minimum.
 */
const styles = StyleSheet.create({
  button: {
    minHeight: BUTTON_DIAMETER,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderRadius: 999,
    backgroundColor: ThemeColors.backgroundPrimary,
    ...Shadows.high,
  },
  circle: { width: BUTTON_DIAMETER },
  pill: { flexShrink: 1, paddingVertical: 8, paddingHorizontal: 16 },
})
