import { useState } from 'react'

import { JourneyTimelineTransformer } from '@/app-screens/plan-trip/rules/JourneyTimelineTransformer'
import type { IdentifiedJourneyOption } from '@/app-screens/plan-trip/rules/TripOptionRecord'

import { useMapFitToCoords } from './useMapFitToCoords'
import { MapMarkerHelper } from '../../ride/MapMarkerHelper'
import { JourneyLegsMap } from '../journey/JourneyLegsMap'
import { buildSimpleJourneyRoute } from '../journey/journeyRoute'

function build(option: IdentifiedJourneyOption) {
  const journey = JourneyTimelineTransformer.fromJourneyOption(option)
  const route = buildSimpleJourneyRoute(journey)
  return { journey, route, coordinates: MapMarkerHelper.getAllCoordinates(route) }
}

/** A planned journey. It is drawn as it first was: another one needs another key. */
export function MapJourneyMarkers({ journeyOption }: { journeyOption: IdentifiedJourneyOption }) {
  const [{ journey, route, coordinates }] = useState(() => build(journeyOption))
  useMapFitToCoords(coordinates, route)
  return <JourneyLegsMap simpleJourneyRoute={route} selectedJourney={journey} />
}
