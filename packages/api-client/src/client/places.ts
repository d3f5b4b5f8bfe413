/*
 * Looks up suggestions for typed text, details by place id, and conversions between addresses and
 * locations. Each class has a single get that sends its parameters as the query to the resource's
 * own path, so no id appears in the path as it would for a stored record.
 */
import { GenericResource } from '@quillon/http-client-utils/GenericResource'

import { bodyOf } from './bodyOf'
import type {
  AutocompleteSuggestion,
  GeocodeResult,
  PlaceDetails,
  PlacesLocation,
  ReverseGeocodeResult,
} from '../vocabulary/placeSchemas'

/** The two letters of the language to answer in. */
type InLanguage = { language: string }

export class AutocompleteSuggestionsResource extends GenericResource {
  /**
   * location may be left out, so suggestions can be asked for before a position is known.
   */
  async get(
    params: InLanguage & { search: string; location?: PlacesLocation },
  ): Promise<AutocompleteSuggestion[]> {
    return bodyOf(this.agent.get(this.resource, { params }))
  }
}

export class PlaceDetailsResource extends GenericResource {
  async get(params: InLanguage & { placeId: string }): Promise<PlaceDetails> {
    return bodyOf(this.agent.get(this.resource, { params }))
  }
}

export class ReverseGeocodeResource extends GenericResource {
  async get(params: InLanguage & { location: PlacesLocation }): Promise<ReverseGeocodeResult> {
    return bodyOf(this.agent.get(this.resource, { params }))
  }
}

export class GeocodeResource extends GenericResource {
  async get(params: InLanguage & { address: string }): Promise<GeocodeResult> {
    return bodyOf(this.agent.get(this.resource, { params }))
  }
}
