import {
  StyleSheet,
  View,
  type AccessibilityRole,
  type StyleProp,
  type ViewStyle,
} from 'react-native'

import { GlyphIconWrapper, type GlyphIconProps } from '../icons/GlyphIconWrapper'
import {
  FocusPreservedHapticPressable,
  type FocusPreservedHapticPressableProps,
} from '../pressables/FocusPreservedHapticPressable'
import { Text } from '../text/Text'
import { ThemeColors } from '../theme/ThemeColors'

export type OutlineButtonProps = {
  label: string
  subLabel?: string
  isDisabled?: boolean
  onPress?: FocusPreservedHapticPressableProps['onPress']
  leftIconProps?: GlyphIconProps
  /** Changes the chevron at the end. */
  rightIconProps?: Partial<GlyphIconProps>
  style?: StyleProp<ViewStyle>
  accessibilityRole?: AccessibilityRole
  accessibilityLabel?: string
}

/** Shows what is chosen and opens the choice. */
export function OutlineButton({
  label,
  subLabel,
  onPress,
  leftIconProps,
  rightIconProps,
  isDisabled = false,
  style,
  accessibilityRole,
  accessibilityLabel,
}: OutlineButtonProps) {
  const color = isDisabled ? 'interactivePrimaryDisabled' : 'contentPrimary'
  return (
    <FocusPreservedHapticPressable
      onPress={onPress}
      isDisabled={isDisabled}
      accessibilityRole={accessibilityRole}
      accessibilityLabel={accessibilityLabel}
      style={[styles.button, style]}
    >
      <View style={styles.start}>
        {leftIconProps && <GlyphIconWrapper {...leftIconProps} />}
        <View style={styles.texts}>
          {subLabel ? <Text variant="smSecondary">{subLabel}</Text> : null}
          <Text s18 color={color}>
            {label}
          </Text>
        </View>
      </View>
      <GlyphIconWrapper
        icon="chevron-down"
        size={16}
        color={ThemeColors[color]}
        {...rightIconProps}
      />
    </FocusPreservedHapticPressable>
  )
}

const styles = StyleSheet.create({
  button: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 16,
    borderWidth: 1,
    borderColor: ThemeColors.borderPrimary,
    borderRadius: 8,
  },
  start: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: 16 },
  texts: { flexShrink: 1, gap: 4 },
})
