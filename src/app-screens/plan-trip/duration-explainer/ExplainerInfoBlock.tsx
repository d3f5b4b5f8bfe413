import { StyleSheet, View } from 'react-native'

import { GlyphIconWrapper, type GlyphIcon } from '@/design-system/icons/GlyphIconWrapper'
import { Text } from '@/design-system/text/Text'
import { ThemeColors } from '@/design-system/theme/ThemeColors'

type Props = { label: string; description: string; icon: GlyphIcon }

export const ExplainerInfoBlock = ({ label, description, icon }: Props) => (
  <View style={styles.block}>
    <GlyphIconWrapper
      icon={icon}
      size={24}
      color={ThemeColors.interactivePrimary}
      style={styles.icon}
    />
    <View style={styles.texts}>
      <Text variant="bodyMediumBold">{label}</Text>
      <Text variant="bodyMedium">{description}</Text>
    </View>
  </View>
)

const styles = StyleSheet.create({
  block: { flexDirection: 'row', gap: 16 },
  // The glyphs differ in width.
  icon: { width: 32, alignItems: 'center' },
  texts: { flex: 1 },
})
