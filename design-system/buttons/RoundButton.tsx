import { StyleSheet } from 'react-native'

import { GlyphIconWrapper, type GlyphIcon } from '../icons/GlyphIconWrapper'
import {
  FocusPreservedHapticPressable,
  type FocusPreservedHapticPressableProps,
} from '../pressables/FocusPreservedHapticPressable'
import { Shadows } from '../theme/fixedStyles'
import { ThemeColors } from '../theme/ThemeColors'

export const BUTTON_DIAMETER = 44

export type RoundButtonProps = Omit<
  FocusPreservedHapticPressableProps,
  'children' | 'accessibilityLabel'
> & {
  icon: GlyphIcon
  /** An icon says nothing to who can't see it. */
  'aria-label': string
  iconColor?: string
}

/** Floats over a map or a picture. */
export const RoundButton = ({
  icon,
  iconColor = ThemeColors.backgroundInvertedPrimary,
  style,
  ...rest
}: RoundButtonProps) => (
  <FocusPreservedHapticPressable hitSlop={2} {...rest} style={[styles.button, style]}>
    <GlyphIconWrapper icon={icon} size={20} color={iconColor} />
  </FocusPreservedHapticPressable>
)

const styles = StyleSheet.create({
  button: {
    width: BUTTON_DIAMETER,
    height: BUTTON_DIAMETER,
    borderRadius: BUTTON_DIAMETER / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: ThemeColors.backgroundPrimary,
    ...Shadows.default,
  },
})
