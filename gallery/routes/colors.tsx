/*
 * Shows the theme's colour tokens as rows, each with a small swatch beside the token's name. The
 * list is worked out once, when the module loads, and the page only maps over it.
 */
import { StyleSheet, View } from 'react-native'

import { Text } from '@/design-system/text/Text'
import { ThemeColors } from '@/design-system/theme/ThemeColors'

import { GalleryPage } from '../parts/GalleryPage'
import { Section } from '../parts/Section'

/**
 * Keeps a token only if its value starts with "#", so one written as 'rgba(0, 0, 0, 0.5)' would
 * get no row.
 */
const colors = Object.entries(ThemeColors).filter(([, color]) => color.startsWith('#'))

export default function Colors() {
  return (
    <GalleryPage title="Colours">
      <Section title="Tokens">
        {colors.map(([token, color]) => (
          <View key={token} style={styles.row}>
            <View style={[styles.sample, { backgroundColor: color }]} />
            <Text variant="bodySmall" flexShrink1>
              {token}
            </Text>
          </View>
        ))}
      </Section>
    </GalleryPage>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  sample: {
    width: 48,
    height: 24,
    borderRadius: 6,
    borderWidth: 1,
    borderColor: ThemeColors.borderSecondary,
  },
})
