import { useEffect, useState } from 'react'

import { useObserverSelector } from '@/app-core/observing/useObserverSelector'
import type { TimelineJourney } from '@/app-screens/booked-trips/rules/TimelineJourney'
import { useMapSegment } from '@/map/layers/journey/useMapSegment'
import { useLayoutMap } from '@/map/layout/useLayoutMap'
import { useStableLayoutMapDependency } from '@/map/layout/useStableLayoutMapDependency'
import { useRequestPolylineStore } from '@/map/live-vehicle/useRequestPolylineStore'
import { MapButtonMode } from '@/map/mode-button/MapButtonMode'
import type { MapModeState } from '@/map/mode-button/MapModeToggleButton'
import { getEdgePadding } from '@/map/ride/framing'

const routeMode: MapModeState = { mode: MapButtonMode.RouteArea, isActive: true }

/** Room for the buttons around the map, of which some ride on the sheet. */
const aroundMap = { top: 64, right: 64, bottom: 0, left: 64 }
const onSheet = 64

/** Keeps the map on the leg that the rider looks at, and on its vehicle, until the rider moves the map. */
export function useTripCamera(journey: TimelineJourney, page: number, sheetHeight: number) {
  const [state, setState] = useState(routeMode)
  const getMapSegment = useMapSegment(journey)
  const padding = getEdgePadding(null, {
    bottomSheetHeight: sheetHeight + onSheet,
    extraPadding: aroundMap,
  })

  const isOnRoute = state.isActive && state.mode === MapButtonMode.RouteArea
  const latest = useStableLayoutMapDependency({ getMapSegment, page, padding, isOnRoute })
  const follow = () => {
    if (!latest.current.isOnRoute) return
    const { current } = latest
    const edgePadding = current.padding
    const coordinates = current.getMapSegment(current.page)
    controller.current?.fitToCoordinates(coordinates, { edgePadding, animated: true })
  }
  const controller = useLayoutMap({ onMapLoad: () => follow() })

  const store = useRequestPolylineStore()
  const isVehicleKnown = useObserverSelector(() => store.lastVehicleLocation !== undefined)
  useEffect(() => {
    if (sheetHeight > 0) follow()
    // eslint-disable-next-line react-hooks/exhaustive-deps -- a vehicle that drives on is followed when its marker has arrived
  }, [page, sheetHeight, isOnRoute, isVehicleKnown])

  return {
    follow,
    /** For a rider who turns to another leg. */
    returnToRoute: () => setState(routeMode),
    /** Of the button that moves the map. */
    button: {
      value: state,
      segment: getMapSegment(page),
      segmentMode: MapButtonMode.RouteArea,
      padding,
      onActiveModeChanged: (mode: MapButtonMode, isActive: boolean) => setState({ mode, isActive }),
    },
  }
}
