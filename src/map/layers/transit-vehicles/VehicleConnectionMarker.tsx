import { useState, type ComponentProps } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { buildPoint, type Position } from '@quillon/geometry/geoJson'

import { GlyphIconWrapper } from '@/design-system/icons/GlyphIconWrapper'
import { getTransitModeIcon } from '@/design-system/realtime/getTransitModeIcon'
import { Text } from '@/design-system/text/Text'
import { Shadows } from '@/design-system/theme/fixedStyles'
import { ThemeColors } from '@/design-system/theme/ThemeColors'

import { getLastSeenText } from './lastSeen'
import { SignalIcon } from './SignalIcon'
import { ImageMarkerAnimated } from '../../markers/ImageMarkerAnimated'
import { MarkerTypes } from '../../markers/MarkerTypes'

type Props = {
  coordinates: Position
  mode: Parameters<typeof getTransitModeIcon>[0]
  lastSeenTs?: number
  /** Adds a signal in the colour of the vehicle's punctuality. */
  realtimeState?: ComponentProps<typeof SignalIcon>['status']
  /** Of the mode's glyph. */
  size?: number
  /** Of the marker: `zIndex` says what it lies above. */
  style?: StyleProp<ViewStyle>
  innerContainerStyle?: StyleProp<ViewStyle>
}

const glyphMargin = 8
const labelHeight = 17

/** A bus or train on its way, with the age of its position. */
export function VehicleConnectionMarker({
  coordinates,
  mode,
  lastSeenTs,
  realtimeState,
  size = 16,
  style,
  innerContainerStyle,
}: Props) {
  const [isGliding, setIsGliding] = useState(false)
  const lastSeen = getLastSeenText(lastSeenTs)
  const circle = size + 2 * glyphMargin
  const height = circle + (lastSeen ? labelHeight : 0)
  return (
    <ImageMarkerAnimated
      // Phones draw a marker's body once for each name.
      name={`${MarkerTypes.VehicleMarker} ${lastSeen}`}
      testID={MarkerTypes.VehicleMarker}
      coordinate={buildPoint(...coordinates)}
      // The circle stands on the vehicle's place, and the text below it.
      anchor={{ x: 0.5, y: circle / 2 / height }}
      centerOffset={{ x: 0, y: (height - circle) / 2 }}
      tracksViewChanges={isGliding && realtimeState !== undefined}
      style={style}
      onAnimationStart={() => setIsGliding(true)}
      onAnimationEnd={() => setIsGliding(false)}
    >
      <View pointerEvents="none" style={[styles.column, innerContainerStyle]}>
        <View style={[styles.circle, { borderRadius: size * 2 }]}>
          <GlyphIconWrapper icon={getTransitModeIcon(mode)} size={size} />
          {realtimeState && (
            <SignalIcon status={realtimeState} isAnimating={isGliding} style={styles.signal} />
          )}
        </View>
        {lastSeen && <Text style={styles.lastSeen}>{lastSeen}</Text>}
      </View>
    </ImageMarkerAnimated>
  )
}

const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  circle: {
    padding: glyphMargin,
    backgroundColor: ThemeColors.backgroundPrimary,
    ...Shadows.default,
  },
  signal: { position: 'absolute', top: -3, right: -5 },
  lastSeen: {
    paddingVertical: 2,
    paddingHorizontal: 4,
    borderRadius: 8,
    fontSize: 10,
    lineHeight: 13,
    textAlign: 'center',
    backgroundColor: ThemeColors.backgroundPrimary,
  },
})
