import type {
  EdgePadding,
  MapCoordinate,
  MapRegion,
  PointOfInterest,
} from '@/device/map-view/types'

import type { SelectionPinProps } from '../markers/SelectionPin'

/** What a screen may say of the map. */
export type MapSettings = {
  /** Where the map opens; later changes don't move it. */
  latitude?: number
  longitude?: number
  latitudeDelta?: number
  showUserLocation?: boolean
  followUserLocation?: boolean
  disableMovement?: boolean
  /** A pin that stands still while the map moves under it. */
  showMapCenterPin?: boolean
  mapCenterPinProps?: Partial<SelectionPinProps>
  /** Marks the point around which nearby transit is listed. */
  isNearbyTransitIndicatorShown?: boolean
  mapPadding?: Partial<EdgePadding>
  nativeMapType?: string
}

/** What a screen may hear of the map. */
export type MapHandlers = {
  onMapLoad?: () => void
  /** Called for every frame of a movement. */
  onRegionChange?: (region: MapRegion, zoomLevel: number) => void
  onRegionChangeComplete?: (region: MapRegion, zoomLevel: number) => void
  /** At least once whenever the rider moves the map, by whatever gesture. */
  onPanDrag?: () => void
  onPress?: (press: MapCoordinate & { poi?: PointOfInterest }) => void
  onLongPress?: (press: MapCoordinate) => void
}

export type LayoutMapProps = MapSettings &
  MapHandlers & {
    /** Whether the map rises with the sheet, so that its middle stays in sight. */
    isMapBottomSheetRepositioningEnabled?: boolean
  }

export const mapHandlerKeys = [
  'onMapLoad',
  'onRegionChange',
  'onRegionChangeComplete',
  'onPanDrag',
  'onPress',
  'onLongPress',
] as const satisfies (keyof MapHandlers)[]
