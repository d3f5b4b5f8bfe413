import { memo, useEffect } from 'react'

import { buildPoint } from '@quillon/geometry/geoJson'

import type { MapInstance } from '@/device/map-view/types'

import { UserAnimatedMarker } from './UserAnimatedMarker'
import { MapController } from '../camera/MapController'
import { useCurrentHeadingWatcher } from '../location/useCurrentHeadingWatcher'
import { useCurrentLocation } from '../location/useCurrentLocation'

const followingMilliseconds = 400

type Props = { map: MapInstance | null; size?: number; followUserLocation?: boolean }

/** Draws the rider's position, and keeps the camera on it when asked to. */
export const UserLocation = memo(function UserLocation({
  map,
  size,
  followUserLocation = false,
}: Props) {
  const { currentLocation } = useCurrentLocation()
  const { currentHeading, isHeadingAvailable } = useCurrentHeadingWatcher()

  useEffect(() => {
    if (!followUserLocation || !currentLocation) return
    new MapController(map).fitToPoint(currentLocation.coords, followingMilliseconds)
  }, [followUserLocation, currentLocation, map])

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
