/*
 * Puts the few style rules that the engine's map needs into the page's head. The last rule hides
 * the markers until the map has the class that `revealMarkers` adds; both take its name from the
 * same constant, so they can't drift apart.
 */
import { hasStreets } from './revealMarkers'

/** What the engine's own style sheet does for the parts that are used here; the rest is 60 KB. */
const rules = `
.maplibregl-map { position: relative; overflow: hidden; -webkit-tap-highlight-color: transparent }
.maplibregl-canvas { position: absolute; top: 0; left: 0 }
.maplibregl-canvas-container.maplibregl-interactive { cursor: grab; user-select: none }
.maplibregl-canvas-container.maplibregl-interactive:active { cursor: grabbing }
.maplibregl-canvas-container.maplibregl-touch-zoom-rotate { touch-action: pan-x pan-y }
.maplibregl-canvas-container.maplibregl-touch-drag-pan { touch-action: pinch-zoom }
.maplibregl-canvas-container.maplibregl-touch-zoom-rotate.maplibregl-touch-drag-pan { touch-action: none }
.maplibregl-marker { position: absolute; top: 0; left: 0; will-change: transform }
.maplibregl-map:not(.${hasStreets}) .maplibregl-marker { visibility: hidden }
`

/**
 * Every call appends one more style element, so this belongs where a map component is built, not
 * where it renders.
 */
export function addMapStyles() {
  const style = document.createElement('style')
  style.textContent = rules
  document.head.append(style)
}
