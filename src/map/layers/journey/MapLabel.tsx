/*
 * Draws a small card with a header and, if given, a second line and a round picture, pinned to a
 * point on the map. The current map region decides on which side of the point the card lies, and
 * this side sets both the marker's anchor and the corner that is left square.
 */
import { Image, StyleSheet, View } from 'react-native'

import type { Point } from '@quillon/geometry/geoJson'

import { Text } from '@/design-system/text/Text'
import { Shadows } from '@/design-system/theme/fixedStyles'
import { ThemeColors } from '@/design-system/theme/ThemeColors'

import { calculateLabelPosition } from '../../camera/labels'
import { LabelPosition } from '../../camera/mapConstants'
import { useMapRegion } from '../../layout/useMapRegion'
import { Marker } from '../../markers/Marker'
import { MarkerTypes } from '../../markers/MarkerTypes'

type Props = { location: Point; header: string; subHeader?: string; image?: string }

/** Says what a point is, on the side where the map has room. */
export function MapLabel({ location, header, subHeader, image }: Props) {
  // Both values must come from the same call, or the square corner would not be the one at the
  // point. The position is also the marker's key, so that a label that changes sides is mounted
  // anew with its new anchor.
  const { position, offset } = calculateLabelPosition(location, useMapRegion().region)
  return (
    <Marker
      key={position}
      name={MarkerTypes.StartLabel}
      testID={MarkerTypes.StartLabel}
      coordinate={location}
      anchor={offset}
      zIndex={99}
      stopPropagation
    >
      <View style={[styles.label, cornersAtPoint[position]]}>
        {image ? <Image source={{ uri: image }} style={styles.image} /> : null}
        <View style={styles.texts}>
          <Text variant="bodySmall">{header}</Text>
          {subHeader ? (
            <Text variant="bodyXSmall" color="contentSecondary">
              {subHeader}
            </Text>
          ) : null}
        </View>
      </View>
    </Marker>
  )
}

/** The corner that touches the point is square. */
const cornersAtPoint = {
  [LabelPosition.BottomLeft]: { borderTopRightRadius: 0 },
  [LabelPosition.BottomRight]: { borderTopLeftRadius: 0 },
  [LabelPosition.TopLeft]: { borderBottomRightRadius: 0 },
  [LabelPosition.TopRight]: { borderBottomLeftRadius: 0 },
}

/**
 * With a picture the texts get 200 - 16 padding - 24 picture - 8 gap = 152, less than their own
 * limit of 160, so that flexShrink has to let them give way.
 */
const styles = StyleSheet.create({
  label: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minWidth: 120,
    maxWidth: 200,
    padding: 8,
    borderRadius: 8,
    backgroundColor: ThemeColors.backgroundPrimary,
    ...Shadows.default,
  },
  texts: { flexShrink: 1, maxWidth: 160 },
  image: { width: 24, height: 24, borderRadius: 12 },
})
