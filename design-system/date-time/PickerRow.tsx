/*
 * Draws one labelled row with the current pick and passes a press on to its owner. It holds no
 * state: texts and handler come in as props, and the label and spoken text also go through
 * controlRoles to the pressable.
 */
import { StyleSheet, View } from 'react-native'

import { controlRoles } from '../accessibility/controlRoles'
import { HapticPressable } from '../pressables/HapticPressable'
import { Text } from '../text/Text'
import { ThemeColors } from '../theme/ThemeColors'

export type PickerRowProps = {
  label: string
  text: string
  /**
   * Falls back to text when left out, so it is needed only where the spoken form differs from the
   * drawn one.
   */
  spokenText?: string
  isDisabled?: boolean
  onPress?: () => void
}

/** What is picked now; a press opens the dialog that changes it. */
export const PickerRow = ({
  label,
  text,
  spokenText = text,
  isDisabled,
  onPress,
}: PickerRowProps) => (
  <View style={styles.wrapper}>
    <HapticPressable
      {...controlRoles.spokenValue(label, spokenText)}
      isDisabled={isDisabled}
      onPress={onPress}
      style={styles.row}
    >
      <Text variant="smSecondary" pb4>
        {label}
      </Text>
      <Text>{text}</Text>
    </HapticPressable>
  </View>
)

const styles = StyleSheet.create({
  wrapper: { marginBottom: 12 },
  row: {
    minHeight: 48,
    marginVertical: 8,
    paddingBottom: 4,
    borderBottomWidth: 1,
    borderBottomColor: ThemeColors.borderPrimary,
    borderRadius: 4,
  },
})
