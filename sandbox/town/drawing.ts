/*
 * Gathers the town's shapes into the GeoJSON sources that the map style draws. Shapes arrive in
 * metres or grid blocks, and the small helpers here turn them into features, converting to
 * longitude and latitude at that last step. Layers pick features by source name and by the `kind`
 * property, so both have to agree with the style. Everything is built once, when the module loads.
 */
import type { Feature, Geometry } from 'geojson'
import type { GeoJSONSourceSpecification } from 'maplibre-gl'

import { farRoads, fields, towns, woods } from './country'
import { buildingsOn, houses } from './houses'
import { grounds, outline } from './land'
import { places } from './places'
import { bend, chance, railwayRow, townEdge } from './plan'
import { insideOf, smooth, toPosition, type Line, type Metres } from './plane'
import { edges } from './streets'
import { banks, isInLake, lake, river, riverCourse, waterside } from './water'

/* The town as the map's sources. */

type Properties = { kind?: string; name?: string }

const feature = (geometry: Geometry, properties: Properties = {}): Feature => ({
  type: 'Feature',
  properties,
  geometry,
})

/**
 * GeoJSON wants a polygon's ring to end where it began, while rings in the plan leave the closing
 * point out. An empty ring would throw here.
 */
const ring = (points: Line) => [...points, points[0]!].map(toPosition)

const area = (points: Line, properties?: Properties) =>
  feature({ type: 'Polygon', coordinates: [ring(points)] }, properties)

const line = (points: Line, properties?: Properties) =>
  feature({ type: 'LineString', coordinates: points.map(toPosition) }, properties)

const point = (at: Metres, properties?: Properties) =>
  feature({ type: 'Point', coordinates: toPosition(at) }, properties)

const source = (...features: Feature[]): GeoJSONSourceSpecification => ({
  type: 'geojson',
  data: { type: 'FeatureCollection', features },
})

/**
 * Through the town the line follows the grid from column -34 to 65, half a block north of
 * `railwayRow`, in the row of blocks that gets no houses.
 */
const railway = smooth([
  [-44_000, 9000],
  [-24_000, 5600],
  [-14_000, 3000],
  [-9000, 2100],
  ...Array.from({ length: 34 }, (_, index) => bend([-34 + index * 3, railwayRow + 0.5])),
  [9000, -200],
  [14_000, -500],
  [24_000, 2000],
  [44_000, 8000],
])

/** A loose grid of trees on the ground's area. */
function treesOn(ground: Line): Metres[] {
  const isOnGround = insideOf(ground)
  const spacing = 26
  // Offsets from -780 to 754 metres, measured from the ground's first outline point, not its
  // middle; a park reaching further than that would have no trees at its far end.
  const reach = Array.from({ length: 60 }, (_, index) => (index - 30) * spacing)
  const [x, y] = ground[0]!
  // Each tree shifts by up to 18.2 metres, less than the spacing, so neighbours in a row keep
  // their order. The draw above 0.45 keeps roughly 55 in 100 and comes first, sparing the others
  // the costlier ring test.
  return reach
    .flatMap((east) => reach.map((north): Metres => [x + east, y + north]))
    .map(([east, north]): Metres => [
      east + spacing * 0.7 * chance(east, north),
      north + spacing * 0.7 * chance(north, east),
    ])
    .filter((tree) => chance(...tree) > 0.45 && isOnGround(tree))
}

const parks = grounds.filter(({ kind }) => kind === 'park')

/**
 * The mean of the outline's points, which serves as a middle because `outline` spaces them evenly
 * along the grid.
 */
const middleOf = (points: Line): Metres => [
  points.reduce((sum, [east]) => sum + east, 0) / points.length,
  points.reduce((sum, [, north]) => sum + north, 0) / points.length,
]

/**
 * Within a layer, later features are painted over earlier ones, so in `land` the order matters:
 * town over fields, then woods, banks and grounds on top.
 */
export const sources = {
  land: source(
    ...fields.map(({ shade, corners }) => area(corners, { kind: `field${shade}` })),
    ...[townEdge(), ...towns.map(({ edge }) => edge)].map((edge) => area(edge, { kind: 'town' })),
    ...woods.map((wood) => area(wood, { kind: 'wood' })),
    ...banks.map((bank) => area(bank, { kind: 'bank' })),
    ...grounds.map(({ kind, blocks }) => area(outline(blocks), { kind })),
  ),
  water: source(area(river), area(lake)),
  paths: source(...waterside.map((path) => line(path))),
  trees: source(
    feature({
      type: 'MultiPoint',
      coordinates: parks.flatMap(({ blocks }) => treesOn(outline(blocks)).map(toPosition)),
    }),
  ),
  houses: source(
    ...houses.map((block) =>
      feature({ type: 'MultiPolygon', coordinates: block.map((house) => [ring(house)]) }),
    ),
    ...grounds.flatMap(({ kind, blocks }) =>
      buildingsOn(kind, blocks).map((building) => area(building)),
    ),
  ),
  streets: source(
    ...edges.map(({ line: points, street: { kind, name } }) => line(points, { kind, name })),
    ...farRoads.map((road) => line(road, { kind: 'main' })),
  ),
  railway: source(line(railway)),
  names: source(
    point([0, 0], { kind: 'town', name: 'Ferrow' }),
    ...towns.map(({ name, middle }) => point(middle, { kind: 'village', name })),
    point([300, -2600], { kind: 'water', name: 'Lake Ferrow' }),
    line(
      riverCourse.filter((point) => !isInLake(point)),
      { kind: 'river', name: 'Sable River' },
    ),
    ...parks.map(({ name, blocks }) => point(middleOf(outline(blocks)), { kind: 'park', name })),
    ...places.map(({ name, kind, point: at }) => point(at, { kind, name })),
  ),
}
