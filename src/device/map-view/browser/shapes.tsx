/*
 * Turns lines and areas into layer descriptions for `useShape`, and renders nothing itself.
 * Colours and widths go along as properties of each feature, where the paint reads them, so shapes
 * that differ only in these can share layers.
 */
import type { LineLayerSpecification } from 'maplibre-gl'

import { useShape } from './useShape'
import type { PolygonProps, PolylineProps } from '../types'

/**
 * Android draws every dash with a round end as a dot and measures the gap from its edge. The engine
 * counts in line widths, from middle to middle.
 */
function toDashes(pattern: number[], width: number, isRound: boolean) {
  // With a width of 4, a round `[1, 8]` becomes `[0, 3]`: a dot, then 8 / 4 + 1 widths to the
  // next. With flat ends, `[8, 4]` becomes `[2, 1]`.
  return pattern.map((length, index) => {
    if (!isRound) return length / width
    return index % 2 ? length / width + 1 : 0
  })
}

const strokePaint: LineLayerSpecification['paint'] = {
  'line-color': ['get', 'strokeColor'],
  'line-width': ['get', 'strokeWidth'],
}

export function Polyline({
  coordinates,
  strokeColor = '#000',
  strokeWidth = 1,
  lineCap = 'round',
  lineJoin = 'round',
  lineDashPattern,
}: PolylineProps) {
  // Dashes depend on the width and are part of the look, so dashed lines of different widths may
  // not share layers.
  const dashes = lineDashPattern && toDashes(lineDashPattern, strokeWidth, lineCap === 'round')
  useShape('LineString', coordinates, { strokeColor, strokeWidth }, [
    {
      type: 'line',
      layout: { 'line-cap': lineCap, 'line-join': lineJoin },
      paint: { ...strokePaint, ...(dashes && { 'line-dasharray': dashes }) },
    },
  ])
  return null
}

export function Polygon({
  coordinates,
  fillColor = 'transparent',
  strokeColor = '#000',
  strokeWidth = 1,
}: PolygonProps) {
  // The outline comes second, so it lies on top of the fill.
  useShape('Polygon', coordinates, { fillColor, strokeColor, strokeWidth }, [
    { type: 'fill', paint: { 'fill-color': ['get', 'fillColor'] } },
    { type: 'line', layout: { 'line-join': 'round' }, paint: strokePaint },
  ])
  return null
}
