/*
 * Describes how the town looks: colours, widths and names as map layers over the sources from
 * `drawing`. Layers are stacked in the order ground, ways, names, so streets cover houses and
 * names lie over both. The helpers build style expressions that the map evaluates for each feature
 * and zoom, mostly by looking up its `kind`. A layer's `source` must be a key of `sources`, and
 * its kinds must be spelled as they are there.
 */
import type {
  ExpressionSpecification,
  LayerSpecification,
  StyleSpecification,
  SymbolLayerSpecification,
} from 'maplibre-gl'

import { sources } from './drawing'
import { toPosition } from './plane'

/**
 * The keys are the kinds given to features of the `land` source; one without a colour here would
 * vanish into the background, which has the same colour as the fallback.
 */
const land = {
  field0: '#EFF0DC',
  field1: '#EAEFD8',
  field2: '#F3EFD9',
  town: '#EFECE5',
  wood: '#CFE3C6',
  bank: '#DCECD2',
  park: '#CBE6BE',
  sports: '#C3E4C8',
  school: '#F4EBD2',
  hospital: '#F7E1E1',
  shops: '#EEE4F1',
}

/** Dark enough to be read as letters, too. */
const placeColors = {
  transit: '#1F5BC4',
  health: '#B8323F',
  learning: '#725523',
  shop: '#6A45B5',
  food: '#A04E12',
  leisure: '#1A6E60',
  public: '#4A5460',
}
/** What people look for from further away. */
const landmarks = ['transit', 'health']
/**
 * Taken from the colours, so a kind added there gets its dots and names in the later-appearing
 * group without further change.
 */
const otherPlaces = Object.keys(placeColors).filter((kind) => !landmarks.includes(kind))

/**
 * The inner `get` reads the feature's kind and the outer one looks it up in `values`. A kind
 * without an entry gives null, which `coalesce` replaces: with `{ main: 38, street: 27 }` and 21,
 * a lane comes out 21 wide.
 */
const byKind = (
  values: Record<string, string | number>,
  otherwise: string | number,
): ExpressionSpecification => ['coalesce', ['get', ['get', 'kind'], ['literal', values]], otherwise]

/**
 * An expression is allowed so that `byKind` can sit inside `growing`. It cannot be the other way
 * round, as MapLibre accepts `zoom` only in an outermost `interpolate` or `step`.
 */
type Size = number | ExpressionSpecification

/** Grows with the ground: from its size at zoom 12 to that at zoom 18. */
const growing = (from: Size, to: Size): ExpressionSpecification => [
  'interpolate',
  ['exponential', 1.6],
  ['zoom'],
  12,
  from,
  18,
  to,
]

/**
 * From 14, opacity is 0 at zoom 14, 0.5 at 14.3 and 1 from 14.6 on.
 */
const fadingIn = (from: number): ExpressionSpecification => [
  'interpolate',
  ['linear'],
  ['zoom'],
  from,
  0,
  from + 0.6,
  1,
]

/**
 * Each stretch of street is a line of its own; round ends fill the notches where stretches meet at
 * an angle.
 */
const round = { 'line-cap': 'round', 'line-join': 'round' } as const

const ground: LayerSpecification[] = [
  { id: 'ground', type: 'background', paint: { 'background-color': '#F6F5F0' } },
  {
    id: 'land',
    type: 'fill',
    source: 'land',
    paint: { 'fill-antialias': false, 'fill-color': byKind(land, '#F6F5F0') },
  },
  { id: 'water', type: 'fill', source: 'water', paint: { 'fill-color': '#A9D3F0' } },
  {
    id: 'paths',
    type: 'line',
    source: 'paths',
    minzoom: 14,
    layout: round,
    paint: { 'line-color': '#FFFFFF', 'line-width': growing(0.5, 7) },
  },
  {
    id: 'trees',
    type: 'circle',
    source: 'trees',
    minzoom: 14.5,
    paint: { 'circle-color': '#A9D39B', 'circle-radius': growing(0.6, 18), 'circle-opacity': 0.8 },
  },
  {
    id: 'houses',
    type: 'fill',
    source: 'houses',
    minzoom: 14,
    paint: {
      'fill-color': '#E2DBD0',
      'fill-outline-color': '#D3CABC',
      'fill-opacity': fadingIn(14),
    },
  },
]

/**
 * Streets are drawn twice from the same lines: first wider and darker, then narrower and lighter,
 * so a rim shows. At zoom 18 a main road of 33 on 38 leaves 2.5 pixels on each side. Two separate
 * layers keep rims from cutting across crossings. The railway works likewise, with white dashes,
 * measured in line widths, over a grey line.
 */
const ways: LayerSpecification[] = [
  {
    id: 'street-edges',
    type: 'line',
    source: 'streets',
    layout: round,
    paint: {
      'line-color': byKind({ main: '#E5C47C' }, '#D8D2C7'),
      'line-width': growing(
        byKind({ main: 3.2, street: 1.4 }, 1.1),
        byKind({ main: 38, street: 27 }, 21),
      ),
    },
  },
  {
    id: 'streets',
    type: 'line',
    source: 'streets',
    layout: round,
    paint: {
      'line-color': byKind({ main: '#FFE7AE' }, '#FFFFFF'),
      'line-width': growing(
        byKind({ main: 2.2, street: 1 }, 0.7),
        byKind({ main: 33, street: 23 }, 17),
      ),
    },
  },
  {
    id: 'railway',
    type: 'line',
    source: 'railway',
    paint: { 'line-color': '#B4AEA4', 'line-width': growing(1, 8) },
  },
  {
    id: 'sleepers',
    type: 'line',
    source: 'railway',
    minzoom: 13,
    paint: {
      'line-color': '#FFFFFF',
      'line-width': growing(0.5, 4.5),
      'line-dasharray': [4, 4],
    },
  },
]

/** Without a glyph address in the style, the map draws letters with the fonts that the app brings. */
const font = (weight: 500 | 700) => [`Inter-${weight}`, 'Arial']

/**
 * `layer` is spread first so that it cannot replace the id, source or filter, while its layout and
 * paint are merged last and override the defaults one property at a time.
 */
const nameOf = (
  id: string,
  kinds: string[],
  layer: Partial<Pick<SymbolLayerSpecification, 'minzoom' | 'maxzoom' | 'layout' | 'paint'>>,
): SymbolLayerSpecification => ({
  ...layer,
  id,
  type: 'symbol',
  source: 'names',
  filter: ['in', ['get', 'kind'], ['literal', kinds]],
  layout: { 'text-field': ['get', 'name'], 'text-font': font(500), ...layer.layout },
  paint: { 'text-halo-color': '#FFFFFF', 'text-halo-width': 1.4, ...layer.paint },
})

const waterNames = { 'text-color': '#1F5F8F', 'text-halo-color': '#A9D3F0' }

/**
 * Main streets and the rest share one source but are split by the filter, so that each group can
 * have its own `minzoom`.
 */
const streetNames = (id: string, isMain: boolean, minzoom: number): SymbolLayerSpecification => ({
  id,
  type: 'symbol',
  source: 'streets',
  minzoom,
  filter: [isMain ? '==' : '!=', ['get', 'kind'], 'main'],
  layout: {
    'symbol-placement': 'line',
    'symbol-spacing': 320,
    'text-field': ['get', 'name'],
    'text-font': font(500),
    'text-size': ['interpolate', ['linear'], ['zoom'], 14, 11.5, 18, 16],
  },
  paint: { 'text-color': '#5A554C', 'text-halo-color': '#FFFFFF', 'text-halo-width': 1.6 },
})

/** A dot for each place, and its name beside it. */
const placesOf = (id: string, kinds: string[], minzoom: number): LayerSpecification[] => [
  {
    id,
    type: 'circle',
    source: 'names',
    minzoom,
    filter: ['in', ['get', 'kind'], ['literal', kinds]],
    paint: {
      'circle-color': byKind(placeColors, placeColors.public),
      'circle-radius': ['interpolate', ['linear'], ['zoom'], 14, 3, 18, 7],
      'circle-stroke-color': '#FFFFFF',
      'circle-stroke-width': 1.5,
    },
  },
  nameOf(`${id}-names`, kinds, {
    minzoom,
    layout: {
      'text-size': ['interpolate', ['linear'], ['zoom'], 14, 11.5, 18, 14],
      'text-max-width': 7,
      'text-variable-anchor': ['top', 'left', 'right', 'bottom'],
      'text-radial-offset': 0.7,
    },
    paint: { 'text-color': byKind(placeColors, placeColors.public) },
  }),
]

/* Where names would meet, the later layer's is drawn. */
const names: LayerSpecification[] = [
  streetNames('street-names', false, 14.3),
  streetNames('main-street-names', true, 13),
  nameOf('river-name', ['river'], {
    minzoom: 13,
    layout: { 'symbol-placement': 'line', 'text-size': 12, 'text-letter-spacing': 0.1 },
    paint: waterNames,
  }),
  nameOf('lake-name', ['water'], {
    layout: { 'text-size': 15, 'text-letter-spacing': 0.15 },
    paint: waterNames,
  }),
  nameOf('park-names', ['park'], {
    minzoom: 14,
    layout: { 'text-size': 12, 'text-max-width': 6 },
    paint: { 'text-color': '#35652F', 'text-halo-color': '#E4F3DC' },
  }),
  ...placesOf('places', otherPlaces, 15),
  ...placesOf('landmarks', landmarks, 13.6),
  nameOf('village-names', ['village'], {
    layout: { 'text-size': 13 },
    paint: { 'text-color': '#3D3A35' },
  }),
  nameOf('town-name', ['town'], {
    maxzoom: 13.5,
    layout: { 'text-size': 20, 'text-font': font(700), 'text-allow-overlap': true },
    paint: { 'text-color': '#3D3A35', 'text-halo-width': 2 },
  }),
]

/** The town as a map style that needs no other server. */
export const mapStyle: StyleSpecification = {
  version: 8,
  name: 'Ferrow',
  center: toPosition([0, 0]),
  zoom: 14,
  sources,
  layers: [...ground, ...ways, ...names],
}
