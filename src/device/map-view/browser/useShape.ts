import { useEffect, useRef } from 'react'
import { useMap } from 'react-map-gl/maplibre'

import { addShape, type ShapeLook } from './shapeGroups'
import type { MapCoordinate } from '../types'

/**
 * Draws a line or an area in one or more layers, which read its colours and width from `properties`.
 * The library's own components draw while they render, and leave shapes behind when React renders
 * anew before it has finished.
 */
export function useShape(
  type: 'LineString' | 'Polygon',
  coordinates: MapCoordinate[],
  properties: Record<string, string | number>,
  looks: ShapeLook[],
) {
  const map = useMap().current?.getMap()
  const look = JSON.stringify(looks)
  const colors = JSON.stringify(properties)
  const shape = useRef<ReturnType<typeof addShape>>(undefined)

  useEffect(() => {
    if (!map) return
    const added = addShape(map, JSON.parse(look) as ShapeLook[])
    shape.current = added
    return added.remove
  }, [map, look])

  useEffect(() => {
    const positions = coordinates.map(({ latitude, longitude }) => [longitude, latitude])
    shape.current?.draw({
      type: 'Feature',
      properties: JSON.parse(colors) as typeof properties,
      geometry:
        type === 'Polygon' ? { type, coordinates: [positions] } : { type, coordinates: positions },
    })
  }, [map, look, type, coordinates, colors])
}
