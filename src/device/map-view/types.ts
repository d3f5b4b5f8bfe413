import type { ComponentType, ReactNode, Ref } from 'react'
import type { ImageRequireSource, ImageURISource, StyleProp, ViewStyle } from 'react-native'

import type { LiveNumber } from '../live-number/types'

/** In degrees. */
export type MapCoordinate = { latitude: number; longitude: number }

/** The middle of what a map shows, and how much of the earth lies between its edges. */
export type MapRegion = MapCoordinate & { latitudeDelta: number; longitudeDelta: number }

/** Points that are kept free at a map's edges. */
export type EdgePadding = { top: number; right: number; bottom: number; left: number }

export type MapCamera = {
  center: MapCoordinate
  /** Clockwise from north. */
  heading: number
  pitch: number
  /** Missing on Apple's maps, which tell an `altitude` instead. */
  zoom?: number
  altitude?: number
}

export type FitOptions = { edgePadding?: Partial<EdgePadding>; animated?: boolean }

/** What moves the camera of a map that is on screen. */
export type MapInstance = {
  animateToRegion: (region: MapRegion, milliseconds?: number) => void
  fitToCoordinates: (coordinates: MapCoordinate[], options?: FitOptions) => void
  getCamera: () => Promise<MapCamera>
  animateCamera: (camera: Partial<MapCamera>, options?: { duration?: number }) => void
}

export type PointOfInterest = { placeId: string; name: string }

/**
 * A map that turns but doesn't tilt, without the maker's own buttons and position dot. All movements
 * end in `onRegionChangeComplete`, also those that the app makes.
 */
export type MapViewProps = {
  ref?: Ref<MapInstance>
  initialRegion: MapRegion
  /** Address of the map's style. Phones draw their maker's map. */
  styleAddress?: string
  mapType?: string
  mapPadding?: EdgePadding
  /** Whether the rider may drag and zoom it. */
  isMovable?: boolean
  onMapReady?: () => void
  onRegionChangeStart?: () => void
  /** Called for every frame of a movement: leave it out unless it is needed. */
  onRegionChange?: (region: MapRegion) => void
  onRegionChangeComplete?: (region: MapRegion) => void
  /** Called at least once whenever the rider moves the map, be it by a drag, a pinch or a double tap. */
  onPanDrag?: () => void
  onPress?: (coordinate: MapCoordinate, place?: PointOfInterest) => void
  onLongPress?: (coordinate: MapCoordinate) => void
  /** Markers, lines and areas. */
  children?: ReactNode
}

type Offset = { x: number; y: number }

export type MarkerProps = {
  coordinate: MapCoordinate
  /** Which spot of the body stands on the coordinate, in fractions of its width and height. */
  anchor?: Offset
  /** Where the body's middle stands beside the coordinate, in points. Counts where `anchor` doesn't. */
  centerOffset?: Offset
  /** Degrees clockwise, about the anchor. */
  rotation?: number
  zIndex?: number
  style?: StyleProp<ViewStyle>
  /** Keeps a press from being one on the map as well. */
  stopPropagation?: boolean
  /** Whether phones draw the body again whenever it changes; a map full of those is slow. */
  tracksViewChanges?: boolean
  image?: ImageURISource | ImageRequireSource
  name?: string
  testID?: string
  onPress?: () => void
  children?: ReactNode
}

/** A marker that glides to each new coordinate, evenly. */
export type GlidingMarkerProps = Omit<MarkerProps, 'rotation'> & {
  glideMilliseconds: number
  onGlideStart?: () => void
  onGlideEnd?: () => void
  rotation?: number | LiveNumber<number | null>
}

export type PolylineProps = {
  coordinates: MapCoordinate[]
  strokeColor?: string
  strokeWidth?: number
  lineCap?: 'butt' | 'round' | 'square'
  lineJoin?: 'miter' | 'round' | 'bevel'
  /** Lengths of dashes and gaps in turn, in points. */
  lineDashPattern?: number[]
}

export type PolygonProps = {
  coordinates: MapCoordinate[]
  fillColor?: string
  strokeColor?: string
  strokeWidth?: number
}

/** What both twins offer. All but the map itself stand inside a map. */
export type MapModule = {
  MapView: ComponentType<MapViewProps>
  Marker: ComponentType<MarkerProps>
  GlidingMarker: ComponentType<GlidingMarkerProps>
  Polyline: ComponentType<PolylineProps>
  Polygon: ComponentType<PolygonProps>
}
