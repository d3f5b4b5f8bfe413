import type {
  FillLayerSpecification,
  GeoJSONSource,
  LineLayerSpecification,
  Map as Engine,
} from 'maplibre-gl'

type Look<Layer> = Layer extends unknown ? Pick<Layer & object, keyof Layer & LookKey> : never
type LookKey = 'type' | 'layout' | 'paint'
export type ShapeLook = Look<LineLayerSpecification | FillLayerSpecification>

/** Shapes of one look that lie on top of one another. */
type Group = {
  source: string
  layers: string[]
  look: string
  shapes: Map<symbol, GeoJSON.Feature>
  isDue: boolean
}

const prefix = 'app-shape-'
let opened = 0

/** Of each map, the lowest first. */
const groupsOf = new WeakMap<Engine, Group[]>()

/** Whether a source of the map is the app's own drawing, and not one of the streets. */
export const isShape = (sourceId: string) => sourceId.startsWith(prefix)

/**
 * Puts a shape on top of the others, into the layers of the one below if that looks alike: the engine
 * visits every source and layer for each frame, and an agency may have hundreds of bus lines.
 */
export function addShape(map: Engine, looks: ShapeLook[]) {
  const groups = groupsOf.get(map) ?? []
  groupsOf.set(map, groups)
  const look = JSON.stringify(looks)
  const top = groups.at(-1)
  const group = top?.look === look ? top : openGroup(map, looks)
  if (group !== top) groups.push(group)
  const shape = Symbol(group.source)

  return {
    draw(feature: GeoJSON.Feature) {
      group.shapes.set(shape, feature)
      drawSoon(map, group)
    },
    remove() {
      group.shapes.delete(shape)
      // A map that is closed has taken everything along.
      if (!map.style) return
      if (group.shapes.size > 0) return drawSoon(map, group)
      groups.splice(groups.indexOf(group), 1)
      group.layers.forEach((layer) => map.removeLayer(layer))
      map.removeSource(group.source)
    },
  }
}

function openGroup(map: Engine, looks: ShapeLook[]): Group {
  const source = `${prefix}${++opened}`
  map.addSource(source, { type: 'geojson', data: { type: 'FeatureCollection', features: [] } })
  // Streets keep their names above what the app draws.
  const label = map.getLayersOrder().find((layer) => map.getLayer(layer)?.type === 'symbol')
  const layers = looks.map((each, index) => {
    const layer = `${source}-${index}`
    map.addLayer({ ...each, id: layer, source }, label)
    return layer
  })
  return { source, layers, look: JSON.stringify(looks), shapes: new Map(), isDue: false }
}

/** Shapes mostly change together: they are handed over together. */
function drawSoon(map: Engine, group: Group) {
  if (group.isDue) return
  group.isDue = true
  queueMicrotask(() => {
    group.isDue = false
    if (!map.style) return
    const features = [...group.shapes.values()]
    map.getSource<GeoJSONSource>(group.source)?.setData({ type: 'FeatureCollection', features })
  })
}
