import {
  StyleSheet,
  View,
  type GestureResponderEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native'

import { ImpactStyle } from '@/device/haptics/types'

import {
  baseSizeStyles,
  sizes,
  spinnerSizes,
  variants,
  type ButtonSize,
  type ButtonVariant,
} from './buttonStyles'
import { ButtonText } from './ButtonText'
import { HapticsHelper } from '../pressables/HapticsHelper'
import { PressArea } from '../pressables/PressArea'
import type { PressAreaProps } from '../pressables/pressArea.types'
import { Spinner } from '../states/Spinner'
import { ThemeColors } from '../theme/ThemeColors'

export type ButtonProps = Omit<PressAreaProps, 'colors' | 'isBusy'> & {
  /** The label; without it the children show. */
  text?: string
  variant?: ButtonVariant
  size?: ButtonSize
  isLoading?: boolean
  haptic?: ImpactStyle | null
  textContainerStyles?: StyleProp<ViewStyle>
}

/** The standard call to action. While loading it keeps its size and takes no presses. */
export function Button({
  text,
  children,
  variant = 'primary',
  size = 'large',
  isDisabled = false,
  isLoading = false,
  haptic = ImpactStyle.Medium,
  style,
  textContainerStyles,
  onPressIn,
  ...rest
}: ButtonProps) {
  const { background, pressed, disabled, label } = variants[variant]
  const colors: PressAreaProps['colors'] = isDisabled
    ? [ThemeColors[disabled], ThemeColors[disabled]]
    : [ThemeColors[background], ThemeColors[pressed]]

  return (
    <PressArea
      accessibilityRole="button"
      hitSlop={size === 'small' ? 4 : undefined}
      {...rest}
      isDisabled={isDisabled}
      isBusy={isLoading}
      colors={colors}
      onPressIn={(event: GestureResponderEvent) => {
        HapticsHelper.impact(haptic)
        onPressIn?.(event)
      }}
      style={[styles.button, sizes[size].button, style]}
    >
      {isLoading && (
        <Spinner
          size={spinnerSizes[size]}
          color={ThemeColors[label]}
          style={StyleSheet.absoluteFill}
        />
      )}
      <View
        aria-hidden={isLoading}
        style={[styles.content, textContainerStyles, isLoading && styles.hidden]}
      >
        {text ? (
          <ButtonText variant={variant} size={size} isDisabled={isDisabled} textCenter>
            {text}
          </ButtonText>
        ) : (
          children
        )}
      </View>
    </PressArea>
  )
}

const styles = StyleSheet.create({
  button: { ...baseSizeStyles, outlineOffset: 4 },
  content: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', flexShrink: 1 },
  hidden: { opacity: 0 },
})
