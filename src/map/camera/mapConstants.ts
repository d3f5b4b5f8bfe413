import { Dimensions } from 'react-native'

import type { EnumValue } from '@quillon/schema/defineEnum'

import type { MapRegion } from '@/device/map-view/types'

const { width, height } = Dimensions.get('window')

/** Of the window as it was at the start: turning it later changes no span. */
export const windowAspect = width / height

/** What a freshly opened map shows, and one that is moved onto a point. */
export const DEFAULT_DELTAS = { latitudeDelta: 0.004, longitudeDelta: 0.004 * windowAspect }

/** For a map that neither a screen nor the device's position has placed. */
export const DEFAULT_MAP_REGION: MapRegion = {
  latitude: 49.28485,
  longitude: -123.11295,
  ...DEFAULT_DELTAS,
}

export const DEFAULT_FLY_TO_ZOOM_LEVEL = 16
/** From here on, nearby transit and rental stations are shown. */
export const MAP_STOP_MARKERS_MIN_VISIBLE_ZOOM = 12
/** The widest span, in degrees, for which an area's stops are asked for. */
export const MAP_DELTA_STOP_MARKER_LIMIT = 0.5
export const MAP_FOOTER_HEIGHT = 60

/** On which side of its point a label is drawn. */
export const LabelPosition = {
  TopLeft: 'top-left',
  TopRight: 'top-right',
  BottomLeft: 'bottom-left',
  BottomRight: 'bottom-right',
} as const
export type LabelPosition = EnumValue<typeof LabelPosition>
