import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native'

import { GlyphIconWrapper } from '@/design-system/icons/GlyphIconWrapper'
import { HapticPressable } from '@/design-system/pressables/HapticPressable'
import { st } from '@/locales'

type Props = { onPress: () => void; style?: StyleProp<ViewStyle> }

export const SwapButton = ({ onPress, style }: Props) => (
  <HapticPressable
    aria-label={st.components.swapButton.accessibilityLabel()}
    hitSlop={4}
    onPress={onPress}
    style={[styles.button, style]}
  >
    <GlyphIconWrapper icon="sort-alt" size={20} />
  </HapticPressable>
)

const styles = StyleSheet.create({ button: { padding: 12, borderRadius: 8 } })
