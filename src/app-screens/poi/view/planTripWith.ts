import type { SearchLocationType } from '@/app-core/routing/tripVocabulary'
import { routeToStartPlanTrip } from '@/app-screens/plan-trip/stores/routeToStartPlanTrip'
import { writeEnd } from '@/app-screens/search/rules/tripEnds'

/** What a trip remembers of one of its ends; without an address it would count as missing. */
export type EndPlace = {
  name?: string
  address: string
  latitude: number
  longitude: number
  notes?: string
}

/** Starts to plan a trip from or to a place. */
export const planTripWith = (end: SearchLocationType, place: EndPlace) =>
  routeToStartPlanTrip(writeEnd(end, place))
