import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { getRouteColor, getRouteTextColor } from '../realtime/routeColors'
import { Text } from '../text/Text'
import { applyColor } from '../theme/applyColor'

type Props = {
  text: string
  /** With or without "#", as transit data has them. */
  backgroundColor?: string | null
  textColor?: string | null
  style?: StyleProp<ViewStyle>
}

/** The name of a line or a service, in its colours. */
export function ShortNameBadge({ text, backgroundColor, textColor, style }: Props) {
  const background = getRouteColor(backgroundColor)
  return (
    <View style={[styles.badge, { backgroundColor: background }, style]}>
      <Text
        variant="bodySmall"
        style={{ color: getRouteTextColor(applyColor(textColor, ''), background) }}
      >
        {text}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  badge: { flexShrink: 1, paddingHorizontal: 8, paddingVertical: 2, borderRadius: 4 },
})
