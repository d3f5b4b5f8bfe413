/*
 * Draws a pressable row on the primary background, with the caller's style laid over its own.
 * Remaining props are spread last, so a `testID` among them wins over `testPropertiesKey`, and the
 * focus ring is inset by the row's base style.
 */
import { StyleSheet } from 'react-native'

import {
  FocusPreservedHapticPressable,
  type FocusPreservedHapticPressableProps,
} from '../pressables/FocusPreservedHapticPressable'
import { insetFocusRing } from '../theme/fixedStyles'
import { ThemeColors } from '../theme/ThemeColors'

export type TouchableListItemWrapperProps = FocusPreservedHapticPressableProps & {
  testPropertiesKey?: string
}

/** A pressable row that others fill with content of their own. */
export const TouchableListItemWrapper = ({
  style,
  testPropertiesKey,
  ...rest
}: TouchableListItemWrapperProps) => (
  <FocusPreservedHapticPressable testID={testPropertiesKey} style={[styles.row, style]} {...rest} />
)

const styles = StyleSheet.create({
  row: { backgroundColor: ThemeColors.backgroundPrimary, ...insetFocusRing },
})
