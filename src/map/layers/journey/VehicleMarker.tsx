/*
 * Draws the vehicle's icon at its last known location, turned to its bearing, and reports when the
 * marker's animation has ended.
 */
import type { StyleProp, ViewStyle } from 'react-native'

import type { RequestVehicleLocation } from '@quillon/api-client/client/requests'

import { SvgIcon } from '@/design-system/icons/SvgIcon'
import { SvgIconWrapper } from '@/design-system/icons/SvgIconWrapper'

import { ImageMarkerAnimated } from '../../markers/ImageMarkerAnimated'
import { MarkerTypes } from '../../markers/MarkerTypes'

type Props = {
  vehicleLocation: RequestVehicleLocation | undefined
  onVehicleAnimationEnd?: () => void
  style?: StyleProp<ViewStyle>
}

/**
 * As a fraction of the icon's size, so that its centre lies on the location and it turns about
 * that point.
 */
const middle = { x: 0.5, y: 0.5 }

/** The vehicle as it drives. One that doesn't tell where it heads isn't drawn. */
export function VehicleMarker({ vehicleLocation, onVehicleAnimationEnd, style }: Props) {
  const { location, bearing } = vehicleLocation ?? {}
  // The type is checked rather than the truth of the value, because a bearing of 0 is a valid
  // heading and must be drawn.
  if (!location || typeof bearing !== 'number') return null
  return (
    <ImageMarkerAnimated
      name={MarkerTypes.VehicleMarker}
      testID={MarkerTypes.VehicleMarker}
      coordinate={location}
      rotation={bearing}
      anchor={middle}
      style={style}
      onAnimationEnd={onVehicleAnimationEnd}
    >
      <SvgIconWrapper icon={SvgIcon.Vehicle} widthFixed={40} heightFixed={40} />
    </ImageMarkerAnimated>
  )
}
