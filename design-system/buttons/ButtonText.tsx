import { StyleSheet } from 'react-native'

import { sizes, variants, type ButtonSize, type ButtonVariant } from './buttonStyles'
import { Text, type TextProps } from '../text/Text'
import { ThemeColors } from '../theme/ThemeColors'

export type ButtonTextProps = Omit<TextProps, 'variant'> & {
  variant?: ButtonVariant
  size?: ButtonSize
  isDisabled?: boolean
}

/** A button's label, also where something else only looks like a button. */
export function ButtonText({
  variant = 'primary',
  size = 'large',
  isDisabled,
  style,
  ...rest
}: ButtonTextProps) {
  const { label, disabledLabel } = variants[variant]
  const color = ThemeColors[isDisabled ? disabledLabel : label]
  return <Text {...rest} style={[sizes[size].label, styles.withinButton, { color }, style]} />
}

// A browser would sooner let a long word leave the button than break it.
const styles = StyleSheet.create({ withinButton: { maxWidth: '100%' } })
