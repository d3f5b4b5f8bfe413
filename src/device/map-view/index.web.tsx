import { useEffect, useState } from 'react'

import type {
  GlidingMarkerProps,
  MapModule,
  MapViewProps,
  MarkerProps,
  PolygonProps,
  PolylineProps,
} from './types'

/** The map engine weighs as much as half the app, so it comes when the first map is drawn. */
let engine: MapModule | undefined
const retryMilliseconds = 5000

async function loadEngine() {
  const [{ buildEngine }, library] = await Promise.all([
    import('./browser/engine'),
    import('maplibre-gl'),
  ])
  engine ??= buildEngine(library)
  return engine
}

export function MapView(props: MapViewProps) {
  const [loaded, setLoaded] = useState(engine)
  useEffect(() => {
    if (loaded) return
    let timer: ReturnType<typeof setTimeout>
    const load = () => {
      loadEngine().then(setLoaded, () => {
        // The connection may have been lost on the way.
        timer = setTimeout(load, retryMilliseconds)
      })
    }
    load()
    return () => clearTimeout(timer)
  }, [loaded])
  return loaded ? <loaded.MapView {...props} /> : null
}

/* These stand inside a map, so the engine is there. */

export const Marker = (props: MarkerProps) => engine && <engine.Marker {...props} />

export const GlidingMarker = (props: GlidingMarkerProps) =>
  engine && <engine.GlidingMarker {...props} />

export const Polyline = (props: PolylineProps) => engine && <engine.Polyline {...props} />

export const Polygon = (props: PolygonProps) => engine && <engine.Polygon {...props} />
