/*
 * Draws markers as HTML elements on the browser's map, with anchor, offset and rotation turned
 * into CSS. A gliding marker is the same marker, but its engine object is moved directly at each
 * frame, without a render. Its position is kept in the `Glide`, so a render halfway leaves it
 * where it has got to.
 */
import type { Marker as EngineMarker } from 'maplibre-gl'
import { useEffect, useRef, useState, type CSSProperties, type Ref } from 'react'
import { Marker as LibraryMarker } from 'react-map-gl/maplibre'
import { Image, StyleSheet } from 'react-native'

import { Glide } from './Glide'
import type { GlidingMarkerProps, MarkerProps } from '../types'
import { useGlide } from '../useGlide'

type Props = MarkerProps & { markerRef?: Ref<EngineMarker> }

/** Places the body by any spot of it, while the engine knows only corners and sides. */
function bodyStyle({ anchor, centerOffset, rotation, onPress }: MarkerProps): CSSProperties {
  // Without an anchor, the middle of the bottom edge lies on the coordinate, or the centre if
  // there is an offset; with an anchor the offset is ignored. An anchor of 0.5 and 1 gives
  // `translate(-50%, -100%)`. CSS applies the last transform first: the body turns around that
  // spot, which is its origin too, and is moved afterwards.
  const { x, y } = anchor ?? { x: 0.5, y: centerOffset ? 0.5 : 1 }
  const shift = anchor ? undefined : centerOffset
  return {
    position: 'absolute',
    width: 'max-content',
    transformOrigin: `${x * 100}% ${y * 100}%`,
    transform: [
      `translate(${-x * 100}%, ${-y * 100}%)`,
      shift && `translate(${shift.x}px, ${shift.y}px)`,
      rotation && `rotate(${rotation}deg)`,
    ]
      .filter(Boolean)
      .join(' '),
    // Presses on a mere picture are the map's.
    pointerEvents: onPress ? 'auto' : 'none',
    cursor: onPress && 'pointer',
  }
}

export function Marker({ markerRef, ...props }: Props) {
  const { coordinate, zIndex, style, stopPropagation, image, testID, onPress, children } = props
  return (
    <LibraryMarker
      ref={markerRef}
      latitude={coordinate.latitude}
      longitude={coordinate.longitude}
      anchor="top-left"
      style={{ zIndex: zIndex ?? StyleSheet.flatten(style)?.zIndex }}
      onClick={({ originalEvent }) => {
        if (stopPropagation) originalEvent.stopPropagation()
        onPress?.()
      }}
    >
      <div data-testid={testID} style={bodyStyle(props)}>
        {image ? <Image source={image} /> : null}
        {children}
      </div>
    </LibraryMarker>
  )
}

/** Moves with every frame of its own glide only; the map itself carries it along. */
export function GlidingMarker({ rotation, ...props }: GlidingMarkerProps) {
  const marker = useRef<EngineMarker>(null)
  // Built once: a new coordinate doesn't replace the position, but becomes a target to glide to.
  const [glide] = useState(() => new Glide(props.coordinate))
  // Without this, a pending frame would go on after the marker has left.
  useEffect(() => () => glide.stop(), [glide])
  useGlide(props, (to, milliseconds, onEnd) =>
    glide.to(
      to,
      milliseconds,
      ({ latitude, longitude }) => marker.current?.setLngLat([longitude, latitude]),
      onEnd,
    ),
  )
  // The coordinate comes after the spread, so it replaces the target in `props`. An animated
  // rotation is read at render only, and counts as 0 while it has no value.
  return (
    <Marker
      {...props}
      coordinate={glide.position}
      rotation={typeof rotation === 'object' ? (rotation.get() ?? 0) : rotation}
      markerRef={marker}
    />
  )
}
