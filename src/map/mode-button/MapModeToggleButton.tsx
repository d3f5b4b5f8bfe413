import { useRef, useState } from 'react'

import { useObserverSelector } from '@/app-core/observing/useObserverSelector'
import type { EdgePadding, MapCoordinate } from '@/device/map-view/types'

import { AnimatedMapToggleButton } from './AnimatedMapToggleButton'
import { MapButton } from './MapButton'
import { MapButtonMode, modeIcons } from './MapButtonMode'
import { isCenteredOnUser, isZoomed } from '../camera/regions'
import { useHiddenHeight } from '../layout/useHiddenHeight'
import { useLayoutMap } from '../layout/useLayoutMap'
import { useMapRegionRef } from '../layout/useMapRegion'
import { useStableLayoutMapDependency } from '../layout/useStableLayoutMapDependency'
import { findRider } from '../location/findRider'

export type MapModeState = {
  mode: MapButtonMode
  /** Whether the camera shows what the mode says. */
  isActive: boolean
}

export type MapModeToggleButtonProps = {
  /** The area of interest, as what must be in view; it may be empty. */
  segment: readonly MapCoordinate[]
  segmentMode?: MapButtonMode
  /** Free space around the segment. A side that is given must leave room for the sheet, too. */
  padding?: Partial<EdgePadding>
  /** Whether a map that comes to rest on the rider counts as being told to. */
  allowAutoSwitchToCurrentLocation?: boolean
  /** For a caller that keeps the state itself. */
  value?: MapModeState
  onActiveModeChanged?: (mode: MapButtonMode, isActive: boolean) => void
}

const margin = 64

/** Moves the map between the rider, whom it then follows, and an area. A drag ends that. */
export function MapModeToggleButton({
  segment,
  segmentMode = MapButtonMode.ServiceArea,
  padding,
  allowAutoSwitchToCurrentLocation = true,
  value,
  onActiveModeChanged,
}: MapModeToggleButtonProps) {
  const isRiderKnown = useObserverSelector(() => findRider() !== null)
  const lastRest = useMapRegionRef()
  const getHiddenHeight = useHiddenHeight()
  const [ownMode, setOwnMode] = useState<MapButtonMode>(MapButtonMode.CurrentLocation)
  const [isOwnActive, setIsOwnActive] = useState(() =>
    isCenteredOnUser(findRider(), lastRest.current.region),
  )
  const { mode, isActive } = value ?? { mode: ownMode, isActive: isOwnActive }
  const isFollowing = isActive && mode === MapButtonMode.CurrentLocation
  const report = useStableLayoutMapDependency(onActiveModeChanged)

  const change = (nextMode: MapButtonMode, isNextActive: boolean) => {
    setOwnMode(nextMode)
    setIsOwnActive(isNextActive)
    report.current?.(nextMode, isNextActive)
  }

  const isPanning = useRef(false)
  const isOwnMove = useRef(false)
  const controller = useLayoutMap(
    {
      followUserLocation: isFollowing,
      onPanDrag() {
        if (isPanning.current) return
        isPanning.current = true
        change(mode, false)
      },
      onRegionChangeComplete(settled) {
        const isOnRider = isCenteredOnUser(findRider(), settled)
        // Following would undo the rider's zoom at once.
        const hasZoomed = isPanning.current && isZoomed(lastRest.current.region, settled)
        isPanning.current = false
        const isChosen = isOwnMove.current || hasZoomed
        if (isOnRider && !isChosen && allowAutoSwitchToCurrentLocation) {
          change(MapButtonMode.CurrentLocation, true)
        }
        isOwnMove.current = false
      },
    },
    [mode, isFollowing, allowAutoSwitchToCurrentLocation],
  )

  const fitSegment = () => {
    const vertical = margin + getHiddenHeight()
    controller.current?.fitToCoordinates(segment, {
      edgePadding: { top: vertical, right: margin, bottom: vertical, left: margin, ...padding },
      animated: true,
    })
  }

  const show = (next: MapButtonMode) => {
    change(next, true)
    isOwnMove.current = true
    const rider = findRider()
    if (next !== MapButtonMode.CurrentLocation) fitSegment()
    else if (rider) controller.current?.fitToPoint(rider.coords)
  }

  const toggle = () => {
    const showsSegmentNext = mode === MapButtonMode.CurrentLocation && segment.length > 0
    const otherMode = showsSegmentNext ? segmentMode : MapButtonMode.CurrentLocation
    show(isActive ? otherMode : mode)
  }

  if (isRiderKnown) {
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
      onPress={() => show(segmentMode)}
    />
  )
}
