/*
 * Gathers the browser's map, markers and shapes into one module; only the map needs the library
 * handed in.
 */
import type * as MapLibrary from 'maplibre-gl'

import { buildBrowserMap } from './BrowserMap'
import { GlidingMarker, Marker } from './markers'
import { Polygon, Polyline } from './shapes'
import type { MapModule } from '../types'

/**
 * Each call makes another map component and adds the style rules again.
 */
export const buildEngine = (library: typeof MapLibrary): MapModule => ({
  MapView: buildBrowserMap(library),
  Marker,
  GlidingMarker,
  Polyline,
  Polygon,
})
