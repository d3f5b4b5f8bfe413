import { useState } from 'react'

import { fromJourneyOption } from '@/app-screens/booked-trips/rules/journeyTimeline'
import type { IdentifiedJourneyOption } from '@/app-screens/plan-trip/rules/TripOptionRecord'

import { useMapFitToCoords } from './useMapFitToCoords'
import { geoJsonToCoords } from '../../camera/conversions'
import { getAllCoordinates } from '../../ride/framing'
import { JourneyLegsMap } from '../journey/JourneyLegsMap'
import { buildSimpleJourneyRoute, getLegDropoff, getLegPickup } from '../journey/journeyRoute'

function build(option: IdentifiedJourneyOption) {
  const journey = fromJourneyOption(option)
  const route = buildSimpleJourneyRoute(journey)
  // The way may lead far around both ends.
  const changes = journey.legs.flatMap((leg) => [getLegPickup(leg), getLegDropoff(leg)])
  const coordinates = [
    ...getAllCoordinates(route),
    ...changes.flatMap((place) => (place ? [geoJsonToCoords(place)] : [])),
  ]
  return { journey, route, coordinates }
}

/** A planned journey. It is drawn as it first was: another one needs another key. */
export function MapJourneyMarkers({ journeyOption }: { journeyOption: IdentifiedJourneyOption }) {
  const [{ journey, route, coordinates }] = useState(() => build(journeyOption))
  useMapFitToCoords(coordinates, route)
  return <JourneyLegsMap simpleJourneyRoute={route} selectedJourney={journey} />
}
