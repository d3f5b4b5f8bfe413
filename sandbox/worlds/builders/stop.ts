import type { Stop } from '@quillon/api-client/records/stop'
import type { Zone } from '@quillon/api-client/records/zone'

import type { Agency, World } from '../../core/World'
import type { Place } from '../../town'
import { toPosition } from '../../town/plane'

/** Adds a stop in front of a place of the town, or at a corner. */
export function addStop(
  world: World,
  agency: Agency,
  place: Pick<Place, 'name' | 'point'> & Partial<Pick<Place, 'kind'>>,
  zone: Zone,
  given: Partial<Stop> = {},
): Stop {
  const stop = agency.stops.add({
    ...world.stamp(),
    code: `F${101 + agency.stops.all.length}`,
    name: place.name,
    description: place.kind ? `In front of ${place.name}` : null,
    internalDescription: null,
    location: { type: 'Point', coordinates: toPosition(place.point) },
    wheelchairBoarding: true,
    isVisibleToRiderApp: true,
    isTransitHub: place.kind === 'transit',
    isEnabled: true,
    zoneIds: [zone.id],
    icon: null,
    importance: 0,
    imageUrl: null,
    ...given,
  })
  zone.stopIds.push(stop.id)
  return stop
}
