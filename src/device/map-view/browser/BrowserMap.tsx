import type * as MapLibrary from 'maplibre-gl'
import { useCallback, useEffect, useImperativeHandle, useRef, useState } from 'react'
import { Map, type MapRef } from 'react-map-gl/maplibre'

import { buildMapInstance, readRegion, toCorners } from './camera'
import { addMapStyles } from './mapStyles'
import { revealMarkers } from './revealMarkers'
import { useStyleArrival } from './useStyleArrival'
import { watchPresses } from './watchPresses'
import type { EdgePadding, MapInstance, MapViewProps } from '../types'

const emptyStyle: MapLibrary.StyleSpecification = { version: 8, sources: {}, layers: [] }
const noPadding: EdgePadding = { top: 0, right: 0, bottom: 0, left: 0 }

/** The engine's map in the shape of the phones'. */
export const buildBrowserMap = (library: typeof MapLibrary) => {
  addMapStyles()

  return function BrowserMap(props: MapViewProps) {
    const { ref, initialRegion, styleAddress, isMovable = true, children } = props
    const { mapPadding = noPadding } = props
    const [map, setMap] = useState<MapLibrary.Map>()
    // A new function would be called at every render, and its state change would render again.
    const noteMap = useCallback((instance: MapRef | null) => setMap(instance?.getMap()), [])
    const latest = useRef(props)
    useEffect(() => {
      latest.current = props
    })

    // No key moves it, so the keyboard passes it by.
    useEffect(() => map?.getCanvas().removeAttribute('tabindex'), [map])
    useImperativeHandle(ref, () => (map ? buildMapInstance(map) : null) as MapInstance, [map])
    useEffect(
      () =>
        map &&
        watchPresses(map, {
          onPress: (coordinate) => latest.current.onPress?.(coordinate),
          onLongPress: (coordinate) => latest.current.onLongPress?.(coordinate),
        }),
      [map],
    )
    useEffect(() => map && revealMarkers(map), [map])
    useEffect(() => map && keepSize(map), [map])
    useEffect(() => {
      // Even the same padding counts as a movement, which would render the map and pad it again.
      if (map && !map.transform.isPaddingEqual(mapPadding)) map.setPadding(mapPadding)
    }, [map, mapPadding])

    const style = useStyleArrival(styleAddress)
    useEffect(() => {
      if (!map || !style.hasArrived) return
      const begin = () => {
        latest.current.onMapReady?.()
        // Phones report where the camera came to rest at first, too.
        latest.current.onRegionChangeComplete?.(readRegion(map))
      }
      // The region is reported after the movement, so that nothing is loaded for places on the way.
      if (!map.isMoving()) return begin()
      map.once('moveend', begin)
      return () => void map.off('moveend', begin)
    }, [map, style.hasArrived])

    return (
      <Map
        mapLib={library}
        mapStyle={styleAddress ?? emptyStyle}
        initialViewState={{ bounds: toCorners(initialRegion) }}
        attributionControl={false}
        trackResize={false}
        maxPitch={0}
        dragRotate
        dragPan={isMovable}
        scrollZoom={isMovable}
        doubleClickZoom={isMovable}
        touchZoomRotate={isMovable}
        boxZoom={false}
        keyboard={false}
        ref={noteMap}
        {...style.events}
        onMoveStart={props.onRegionChangeStart}
        onMove={
          props.onRegionChange && (({ target }) => props.onRegionChange?.(readRegion(target)))
        }
        onMoveEnd={({ target }) => props.onRegionChangeComplete?.(readRegion(target))}
        onDragStart={props.onPanDrag}
        // A pinch drags as well on phones; here a wheel does the same.
        onZoomStart={({ originalEvent }) => originalEvent && props.onPanDrag?.()}
      >
        {children}
      </Map>
    )
  }
}

/**
 * Fits the map to its frame, except while another screen hides it: the engine would take that for a
 * small window, and whatever moves the camera then would leave it far off.
 */
function keepSize(map: MapLibrary.Map) {
  const observer = new ResizeObserver(([frame]) => {
    if (frame?.contentRect.width) map.resize()
  })
  observer.observe(map.getContainer())
  return () => observer.disconnect()
}
