import type {
  JourneyCancellation,
  JourneyOptionsQuery,
  JourneyQuery,
  NewJourney,
} from '@quillon/api-client/client/journeys'

import { ApiClientBuilder } from '../clients/ApiClientBuilder'

export const getJourney = (id: string) => ApiClientBuilder.build().journeyResource.get(id)

export async function getActiveJourney(query: JourneyQuery) {
  const { data } = await ApiClientBuilder.build().journeyResource.listActiveJourneys(query)
  return data
}

export const listJourney = (query: JourneyQuery) =>
  ApiClientBuilder.build().journeyResource.list(query)

export const getJourneyOptions = (query: JourneyOptionsQuery) =>
  ApiClientBuilder.build().journeyOptions.list(query)

export const postJourney = (journey: NewJourney) =>
  ApiClientBuilder.build().journeyResource.post(journey)

export const cancelJourney = (id: string, cancellation: JourneyCancellation) =>
  ApiClientBuilder.build().journeyResource.patch(id, cancellation)
