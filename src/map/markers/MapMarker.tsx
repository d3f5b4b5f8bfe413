/*
 * Looks up a marker type in a table that gives the body to draw and how it sits on the location,
 * then places it with `Marker`. Pins stand on their tip, the other bodies on their middle, and a
 * type without an entry gets a plain circle. The props for the look go on to the body, which takes
 * only what it needs: a pin, for instance, ignores `color` and `markerSize`.
 */
import { memo, useId, type ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import type { Point } from '@quillon/geometry/geoJson'

import { GlyphIconWrapper } from '@/design-system/icons/GlyphIconWrapper'
import { SvgIcon } from '@/design-system/icons/SvgIcon'
import { SvgIconWrapper } from '@/design-system/icons/SvgIconWrapper'
import { CustomColors } from '@/design-system/theme/fixedStyles'
import { ThemeColors } from '@/design-system/theme/ThemeColors'

import { BasicMapMarker } from './BasicMapMarker'
import { Marker, type MarkerProps } from './Marker'
import { MarkerTypes } from './MarkerTypes'

export const BASIC_MAP_MARKER_SIZE = 16

type Look = {
  /** Of the ring of a round marker. */
  color?: string
  /** The diameter of a round marker. */
  markerSize?: number
  markerStyle?: StyleProp<ViewStyle>
}

export type MapMarkerProps = Look & {
  location: Point
  markerType: MarkerTypes
  /** Of the marker itself: `zIndex` says what it lies above. */
  style?: StyleProp<ViewStyle>
  onPress?: () => void
}

const onItsMiddle = { anchor: { x: 0.5, y: 0.5 }, centerOffset: { x: 0, y: 0 } }
/**
 * The anchor is a fraction of the body's size, so y = 1 is its lower edge. The negative offset
 * points upwards.
 */
const onItsTip = { anchor: { x: 0.5, y: 1 }, centerOffset: { x: 0, y: -25 } }

const Circle = ({ color, markerSize = BASIC_MAP_MARKER_SIZE, markerStyle }: Look) => (
  <BasicMapMarker size={markerSize} color={color} style={markerStyle} />
)

/**
 * The caller's style comes last, so it can override the fading.
 */
const FadedCircle = ({ markerSize = BASIC_MAP_MARKER_SIZE, markerStyle }: Look) => (
  <BasicMapMarker
    size={markerSize}
    backgroundColor="transparent"
    style={[styles.faded, markerStyle]}
  />
)

/**
 * Runs once for each pin in `kinds`, when the module loads. Called during a render, it would give
 * React a new component type each time, and the body would be mounted anew.
 */
const pin = (icon: SvgIcon) =>
  function Pin({ markerStyle }: Look) {
    return <SvgIconWrapper icon={icon} widthFixed={40} heightFixed={56} style={markerStyle} />
  }

const BicycleSquare = () => (
  <View style={styles.touchArea}>
    <View style={styles.square}>
      <GlyphIconWrapper icon="bicycle" size={12} color="black" />
    </View>
  </View>
)

type Kind = Pick<MarkerProps, 'anchor' | 'centerOffset'> & { Body: (look: Look) => ReactNode }

const kinds: { readonly [Type in MarkerTypes]?: Kind } = {
  [MarkerTypes.StartMarker]: { ...onItsTip, Body: pin(SvgIcon.OriginMarker) },
  [MarkerTypes.EndMarker]: { ...onItsTip, Body: pin(SvgIcon.DestinationMarker) },
  [MarkerTypes.VehicleRentalStationPin]: {
    ...onItsTip,
    Body: pin(SvgIcon.VehicleRentalStationPin),
  },
  [MarkerTypes.VehicleRentalStation]: { ...onItsMiddle, Body: BicycleSquare },
  [MarkerTypes.PickupMarker]: { ...onItsMiddle, Body: Circle },
  [MarkerTypes.DropoffMarker]: { ...onItsMiddle, Body: Circle },
  [MarkerTypes.FixedLegMarker]: { ...onItsMiddle, Body: Circle },
  [MarkerTypes.TransparentMarker]: { ...onItsMiddle, Body: FadedCircle },
  [MarkerTypes.BasicMarker]: { ...onItsMiddle, Body: () => <BasicMapMarker size={8} /> },
}

/** A marker that looks as its kind does everywhere. */
export const MapMarker = memo(function MapMarker({
  location,
  markerType,
  style,
  onPress,
  color = ThemeColors.contentPrimary,
  ...look
}: MapMarkerProps) {
  // Part of the marker's key. A new `markerType` changes the key and so mounts a new marker, which
  // is needed because `Marker` draws its body only once by default.
  const id = useId()
  const kind = kinds[markerType]
  // `place` holds the anchor and the offset, without `Body`. In the fallback `kind` is undefined,
  // so such a marker gets no test ID.
  const { Body, ...place } = kind ?? { ...onItsMiddle, Body: Circle }
  return (
    <Marker
      key={`${id}-${markerType}`}
      {...place}
      testID={kind && markerType}
      name={markerType}
      coordinate={location}
      style={style}
      stopPropagation
      onPress={onPress}
    >
      <Body color={color} {...look} />
    </Marker>
  )
})

const styles = StyleSheet.create({
  faded: { opacity: 0.4 },
  touchArea: { padding: 12 },
  square: {
    width: 16,
    height: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 3,
    backgroundColor: CustomColors.rentalStationMarker,
  },
})
