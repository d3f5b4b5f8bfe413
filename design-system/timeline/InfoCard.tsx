/*
 * Draws a tinted box with an icon on the left and up to two texts stacked beside it. A missing or
 * empty title or details takes no room, gap included. The caller's style comes last and so wins
 * over the card's own.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { GlyphIconWrapper, type GlyphIcon } from '../icons/GlyphIconWrapper'
import { Text } from '../text/Text'
import { ThemeColors } from '../theme/ThemeColors'

type Props = { icon: GlyphIcon; title?: string; details?: string; style?: StyleProp<ViewStyle> }

/** Something to know before the ride. */
export const InfoCard = ({ icon, title, details, style }: Props) => (
  <View style={[styles.card, style]}>
    <GlyphIconWrapper icon={icon} size={16} style={styles.icon} scaleWithFont />
    <View style={styles.texts}>
      {title ? <Text variant="bodySmallBold">{title}</Text> : null}
      {details ? <Text variant="bodySmall">{details}</Text> : null}
    </View>
  </View>
)

/**
 * The texts take the width that the icon leaves, so long ones wrap inside the card.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: 8,
    padding: 16,
    borderRadius: 16,
    backgroundColor: ThemeColors.accentGreenLowContrast,
  },
  icon: { marginTop: 2 },
  texts: { flex: 1, gap: 4 },
})
