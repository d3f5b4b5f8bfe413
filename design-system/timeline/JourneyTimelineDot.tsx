/*
 * Draws one of two shapes: a hollow ring for the stop types, or a disc that holds an icon or a
 * picture. JourneyTimelineSegment places it in a rail as wide as the disc.
 */
import { Image, StyleSheet, View } from 'react-native'

import { GlyphIconWrapper, type GlyphIcon } from '../icons/GlyphIconWrapper'
import { getRouteTextColor } from '../realtime/routeColors'
import { ThemeColors } from '../theme/ThemeColors'

type Disc = { color?: string }
export type JourneyTimelineMarker =
  | ({ type: 'icon'; icon: GlyphIcon; iconColor?: string } & Disc)
  | ({ type: 'image'; imageUrl?: string | null } & Disc)
  | { type: 'stop' }
  | { type: 'inlineStop' }

/** Marks a place on the line of a trip. */
export function JourneyTimelineDot(marker: JourneyTimelineMarker) {
  // Past this return only the two disc types remain, which is why color can be read below.
  if (marker.type === 'stop' || marker.type === 'inlineStop') {
    return <View style={[styles.ring, marker.type === 'inlineStop' && styles.smallRing]} />
  }
  const { color } = marker
  // Without a colour, the null leaves the background from the style sheet in place.
  const disc = [styles.disc, color ? { backgroundColor: color } : null]
  if (marker.type === 'image') {
    return (
      <View style={disc}>
        {marker.imageUrl ? (
          <Image source={{ uri: marker.imageUrl }} resizeMode="cover" style={styles.picture} />
        ) : null}
      </View>
    )
  }
  // An icon colour that was given wins; otherwise one is derived from the disc's colour so that it
  // suits it.
  return (
    <View style={disc}>
      <GlyphIconWrapper
        icon={marker.icon}
        size={16}
        color={marker.iconColor ?? (color ? getRouteTextColor(null, color) : undefined)}
      />
    </View>
  )
}

/**
 * The segment's top margin for a stop counts on half of the ring's 16, so change both together.
 */
const styles = StyleSheet.create({
  disc: {
    width: 32,
    height: 32,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: ThemeColors.backgroundTertiary,
  },
  picture: { width: '100%', height: '100%' },
  ring: {
    width: 16,
    height: 16,
    borderRadius: 8,
    borderWidth: 2,
    borderColor: ThemeColors.contentPrimary,
    backgroundColor: ThemeColors.backgroundPrimary,
  },
  smallRing: { width: 8, height: 8 },
})
