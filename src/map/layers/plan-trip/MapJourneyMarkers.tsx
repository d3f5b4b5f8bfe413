import { useState } from 'react'

import { JourneyTimelineTransformer } from '@/app-screens/booked-trips/rules/JourneyTimelineTransformer'
import type { IdentifiedJourneyOption } from '@/app-screens/plan-trip/rules/TripOptionRecord'

import { useMapFitToCoords } from './useMapFitToCoords'
import { geoJsonToCoords } from '../../camera/conversions'
import { MapMarkerHelper } from '../../ride/MapMarkerHelper'
import { JourneyLegsMap } from '../journey/JourneyLegsMap'
import { buildSimpleJourneyRoute, getLegDropoff, getLegPickup } from '../journey/journeyRoute'

function build(option: IdentifiedJourneyOption) {
  const journey = JourneyTimelineTransformer.fromJourneyOption(option)
  const route = buildSimpleJourneyRoute(journey)
  // The way may lead far around both ends.
  const changes = journey.legs.flatMap((leg) => [getLegPickup(leg), getLegDropoff(leg)])
  const coordinates = [
    ...MapMarkerHelper.getAllCoordinates(route),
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
