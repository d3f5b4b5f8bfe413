import { StyleSheet } from 'react-native'

import {
  FocusPreservedHapticPressable,
  type FocusPreservedHapticPressableProps,
} from '../pressables/FocusPreservedHapticPressable'
import type { DisabledByEitherName } from '../pressables/pressArea.types'
import { insetFocusRing } from '../theme/fixedStyles'
import { ThemeColors } from '../theme/ThemeColors'

export type TouchableListItemWrapperProps = FocusPreservedHapticPressableProps &
  DisabledByEitherName & { testPropertiesKey?: string }

/** A pressable row that others fill with content of their own. */
export const TouchableListItemWrapper = ({
  disabled,
  isDisabled = disabled,
  style,
  testPropertiesKey,
  ...rest
}: TouchableListItemWrapperProps) => (
  <FocusPreservedHapticPressable
    isDisabled={isDisabled}
    testID={testPropertiesKey}
    style={[styles.row, style]}
    {...rest}
  />
)

const styles = StyleSheet.create({
  row: { backgroundColor: ThemeColors.backgroundPrimary, ...insetFocusRing },
})
