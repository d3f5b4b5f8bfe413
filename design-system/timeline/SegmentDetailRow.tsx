/*
 * Draws an icon with a message beside it, or a shimmering bar in the message's place while that is
 * still loading. The icon stays in both states.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { GlyphIconWrapper, type GlyphIcon } from '../icons/GlyphIconWrapper'
import { AnimatedShimmer } from '../shimmer/AnimatedShimmer'
import { Text } from '../text/Text'

type Props = {
  icon: GlyphIcon
  message: string
  isLoading?: boolean
  style?: StyleProp<ViewStyle>
}

export const SegmentDetailRow = ({ icon, message, isLoading = false, style }: Props) => (
  <View style={[styles.row, style]}>
    <GlyphIconWrapper icon={icon} size={16} style={styles.icon} scaleWithFont />
    {isLoading ? (
      <AnimatedShimmer style={styles.placeholder} />
    ) : (
      <Text variant="bodySmall" flexShrink1>
        {message}
      </Text>
    )}
  </View>
)

/**
 * The icon's least width of 20 is more than its size of 16, so messages in stacked rows start at
 * the same place.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  icon: { minWidth: 20, alignItems: 'center', marginTop: 2 },
  placeholder: { width: 100, height: 20, borderRadius: 4 },
})
