import { useState, type ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import type { FarePass } from '@quillon/api-client/records/farePass'

import { GradientView } from '@/design-system/layout/GradientView'
import { Text } from '@/design-system/text/Text'

import { getPassGradient, getPassInk } from './passColor'

const aspectRatio = 1.75

type Props = Pick<FarePass, 'name' | 'description' | 'color'> & {
  children?: ReactNode
  style?: StyleProp<ViewStyle>
}

/** A pass as a card in its own colour, which grows with enlarged texts. */
export function FarePassCard({ name, description, color, children, style }: Props) {
  const [width, setWidth] = useState(0)
  const ink = { color: getPassInk(color) }
  return (
    <GradientView
      colors={getPassGradient(color)}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={[styles.card, { minHeight: width / aspectRatio }, style]}
    >
      <View style={styles.texts}>
        <Text variant="headingSmall" style={ink}>
          {name}
        </Text>
        <Text variant="bodyMedium" style={ink}>
          {description}
        </Text>
      </View>
      {children}
    </GradientView>
  )
}

const styles = StyleSheet.create({
  card: {
    width: '100%',
    justifyContent: 'space-between',
    gap: 16,
    padding: 16,
    borderRadius: 16,
    overflow: 'hidden',
  },
  texts: { gap: 4 },
})
