import {
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
  type PropsWithChildren,
} from 'react'
import {
  Easing,
  Platform,
  StyleSheet,
  View,
  type GestureResponderEvent,
  type LayoutChangeEvent,
} from 'react-native'
import NativeMap, {
  AnimatedRegion,
  MarkerAnimated,
  Marker as NativeMarker,
  Polygon as NativePolygon,
  Polyline as NativePolyline,
  type MapType,
} from 'react-native-maps'
import Animated, {
  useAnimatedProps,
  useAnimatedStyle,
  type SharedValue,
} from 'react-native-reanimated'

import { MovementEnds } from './MovementEnds'
import { PhoneCamera } from './PhoneCamera'
import type {
  GlidingMarkerProps,
  MapCoordinate,
  MapRegion,
  MapViewProps,
  MarkerProps,
  PointOfInterest,
  PolygonProps,
  PolylineProps,
} from './types'
import { useGlide } from './useGlide'

type PressEvent<Extra = object> = { nativeEvent: { coordinate: MapCoordinate } & Extra }

export function MapView({
  ref,
  mapType,
  isMovable = true,
  styleAddress: _browsersOnly,
  onMapReady,
  onRegionChangeStart,
  onRegionChange,
  onRegionChangeComplete,
  onPanDrag,
  onPress,
  onLongPress,
  ...rest
}: MapViewProps) {
  const map = useRef<NativeMap>(null)
  const [camera] = useState(() => new PhoneCamera(map))
  useImperativeHandle(ref, () => camera, [camera])
  const [ends] = useState(() => new MovementEnds(map))
  useLayoutEffect(() => ends.listen(onRegionChangeComplete), [ends, onRegionChangeComplete])

  const drag = () => {
    onPanDrag?.()
    void ends.expect()
  }
  const touch = ({ nativeEvent: { touches } }: GestureResponderEvent) => {
    ends.hold(touches.length > 0)
    if (touches.length > 0) camera.touch()
  }

  return (
    <NativeMap
      {...rest}
      ref={map}
      style={StyleSheet.absoluteFill}
      mapType={mapType as MapType}
      // Android's map would turn dark with the phone, unlike the rest of the app.
      userInterfaceStyle="light"
      pitchEnabled={false}
      rotateEnabled
      zoomEnabled={isMovable}
      scrollEnabled={isMovable}
      showsUserLocation={false}
      showsMyLocationButton={false}
      showsCompass={false}
      toolbarEnabled={false}
      moveOnMarkerPress={false}
      onLayout={({ nativeEvent }: LayoutChangeEvent) => camera.resize(nativeEvent.layout)}
      onTouchStart={touch}
      onTouchEnd={touch}
      onTouchCancel={touch}
      onMapReady={() => {
        camera.expectMovement()
        onMapReady?.()
      }}
      onRegionChangeStart={(_region: MapRegion, { isGesture }: { isGesture?: boolean }) => {
        onRegionChangeStart?.()
        if (camera.isRidersMovement(isGesture)) drag()
      }}
      onRegionChange={onRegionChange && ((region: MapRegion) => onRegionChange(region))}
      onRegionChangeComplete={(region: MapRegion) => ends.tell(region)}
      onPanDrag={onPanDrag && drag}
      onPress={({ nativeEvent }: PressEvent) => onPress?.(nativeEvent.coordinate)}
      onLongPress={({ nativeEvent }: PressEvent) => onLongPress?.(nativeEvent.coordinate)}
      onPoiClick={({ nativeEvent: { coordinate, placeId, name } }: PressEvent<PointOfInterest>) =>
        onPress?.(coordinate, { placeId, name })
      }
    />
  )
}

const isApple = Platform.OS === 'ios'

const onItsFoot = { x: 0.5, y: 1 }
const onItsMiddle = { x: 0.5, y: 0.5 }

/**
 * Apple's maps place a marker by its offset, Google's by its anchor. A body that is only said to be
 * raised stands on its foot.
 */
function place({ anchor, centerOffset, zIndex, style }: Partial<MarkerProps>) {
  const implied = centerOffset && (centerOffset.y < 0 ? onItsFoot : onItsMiddle)
  return {
    anchor: isApple ? anchor : (anchor ?? implied),
    centerOffset,
    zIndex: zIndex ?? StyleSheet.flatten(style)?.zIndex,
    style,
  }
}

/**
 * A marker gets its size from the first native view in it. A view that only lays out others would be none
 * by itself.
 */
const Body = ({ children }: PropsWithChildren) =>
  children ? <View collapsable={false}>{children}</View> : null

export const Marker = ({ name: _name, onPress, children, ...rest }: MarkerProps) => (
  <NativeMarker
    tracksViewChanges={false}
    {...rest}
    {...place(rest)}
    onPress={onPress && (() => onPress())}
  >
    <Body>{children}</Body>
  </NativeMarker>
)

type Rotation = GlidingMarkerProps['rotation']

const readRotation = (rotation: Rotation = 0) => {
  'worklet'
  return typeof rotation === 'number' ? rotation : ((rotation as SharedValue<number>).get() ?? 0)
}

/** Apple's maps turn no markers, but show a body as it moves. */
function TurningBody({ rotation, anchor = onItsMiddle, children }: GlidingMarkerProps) {
  const turning = useAnimatedStyle(
    () => ({ transform: [{ rotate: `${readRotation(rotation)}deg` }] }),
    [rotation],
  )
  const transformOrigin = `${anchor.x * 100}% ${anchor.y * 100}%`
  return <Animated.View style={[{ transformOrigin }, turning]}>{children}</Animated.View>
}

const TurningMarker = Animated.createAnimatedComponent(MarkerAnimated)

/**
 * Its position moves on the script thread, the only way that the native marker offers. Its rotation
 * doesn't need that.
 */
export function GlidingMarker(props: GlidingMarkerProps) {
  const {
    coordinate,
    rotation,
    name,
    glideMilliseconds: _time,
    onGlideStart: _onStart,
    onGlideEnd: _onEnd,
    onPress,
    ...rest
  } = props
  const [region] = useState(
    () => new AnimatedRegion({ ...coordinate, latitudeDelta: 0, longitudeDelta: 0 }),
  )
  useGlide(props, (to, duration, onEnd) =>
    region
      .timing({ ...to, duration, easing: Easing.linear, useNativeDriver: false } as never)
      .start(({ finished }) => finished && onEnd()),
  )

  const turning = useAnimatedProps(() => ({ rotation: readRotation(rotation) }), [rotation])
  return (
    <TurningMarker
      // The native marker draws its body only once. Without a name, a new key at each target draws
      // it again.
      key={name ?? `image-marker-animated_${coordinate.latitude}_${coordinate.longitude}`}
      tracksViewChanges={false}
      {...rest}
      {...place(rest)}
      coordinate={region as never}
      animatedProps={turning}
      onPress={onPress && (() => onPress())}
    >
      <Body>{isApple ? <TurningBody {...props} /> : rest.children}</Body>
    </TurningMarker>
  )
}

export const Polyline = (props: PolylineProps) => <NativePolyline {...props} />

export const Polygon = (props: PolygonProps) => <NativePolygon {...props} />
