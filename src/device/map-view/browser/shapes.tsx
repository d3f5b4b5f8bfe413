import type { Map as Engine } from 'maplibre-gl'
import { Layer, Source, useMap } from 'react-map-gl/maplibre'
import { StyleSheet } from 'react-native'

import type { MapCoordinate, PolygonProps, PolylineProps } from '../types'

const toPositions = (coordinates: MapCoordinate[]) =>
  coordinates.map(({ latitude, longitude }) => [longitude, latitude])

const toFeature = (geometry: GeoJSON.Geometry): GeoJSON.Feature => ({
  type: 'Feature',
  properties: {},
  geometry,
})

/** Streets keep their names above what the app draws. */
function useFirstLabel() {
  const map = useMap().current?.getMap() as Engine | undefined
  return map?.getLayersOrder().find((id) => map.getLayer(id)?.type === 'symbol')
}

/**
 * Android draws every dash with a round end as a dot and measures the gap from its edge. The engine
 * counts in line widths, from middle to middle.
 */
function toDashes(pattern: number[], width: number, isRound: boolean) {
  return pattern.map((length, index) => {
    if (!isRound) return length / width
    return index % 2 ? length / width + 1 : 0
  })
}

export function Polyline({
  coordinates,
  strokeColor = '#000',
  strokeWidth = 1,
  lineCap = 'round',
  lineJoin = 'round',
  lineDashPattern,
  style,
}: PolylineProps) {
  const { opacity } = StyleSheet.flatten(style) ?? {}
  const label = useFirstLabel()
  const dashes = lineDashPattern && toDashes(lineDashPattern, strokeWidth, lineCap === 'round')
  return (
    <Source
      type="geojson"
      data={toFeature({ type: 'LineString', coordinates: toPositions(coordinates) })}
    >
      <Layer
        type="line"
        beforeId={label}
        layout={{ 'line-cap': lineCap, 'line-join': lineJoin }}
        paint={{
          'line-color': strokeColor,
          'line-width': strokeWidth,
          'line-opacity': typeof opacity === 'number' ? opacity : 1,
          ...(dashes && { 'line-dasharray': dashes }),
        }}
      />
    </Source>
  )
}

export function Polygon({
  coordinates,
  fillColor = 'transparent',
  strokeColor = '#000',
  strokeWidth = 1,
}: PolygonProps) {
  const label = useFirstLabel()
  return (
    <Source
      type="geojson"
      data={toFeature({ type: 'Polygon', coordinates: [toPositions(coordinates)] })}
    >
      <Layer type="fill" beforeId={label} paint={{ 'fill-color': fillColor }} />
      <Layer
        type="line"
        beforeId={label}
        layout={{ 'line-join': 'round' }}
        paint={{ 'line-color': strokeColor, 'line-width': strokeWidth }}
      />
    </Source>
  )
}
