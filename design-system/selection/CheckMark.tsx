import { StyleSheet, View } from 'react-native'

import { GlyphIconWrapper } from '../icons/GlyphIconWrapper'
import { ThemeColors } from '../theme/ThemeColors'

/** The square of a check box, ticked or not. What it belongs to takes the press and tells the state. */
export const CheckMark = ({ selected }: { selected: boolean }) => (
  <View aria-hidden style={[styles.box, selected && styles.selected]}>
    {selected && (
      <GlyphIconWrapper icon="check" size={16} color={ThemeColors.contentInvertedPrimary} />
    )}
  </View>
)

const styles = StyleSheet.create({
  box: {
    width: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: ThemeColors.contentPrimary,
    borderRadius: 4,
  },
  selected: {
    borderColor: ThemeColors.interactivePrimary,
    backgroundColor: ThemeColors.interactivePrimary,
  },
})
