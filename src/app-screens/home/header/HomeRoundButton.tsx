import { StyleSheet, View } from 'react-native'

import { RoundButton, type RoundButtonProps } from '@/design-system/buttons/RoundButton'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { ImpactStyle } from '@/device/haptics/types'

type Props = Pick<RoundButtonProps, 'icon' | 'onPress' | 'testID'> & {
  label: string
  /** Tells that something waits there. */
  showDot?: boolean
}

/** A button over the home map. */
export const HomeRoundButton = ({ label, showDot = false, testID, ...rest }: Props) => (
  <View>
    <RoundButton {...rest} aria-label={label} testID={testID} haptic={ImpactStyle.Light} />
    {showDot && <View pointerEvents="none" testID={`${testID}Dot`} style={styles.dot} />}
  </View>
)

const styles = StyleSheet.create({
  dot: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 12,
    height: 12,
    borderRadius: 6,
    backgroundColor: ThemeColors.negativePrimary,
  },
})
