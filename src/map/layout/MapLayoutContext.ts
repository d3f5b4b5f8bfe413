import { createContext, type RefObject } from 'react'

import type { MapRegion } from '@/device/map-view/types'

import type { LayoutMapProps } from './mapProps'
import { DEFAULT_DELTAS, DEFAULT_MAP_REGION } from '../camera/mapConstants'
import type { MapController } from '../camera/MapController'
import { getZoomLevel } from '../camera/regions'
import type { AccessibleBottomSheetProps } from '../sheet/AccessibleBottomSheet'

export type LayoutSheetProps = Omit<
  AccessibleBottomSheetProps,
  'ref' | 'animatedHeight' | 'children'
> & {
  /** Another key brings another sheet, and mounts the screen in it anew. */
  key?: string
}

export type MapLayout = {
  registerMapProps: (id: string, props: LayoutMapProps) => () => void
  unregisterMapProps: (id: string) => void
  /** Replaces everything that was said of the sheet. */
  setBottomSheetProps: (props: LayoutSheetProps) => void
  /** Empty until the map is there. */
  mapControllerRef: RefObject<MapController | null>
  /** What `MapRegionContext` tells, for handlers: reading it here renders nothing. */
  mapRegionRef: RefObject<SettledRegion>
  /** How much of the map is out of sight at its top, and as much at its bottom, in points. */
  getHiddenHeight: () => number
}

export const MapLayoutContext = createContext<MapLayout | null>(null)

export type SettledRegion = { region: MapRegion; zoomLevel: number }

/** Where the map last came to rest: it changes after a movement, never during one. */
export const MapRegionContext = createContext<SettledRegion>({
  region: DEFAULT_MAP_REGION,
  zoomLevel: getZoomLevel(DEFAULT_DELTAS.latitudeDelta),
})
