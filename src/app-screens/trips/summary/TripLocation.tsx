import { StyleSheet, View } from 'react-native'

import { GlyphIconWrapper } from '@/design-system/icons/GlyphIconWrapper'
import { Text } from '@/design-system/text/Text'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { st } from '@/locales'

type Props = { address: string; isOrigin: boolean }

/** One end of a trip. */
export function TripLocation({ address, isOrigin }: Props) {
  const { pickupDescription, dropoffDescription } = st.components.journey
  return (
    <View
      accessible
      accessibilityLabel={
        isOrigin
          ? pickupDescription({ pickupLocation: address })
          : dropoffDescription({ dropoffLocation: address })
      }
      style={styles.row}
    >
      <GlyphIconWrapper
        icon={isOrigin ? 'circle' : 'square'}
        size={10}
        scaleWithFont
        color={ThemeColors[isOrigin ? 'accentBluePrimary' : 'accentRedPrimary']}
      />
      <Text color="contentSecondary" style={styles.address}>
        {address}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  address: { flexShrink: 1 },
})
