import { Image, StyleSheet, View, type ViewProps } from 'react-native'

import { LegMode } from '@quillon/api-client/vocabulary/journey'

import type { TimelineLeg } from '@/app-screens/booked-trips/rules/TimelineJourney'
import { GlyphIconWrapper } from '@/design-system/icons/GlyphIconWrapper'
import { getTransitModeIcon } from '@/design-system/realtime/getTransitModeIcon'
import { getRouteColor, getRouteTextColor } from '@/design-system/realtime/routeColors'
import { ThemeColors } from '@/design-system/theme/ThemeColors'

type Props = ViewProps & {
  leg: TimelineLeg
  /** Of the glyph; one that can be read on the route's colour unless given. */
  iconColor?: string
  iconBackgroundColor?: string
  size?: number
  rounded?: boolean
}

/** What carries the rider on a leg: the service's own picture, or a glyph on the route's colour. */
export function LegIcon({
  leg,
  iconColor,
  iconBackgroundColor,
  size = 16,
  rounded = false,
  style,
  ...rest
}: Props) {
  const length = rounded ? size : size + 4
  const frame = { minWidth: length, minHeight: length, borderRadius: rounded ? size : 4 }

  if (leg.mode === LegMode.OnDemand) {
    const uri = leg.serviceBrand.photoUrl?.trim()
    if (!uri) return null
    return (
      <View {...rest} style={[styles.frame, styles.picture, frame, style]}>
        <Image source={{ uri }} style={{ width: size, height: size }} resizeMode="contain" />
      </View>
    )
  }

  const routeColor = getRouteColor(leg.routeColor)
  const backgroundColor = iconBackgroundColor ?? routeColor
  return (
    <View {...rest} style={[styles.frame, frame, { backgroundColor }, style]}>
      <GlyphIconWrapper
        icon={getTransitModeIcon(leg.mode)}
        size={size}
        color={iconColor ?? getRouteTextColor(null, routeColor)}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  frame: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  picture: { borderWidth: 1, borderColor: ThemeColors.borderPrimary },
})
