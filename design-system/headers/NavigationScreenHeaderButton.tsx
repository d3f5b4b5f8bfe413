import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'

import { BackButton } from './BackButton'
import { insetFocusRing } from '../theme/fixedStyles'

export type NavigationScreenHeaderButtonProps = {
  id?: string
  showCloseButton?: boolean
  onBack?: () => void
  style?: StyleProp<ViewStyle>
  iconStyle?: StyleProp<TextStyle>
  buttonStyle?: StyleProp<ViewStyle>
}

/** The back or close button in a screen's header. */
export const NavigationScreenHeaderButton = ({
  id,
  showCloseButton = false,
  onBack,
  style,
  iconStyle,
  buttonStyle,
}: NavigationScreenHeaderButtonProps) => (
  <BackButton
    id={id}
    onPress={onBack}
    flat
    square
    icon={showCloseButton ? 'xmark' : 'chevron-left'}
    size={showCloseButton ? 24 : 18}
    // At the screen's edge it can only grow to the other side.
    hitSlop={showCloseButton ? 12 : { top: 4, right: 14, bottom: 4 }}
    containerStyles={[styles.container, style]}
    buttonStyle={[showCloseButton ? styles.close : styles.back, buttonStyle]}
    iconStyle={iconStyle}
  />
)

const styles = StyleSheet.create({
  container: { width: 'auto', marginTop: 0, paddingLeft: 0, paddingBottom: 0 },
  back: { borderRadius: 22, ...insetFocusRing },
  close: { borderRadius: 8, paddingLeft: 17, ...insetFocusRing },
})
