import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { NavigationScreenHeaderButton } from './NavigationScreenHeaderButton'
import { NavigationScreenTitle } from './NavigationScreenTitle'
import { ThemeColors } from '../theme/ThemeColors'

export const NAVIGATION_HEADER_HEIGHT = 65

export type NavigationSubscreenHeaderProps = {
  title?: string
  isDismissable?: boolean
  onBack?: () => void
  showCloseButton?: boolean
  hideBorder?: boolean
  containerStyle?: StyleProp<ViewStyle>
  backButtonStyle?: StyleProp<ViewStyle>
}

/** The fixed top row of screens without a large title. */
export const NavigationSubscreenHeader = ({
  title,
  isDismissable = true,
  onBack,
  showCloseButton,
  hideBorder = false,
  containerStyle,
  backButtonStyle,
}: NavigationSubscreenHeaderProps) => (
  <View style={[styles.row, !hideBorder && styles.border, containerStyle]}>
    {isDismissable && (
      <View style={styles.button}>
        <NavigationScreenHeaderButton
          onBack={onBack}
          showCloseButton={showCloseButton}
          buttonStyle={backButtonStyle}
        />
      </View>
    )}
    <NavigationScreenTitle title={title} />
  </View>
)

const styles = StyleSheet.create({
  row: {
    minHeight: 55,
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 10,
    backgroundColor: ThemeColors.backgroundPrimary,
  },
  border: { borderBottomWidth: 1, borderBottomColor: ThemeColors.borderPrimary },
  button: { position: 'absolute', left: 0, zIndex: 1 },
})
