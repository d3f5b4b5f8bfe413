import { StyleSheet } from 'react-native'

import { TextButton } from '@/design-system/buttons/TextButton'
import { ThemeColors } from '@/design-system/theme/ThemeColors'

/** Leads to the other kind of address that a code can be sent to. */
export const OtherWayButton = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <TextButton
    text={text}
    textVariant="bodyLarge"
    textStyle={styles.text}
    containerStyle={styles.button}
    onPress={onPress}
  />
)

const styles = StyleSheet.create({
  button: { justifyContent: 'center', paddingVertical: 18 },
  text: { textAlign: 'center', color: ThemeColors.accentBluePrimary },
})
