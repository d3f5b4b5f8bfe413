/*
 * Draws a small glyph centred by height in a fixed box, for use in the slots of inputs.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native'

import { GlyphIconWrapper, type GlyphIcon } from '../icons/GlyphIconWrapper'
import { ThemeColors } from '../theme/ThemeColors'

export type InputIconProps = {
  icon: GlyphIcon
  style?: StyleProp<ViewStyle>
  /**
   * False greys the icon; true passes no colour, which leaves the choice to GlyphIconWrapper.
   */
  isInputInteractive: boolean
}

/** The icon in an input's slot; presses go through it. */
export const InputIcon = ({ icon, style, isInputInteractive }: InputIconProps) => (
  <GlyphIconWrapper
    icon={icon}
    size={16}
    color={isInputInteractive ? undefined : ThemeColors.contentSecondary}
    pointerEvents="none"
    style={[styles.box, style]}
  />
)

/**
 * TextInput also assumes 32 for a slot until it has measured it.
 */
const styles = StyleSheet.create({ box: { width: 32, height: 32, justifyContent: 'center' } })
