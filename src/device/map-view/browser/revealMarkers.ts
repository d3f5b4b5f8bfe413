import type { Map as Engine } from 'maplibre-gl'

import { isShape } from './shapeGroups'

/** Where the streets don't come, markers alone are still better than nothing. */
const longestMilliseconds = 5000

/** Markers are hidden until the map has this class. */
export const hasStreets = 'has-streets'

/** Shows the markers together with the first streets: alone they would float on an empty ground. */
export function revealMarkers(map: Engine) {
  const reveal = () => map.getContainer().classList.add(hasStreets)
  const timer = setTimeout(reveal, longestMilliseconds)
  const { unsubscribe } = map.on('sourcedata', ({ tile, sourceId }) => {
    if (!tile || isShape(sourceId)) return
    unsubscribe()
    void map.once('render', reveal)
  })
  return () => {
    clearTimeout(timer)
    unsubscribe()
  }
}
