import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native'

import { GlyphIconWrapper, type GlyphIcon } from '@/design-system/icons/GlyphIconWrapper'
import { Text } from '@/design-system/text/Text'
import { ThemeColors } from '@/design-system/theme/ThemeColors'

type Props = {
  text: string
  icon?: GlyphIcon | ''
  iconColor?: string
  textStyle?: StyleProp<TextStyle>
}

/** What a rider must know before taking an option. */
export const TripOptionWarning = ({
  text,
  icon = 'info-circle',
  iconColor = ThemeColors.warningPrimary,
  textStyle,
}: Props) => (
  <View style={styles.row}>
    {icon && <GlyphIconWrapper icon={icon} size={16} color={iconColor} />}
    <Text variant="bodySmall" style={[styles.text, textStyle]}>
      {text}
    </Text>
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flexShrink: 1 },
})
