import type { FillLayerSpecification, GeoJSONSource, LineLayerSpecification } from 'maplibre-gl'
import { useEffect, useId } from 'react'
import { useMap } from 'react-map-gl/maplibre'

import type { MapCoordinate } from '../types'

type Look<Layer> = Layer extends unknown ? Pick<Layer & object, keyof Layer & LookKey> : never
type LookKey = 'type' | 'layout' | 'paint'
export type ShapeLook = Look<LineLayerSpecification | FillLayerSpecification>

const prefix = 'app-shape-'

/** Whether a source of the map is the app's own drawing, and not one of the streets. */
export const isShape = (sourceId: string) => sourceId.startsWith(prefix)

/**
 * Draws a line or an area in one or more layers. The library's own components draw while they render,
 * and leave shapes behind when React renders anew before it has finished.
 */
export function useShape(
  type: 'LineString' | 'Polygon',
  coordinates: MapCoordinate[],
  looks: ShapeLook[],
) {
  const id = `${prefix}${useId()}`
  const map = useMap().current?.getMap()
  const look = JSON.stringify(looks)

  useEffect(() => {
    if (!map) return
    map.addSource(id, { type: 'geojson', data: { type: 'FeatureCollection', features: [] } })
    // Streets keep their names above what the app draws.
    const label = map.getLayersOrder().find((layer) => map.getLayer(layer)?.type === 'symbol')
    const layers = (JSON.parse(look) as ShapeLook[]).map((each, index) => {
      const layer = `${id}${index}`
      map.addLayer({ ...each, id: layer, source: id }, label)
      return layer
    })
    return () => {
      // A map that is closed has taken everything along.
      if (!map.style) return
      layers.forEach((layer) => map.removeLayer(layer))
      map.removeSource(id)
    }
  }, [map, id, look])

  useEffect(() => {
    const positions = coordinates.map(({ latitude, longitude }) => [longitude, latitude])
    map
      ?.getSource<GeoJSONSource>(id)
      ?.setData(
        type === 'Polygon' ? { type, coordinates: [positions] } : { type, coordinates: positions },
      )
  }, [map, id, look, type, coordinates])
}
