import { Pressable, View } from 'react-native'

import type {
  GlidingMarkerProps,
  MapModule,
  MapViewProps,
  MarkerProps,
  PolygonProps,
  PolylineProps,
} from '@/device/map-view/types'

/** A map that draws nothing, for `jest.mock('@/device/map-view', () => jest.requireActual('@/testing/mapView'))`. */
const module: MapModule = {
  MapView: ({ children }: MapViewProps) => children,
  Marker: ({ testID, onPress, children }: MarkerProps) => (
    <Pressable testID={testID} onPress={onPress}>
      {children}
    </Pressable>
  ),
  GlidingMarker: ({ testID, children }: GlidingMarkerProps) => (
    <View testID={testID}>{children}</View>
  ),
  Polyline: (props: PolylineProps) => <View {...props} testID="polyline" />,
  Polygon: (props: PolygonProps) => <View {...props} testID="polygon" />,
}

export const { MapView, Marker, GlidingMarker, Polyline, Polygon } = module
