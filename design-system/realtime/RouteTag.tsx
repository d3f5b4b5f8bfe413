import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { getTransitModeIcon } from './getTransitModeIcon'
import { DEFAULT_BACKGROUND_COLORS_FOR_DEFAULT_BORDER, getRouteTextColor } from './routeColors'
import { GlyphIconWrapper } from '../icons/GlyphIconWrapper'
import { Text } from '../text/Text'
import { applyColor } from '../theme/applyColor'
import { ThemeColors } from '../theme/ThemeColors'

type Props = {
  name: string
  mode?: Parameters<typeof getTransitModeIcon>[0]
  /** As feeds have them, with or without "#". */
  color?: string | null
  textColor?: string | null
  style?: StyleProp<ViewStyle>
}

/** A bus or train line as its vehicles show it. */
export function RouteTag({ name, mode, color, textColor, style }: Props) {
  const background = applyColor(color, 'transparent')
  const text = getRouteTextColor(applyColor(textColor, ''), background)
  const hasEdge = !DEFAULT_BACKGROUND_COLORS_FOR_DEFAULT_BORDER.includes(background)
  const borderColor = hasEdge ? background : ThemeColors.borderSecondary
  return (
    <View style={[styles.tag, { backgroundColor: background, borderColor }, style]}>
      <GlyphIconWrapper icon={getTransitModeIcon(mode)} size={16} color={text} />
      <Text flexShrink1 style={{ color: text }}>
        {name}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 4,
    paddingVertical: 2,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: 8,
  },
})
