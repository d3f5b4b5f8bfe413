import { useEffect, useRef, useState } from 'react'
import { StyleSheet } from 'react-native'

import { TransitionView } from '@/design-system/motion/TransitionView'
import { HapticsHelper } from '@/design-system/pressables/HapticsHelper'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { ImpactStyle } from '@/device/haptics/types'
import type { MapRegion } from '@/device/map-view/types'

import { springTiming } from './springTiming'
import { MAP_STOP_MARKERS_MIN_VISIBLE_ZOOM } from '../camera/mapConstants'
import { isCenteredOnUser, isZoomed } from '../camera/regions'
import { useLayoutMap } from '../layout/useLayoutMap'
import { useCurrentLocation } from '../location/useCurrentLocation'

type Props = {
  /** Where the map came to rest last. */
  region: MapRegion
  zoomLevel: number
  isDragging: boolean
  isAnimating: boolean
}

/**
 * Marks the middle of the map, around which nearby transit is listed, once the rider has dragged the map
 * away from the own position. A drag that ends close to it snaps back.
 */
export function NearbyTransitIndicator({ region, zoomLevel, isDragging, isAnimating }: Props) {
  const { currentLocation } = useCurrentLocation()
  const controller = useLayoutMap()
  const isCentered = isCenteredOnUser(currentLocation, region)
  const [isVisible, setIsVisible] = useState(!isCentered)

  // Only a drag shows it: the app may show other places without asking for their transit.
  if (isDragging && !isVisible) setIsVisible(true)
  if (isCentered && !isDragging && !isAnimating && isVisible) setIsVisible(false)

  const before = useRef({ isDragging, region })
  useEffect(() => {
    const hasEnded = before.current.isDragging && !isDragging
    const hasZoomed = isZoomed(before.current.region, region)
    before.current = { isDragging, region }
    if (!hasEnded) return
    if (currentLocation && isCentered && !hasZoomed) {
      controller.current?.fitToPoint(currentLocation.coords)
    }
    HapticsHelper.impact(ImpactStyle.Medium)
  }, [isDragging, region, isCentered, currentLocation, controller])

  if (zoomLevel < MAP_STOP_MARKERS_MIN_VISIBLE_ZOOM) return null
  return (
    <TransitionView
      aria-hidden
      pointerEvents="none"
      property="opacity"
      duration={isVisible ? 250 : 200}
      style={[styles.place, { opacity: isVisible ? 1 : 0 }]}
    >
      <TransitionView
        property="transform"
        duration={isDragging ? 300 : 125}
        style={[
          styles.disc,
          { transform: [{ scale: isDragging ? 1.3 : 1 }] },
          isDragging && (springTiming as object),
        ]}
      />
    </TransitionView>
  )
}

const size = 20

const styles = StyleSheet.create({
  place: { position: 'absolute', top: '50%', alignSelf: 'center' },
  disc: {
    width: size,
    height: size,
    borderRadius: size / 2,
    backgroundColor: ThemeColors.accentBluePrimary,
    opacity: 0.35,
  },
})
