/*
 * Draws an input's border as a layer of its own over the children, not as a border of the
 * container. So the width can go from 1 to 3 without moving what is inside. The layer lets touches
 * through to the children, and its colour and width are worked out from the same four flags.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import type { ThemeColorToken } from '@quillon/design-tokens/tokenNames'

import { TransitionView } from '../motion/TransitionView'
import { ThemeColors } from '../theme/ThemeColors'

export type InputBorderProps = {
  children?: ReactNode
  style?: StyleProp<ViewStyle>
  borderStyle?: StyleProp<ViewStyle>
  isFocused?: boolean
  hasError?: boolean
  isDisabled?: boolean
  isReadOnly?: boolean
  /**
   * Sets the transition to 0 ms; the border still changes, but at once.
   */
  disableAnimation?: boolean
  /**
   * Goes to the outer view; the border layer gets it with a prefix, so 'name' gives 'border-name'.
   */
  testID?: string
}

/**
 * The order matters: an error outranks everything, and a disabled or read-only input doesn't show
 * its focus.
 */
export function getBorderColor(
  isFocused: boolean,
  hasError: boolean,
  isDisabled: boolean,
  isReadOnly: boolean,
): ThemeColorToken {
  if (hasError) return 'negativePrimary'
  if (isDisabled || isReadOnly) return 'borderPrimary'
  return isFocused ? 'accentBluePrimary' : 'borderSecondary'
}

/** The border that every input wears; its colour and width tell the input's state. */
export function InputBorder({
  children,
  style,
  borderStyle,
  isFocused = false,
  hasError = false,
  isDisabled = false,
  isReadOnly = false,
  disableAnimation = false,
  testID,
}: InputBorderProps) {
  // A disabled input with an error is therefore red but thin: 'negativePrimary' at a width of 1.
  const isStrong = (isFocused || hasError) && !isDisabled && !isReadOnly
  return (
    <View testID={testID} style={style}>
      <TransitionView
        property={['borderColor', 'borderWidth']}
        duration={disableAnimation ? 0 : 200}
        pointerEvents="none"
        testID={testID && `border-${testID}`}
        style={[
          styles.border,
          borderStyle,
          {
            borderColor: ThemeColors[getBorderColor(isFocused, hasError, isDisabled, isReadOnly)],
            borderWidth: isStrong ? 3 : 1,
          },
        ]}
      />
      {children}
    </View>
  )
}

/**
 * The zIndex keeps the border above children that fill the whole box.
 */
const styles = StyleSheet.create({
  border: { ...StyleSheet.absoluteFill, zIndex: 1, borderRadius: 12 },
})
