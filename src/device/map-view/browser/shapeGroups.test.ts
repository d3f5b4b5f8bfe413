/*
 * Checks how `addShape` shares sources and layers, against a fake map that keeps the names in each
 * source and a list of the layers. Shapes are handed over in a microtask, so the test awaits a
 * resolved promise before it looks. Its steps build on one another: shapes are added, then
 * changed, then removed.
 */
import type { Map as Engine } from 'maplibre-gl'

import { addShape, type ShapeLook } from './shapeGroups'

/** The parts of the engine that shapes are drawn with; `drawn` tells what each source holds. */
function buildEngine() {
  const drawn = new Map<string, string[]>()
  const layers: string[] = []
  const engine = {
    style: {},
    addSource: (id: string) => drawn.set(id, []),
    removeSource: (id: string) => drawn.delete(id),
    getSource: (id: string) =>
      drawn.has(id)
        ? {
            setData({ features }: GeoJSON.FeatureCollection) {
              const names = features.map(({ properties }) => properties!.name as string)
              drawn.set(id, names)
            },
          }
        : undefined,
    // `names` is the only symbol layer, so each shape's layer has to be added below it.
    // `removeLayer` counts on that when it looks up its entry.
    getLayersOrder: () => ['ground', 'names'],
    getLayer: (id: string) => ({ type: id === 'names' ? 'symbol' : 'fill' }),
    addLayer: ({ id }: { id: string }, below: string) => layers.push(`${id} below ${below}`),
    removeLayer: (id: string) => layers.splice(layers.indexOf(`${id} below names`), 1),
  }
  return { map: engine as unknown as Engine, drawn: () => [...drawn.values()], layers }
}

const solid: ShapeLook[] = [{ type: 'line' }]
const dotted: ShapeLook[] = [{ type: 'line', paint: { 'line-dasharray': [0, 2] } }]

test('lines that look alike share a source and a layer, and lie in the order in which they came', async () => {
  const { map, drawn, layers } = buildEngine()
  const add = (name: string, look = solid) => {
    const shape = addShape(map, look)
    const draw = (properties: { name: string }) =>
      shape.draw({ type: 'Feature', properties, geometry: { type: 'LineString', coordinates: [] } })
    draw({ name })
    return { ...shape, rename: (next: string) => draw({ name: next }) }
  }
  const edge = add('edge')
  const middle = add('middle')
  const walk = add('walk', dotted)
  // It looks like the first two, but only the topmost group is compared, and that is the dotted
  // walk's. Joining the lower group would put it beneath the walk.
  add('bus above the walk')
  await Promise.resolve()
  expect(drawn()).toEqual([['edge', 'middle'], ['walk'], ['bus above the walk']])
  expect(layers).toHaveLength(3)

  edge.rename('moved edge')
  // The walk was alone in its group, so its source and layer go at once. The edge keeps its place
  // before the middle, as setting an existing key of a `Map` doesn't move it.
  walk.remove()
  await Promise.resolve()
  expect(drawn()).toEqual([['moved edge', 'middle'], ['bus above the walk']])

  edge.remove()
  // Removing the edge has already queued a drawing of the group. When that runs, the source is
  // gone and it does nothing.
  middle.remove()
  await Promise.resolve()
  expect(drawn()).toEqual([['bus above the walk']])
  expect(layers).toHaveLength(1)
})
