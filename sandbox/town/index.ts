/* What worlds and answers use of the town. The map's style is asked for on its own, being large. */

export { addressAt, componentsOf, textOf } from './addresses'
export { corners } from './corners'
export { places, type Place } from './places'
export { toMetres, toPosition } from './plane'
export { townEdge } from './plan'
export { findRoute, findWalk, placeOnRoute, type Route } from './routes'
export { findById, search, type Find } from './search'
