import { reaction } from 'mobx'
import { useCallback, useEffect, useRef } from 'react'
import { useWindowDimensions } from 'react-native'

import { ServiceStore } from '@/app-screens/plan-trip/stores/ServiceStore'
import type { MapInstance } from '@/device/map-view/types'

import { MapController } from '../camera/MapController'
import { findRider } from '../location/findRider'
import { getAgencyZoneCoordinates } from '../service-areas/getAgencyZoneCoordinates'

const sideMargin = 16
/** Keeps clear of the buttons that float over the map. */
const buttonMargin = 64
/** Of the window; the sheet may still be on its way there when the map opens. */
const firstSheetShare = 0.45

/**
 * Leads a map that opened without the rider's position to where the rider will want to look: to the
 * service area until the position is known, which may be never, and to the position when it comes,
 * unless the rider or a screen has moved the map by then. `getHiddenHeight` tells what a sheet covers.
 */
export function useFirstView(isPositionMissing: boolean, getHiddenHeight?: () => number) {
  const map = useRef<MapInstance | null>(null)
  const hasFitZones = useRef(false)
  const awaitsPosition = useRef(isPositionMissing)
  const hiddenAtStart = (useWindowDimensions().height * firstSheetShare) / 2

  const fitZones = useCallback(() => {
    if (!map.current || hasFitZones.current || findRider()) return
    const corners = getAgencyZoneCoordinates()
    if (corners.length === 0) return
    const hidden = getHiddenHeight ? Math.max(getHiddenHeight(), hiddenAtStart) : 0
    const margin = buttonMargin + hidden
    new MapController(map.current).fitToCoordinates(corners, {
      edgePadding: { top: margin, right: sideMargin, bottom: margin, left: sideMargin },
      animated: false,
    })
    hasFitZones.current = true
  }, [getHiddenHeight, hiddenAtStart])

  const goToRider = useCallback(() => {
    const position = findRider()
    if (!map.current || !awaitsPosition.current || !position) return
    awaitsPosition.current = false
    // A glide from another part of the world would show nothing but missing tiles.
    const duration = hasFitZones.current ? undefined : 0
    new MapController(map.current).fitToPoint(position.coords, duration)
  }, [])

  useEffect(() => {
    const stopZones = reaction(
      () => [findRider(), ServiceStore.zonesMap.size + ServiceStore.displayZonesMap.size],
      fitZones,
      { fireImmediately: true },
    )
    const stopPosition = reaction(findRider, goToRider)
    return () => {
      stopZones()
      stopPosition()
    }
  }, [fitZones, goToRider])

  /** The map is there and can be moved. */
  const open = useCallback(
    (instance: MapInstance) => {
      map.current = instance
      fitZones()
      goToRider()
    },
    [fitZones, goToRider],
  )
  /** The rider has moved the map, so their position no longer takes it along. */
  const keepView = useCallback(() => void (awaitsPosition.current = false), [])
  /** A screen leads the map to what it is about. */
  const end = useCallback(() => {
    awaitsPosition.current = false
    hasFitZones.current = true
  }, [])
  return { open, keepView, end }
}
