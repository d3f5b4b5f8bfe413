import { useRef, useState } from 'react'

import type { EdgePadding, MapCoordinate } from '@/device/map-view/types'

import { AnimatedMapToggleButton } from './AnimatedMapToggleButton'
import { MapButton } from './MapButton'
import { MapButtonMode, modeIcons } from './MapButtonMode'
import { isCenteredOnUser, isZoomed } from '../camera/regions'
import { useLayoutMap } from '../layout/useLayoutMap'
import { useMapRegion } from '../layout/useMapRegion'
import { useStableLayoutMapDependency } from '../layout/useStableLayoutMapDependency'
import { useCurrentLocation } from '../location/useCurrentLocation'

export type MapModeState = {
  mode: MapButtonMode
  /** Whether the camera shows what the mode says. */
  isActive: boolean
}

export type MapModeToggleButtonProps = {
  /** The area of interest, as what must be in view; it may be empty. */
  segment: readonly MapCoordinate[]
  segmentMode?: MapButtonMode
  padding?: Partial<EdgePadding>
  /** Whether a map that comes to rest on the rider counts as being told to. */
  allowAutoSwitchToCurrentLocation?: boolean
  /** For a caller that keeps the state itself. */
  value?: MapModeState
  onActiveModeChanged?: (mode: MapButtonMode, isActive: boolean) => void
}

const defaultPadding: EdgePadding = { top: 64, right: 64, bottom: 64, left: 64 }

/** Moves the map between the rider, whom it then follows, and an area. A drag ends that. */
export function MapModeToggleButton({
  segment,
  segmentMode = MapButtonMode.ServiceArea,
  padding,
  allowAutoSwitchToCurrentLocation = true,
  value,
  onActiveModeChanged,
}: MapModeToggleButtonProps) {
  const { currentLocation } = useCurrentLocation()
  const { region } = useMapRegion()
  const [ownState, setOwnState] = useState<MapModeState>(() => ({
    mode: MapButtonMode.CurrentLocation,
    isActive: isCenteredOnUser(currentLocation, region),
  }))
  const { mode, isActive } = value ?? ownState
  const latest = useStableLayoutMapDependency({ currentLocation, region, onActiveModeChanged })

  const change = (next: MapModeState) => {
    setOwnState(next)
    latest.current.onActiveModeChanged?.(next.mode, next.isActive)
  }

  const isPanning = useRef(false)
  const isOwnMove = useRef(false)
  const controller = useLayoutMap(
    {
      followUserLocation: isActive && mode === MapButtonMode.CurrentLocation,
      onPanDrag() {
        if (isPanning.current) return
        isPanning.current = true
        change({ mode, isActive: false })
      },
      onRegionChangeComplete(settled) {
        const isOnRider = isCenteredOnUser(latest.current.currentLocation, settled)
        // Following would undo the rider's zoom at once.
        const hasZoomed = isPanning.current && isZoomed(latest.current.region, settled)
        isPanning.current = false
        const isChosen = isOwnMove.current || hasZoomed
        if (isOnRider && !isChosen && allowAutoSwitchToCurrentLocation) {
          change({ mode: MapButtonMode.CurrentLocation, isActive: true })
        }
        isOwnMove.current = false
      },
    },
    [mode, isActive, allowAutoSwitchToCurrentLocation],
  )

  const fitSegment = () =>
    controller.current?.fitToCoordinates(segment, {
      edgePadding: { ...defaultPadding, ...padding },
      animated: true,
    })

  const toggle = () => {
    const showsSegmentNext = mode === MapButtonMode.CurrentLocation && segment.length > 0
    const otherMode = showsSegmentNext ? segmentMode : MapButtonMode.CurrentLocation
    const next = isActive ? otherMode : mode
    change({ mode: next, isActive: true })
    isOwnMove.current = true
    if (next !== MapButtonMode.CurrentLocation) fitSegment()
    else if (currentLocation) controller.current?.fitToPoint(currentLocation.coords)
  }

  if (currentLocation) {
    const { CurrentLocation } = MapButtonMode
    return (
      <AnimatedMapToggleButton
        mapMode={mode}
        isActive={isActive}
        onToggle={toggle}
        allModes={segment.length > 0 ? [CurrentLocation, segmentMode] : [CurrentLocation]}
      />
    )
  }
  if (segment.length === 0) return null
  return (
    <MapButton
      accessible={false}
      preserveFocus={false}
      iconProps={{ icon: modeIcons[segmentMode] }}
      onPress={fitSegment}
    />
  )
}
