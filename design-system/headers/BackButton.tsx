import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'

import { routeBack } from '@/app-core/routing/navigation'
import { ImpactStyle } from '@/device/haptics/types'
import { st } from '@/locales'

import { useAccessibilityDelay } from '../accessibility/useAccessibilityDelay'
import { GlyphIconWrapper, type GlyphIcon } from '../icons/GlyphIconWrapper'
import {
  FocusPreservedHapticPressable,
  type FocusPreservedHapticPressableProps,
} from '../pressables/FocusPreservedHapticPressable'
import { Shadows } from '../theme/fixedStyles'
import { ThemeColors } from '../theme/ThemeColors'

export type BackButtonProps = Pick<
  FocusPreservedHapticPressableProps,
  'haptic' | 'hitSlop' | 'id' | 'accessibilityHint' | 'testID'
> & {
  onPress?: () => void
  icon?: GlyphIcon
  size?: number
  /** Without a shadow. */
  flat?: boolean
  /** As large as its content rather than round. */
  square?: boolean
  containerStyles?: StyleProp<ViewStyle>
  buttonStyle?: StyleProp<ViewStyle>
  iconStyle?: StyleProp<TextStyle>
  shouldPreserveFocus?: boolean
}

/** Leaves the screen; floats over a map or stands in a header. */
export function BackButton({
  onPress = routeBack,
  icon = 'chevron-left',
  size = 16,
  flat = false,
  square = false,
  containerStyles,
  buttonStyle,
  iconStyle,
  shouldPreserveFocus = false,
  accessibilityHint = st.common.accessibilityBackButtonHint(),
  haptic = ImpactStyle.Light,
  testID = 'back-button',
  hitSlop = square ? undefined : 2,
  ...rest
}: BackButtonProps) {
  const isSettled = useAccessibilityDelay()
  return (
    // On the view around the button, as `aria-hidden` on an iPhone hides an element's children but
    // not itself.
    <View
      aria-hidden={!isSettled}
      pointerEvents="box-none"
      style={[styles.container, containerStyles]}
    >
      <FocusPreservedHapticPressable
        {...rest}
        aria-label={st.common.accessibilityBackButton()}
        accessibilityHint={accessibilityHint}
        haptic={haptic}
        testID={testID}
        hitSlop={hitSlop}
        preserveFocus={shouldPreserveFocus}
        onPress={() => onPress()}
        style={[styles.button, !flat && Shadows.default, !square && styles.round, buttonStyle]}
      >
        <GlyphIconWrapper icon={icon} size={size} iconStyle={iconStyle} />
      </FocusPreservedHapticPressable>
    </View>
  )
}

const styles = StyleSheet.create({
  container: { zIndex: 1, width: 70, marginTop: 44, paddingLeft: 8, paddingBottom: 15 },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    padding: 12,
    borderRadius: 8,
    backgroundColor: ThemeColors.backgroundPrimary,
  },
  round: { width: 44, height: 44, borderRadius: 22 },
})
