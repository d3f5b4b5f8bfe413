/*
 * Draws the label's text for an input, or nothing at all when hideLabel is set.
 */
import { StyleSheet } from 'react-native'

import { Text, type TextProps } from '../text/Text'
import { ThemeColors } from '../theme/ThemeColors'

/**
 * The variant is left out because the component fixes it.
 */
export type InputLabelProps = Omit<TextProps, 'variant'> & {
  isDisabled?: boolean
  hideLabel?: boolean
}

/** What stands above an input. Screen readers hear it from the input itself. */
export const InputLabel = ({ isDisabled, hideLabel, style, ...rest }: InputLabelProps) =>
  hideLabel ? null : (
    <Text
      aria-hidden
      variant="bodyMedium"
      {...rest}
      style={[styles.label, style, isDisabled && styles.disabled]}
    />
  )

/**
 * The disabled colour is applied last, so it wins even over a caller's style.
 */
const styles = StyleSheet.create({
  label: { fontFamily: 'Inter-400', lineHeight: 20, color: ThemeColors.contentPrimary },
  disabled: { color: ThemeColors.contentTertiary },
})
