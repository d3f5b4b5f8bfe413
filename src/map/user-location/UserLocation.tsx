import { reaction } from 'mobx'
import { memo, useEffect } from 'react'

import { buildPoint } from '@quillon/geometry/geoJson'

import type { MapInstance } from '@/device/map-view/types'

import { UserAnimatedMarker } from './UserAnimatedMarker'
import { MapController } from '../camera/MapController'
import { findRider } from '../location/findRider'
import { useCurrentHeadingWatcher } from '../location/useCurrentHeadingWatcher'
import { useCurrentLocation } from '../location/useCurrentLocation'

const followingMilliseconds = 400

type Props = { map: MapInstance | null; size?: number; followUserLocation?: boolean }

/** Draws the rider's position, and keeps the camera on it when asked to. */
export function UserLocation({ map, size, followUserLocation = false }: Props) {
  useEffect(() => {
    if (!followUserLocation) return
    const controller = new MapController(map)
    return reaction(
      findRider,
      (position) => position && controller.fitToPoint(position.coords, followingMilliseconds),
      { fireImmediately: true },
    )
  }, [followUserLocation, map])
  return <RiderMarker size={size} />
}

/** Stays as it is while the camera begins or ends to follow. */
const RiderMarker = memo(function RiderMarker({ size }: Pick<Props, 'size'>) {
  const { currentLocation } = useCurrentLocation()
  const { currentHeading, isHeadingAvailable } = useCurrentHeadingWatcher()
  if (!currentLocation) return null
  const { longitude, latitude } = currentLocation.coords
  return (
    <UserAnimatedMarker
      coordinate={buildPoint(longitude, latitude)}
      heading={isHeadingAvailable ? currentHeading : undefined}
      size={size}
    />
  )
})
