import type {
  JourneyCancellation,
  JourneyOptionsQuery,
  JourneyQuery,
  NewJourney,
} from '@quillon/api-client/client/journeys'

import { ApiClientBuilder } from '../clients/ApiClientBuilder'
import type { ClientConfiguration } from '../clients/ClientBuilderHelper'

export const getJourney = (id: string) => ApiClientBuilder.build().journeyResource.get(id)

export async function getActiveJourney(query: JourneyQuery, config?: ClientConfiguration) {
  const { data } = await ApiClientBuilder.build(config).journeyResource.listActiveJourneys(query)
  return data
}

export const listJourney = (query: JourneyQuery) =>
  ApiClientBuilder.build().journeyResource.list(query)

export const getJourneyOptions = (query: JourneyOptionsQuery) =>
  ApiClientBuilder.build().journeyOptions.list(query)

export const postJourney = (journey: NewJourney, config?: ClientConfiguration) =>
  ApiClientBuilder.build(config).journeyResource.post(journey)

export const cancelJourney = (
  id: string,
  cancellation: JourneyCancellation,
  config?: ClientConfiguration,
) => ApiClientBuilder.build(config).journeyResource.patch(id, cancellation)
