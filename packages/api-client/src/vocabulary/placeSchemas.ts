/*
 * Checks the data of place lookups at run time and gives each checked shape its static type. The
 * exported types are inferred from the schemas, so a field is added or loosened in one place and
 * the check can't drift from the type. The position pair and the address parts are reused across
 * the response schemas, so a change to either reaches each response that holds it.
 */
import { z } from 'zod'

import { GeocodeLocationType, GoogleMapsError } from './place'

/** Latitude first: the reverse of the order in every GeoJSON point. */
export const placesLocationSchema = z.tuple([z.number(), z.number()])
/**
 * Comes out as `[number, number]`. Neither order nor range is checked, so a swapped pair such as
 * [-122.4, 37.8] parses as well.
 */
export type PlacesLocation = z.infer<typeof placesLocationSchema>

export const autocompleteSuggestionsResponseSchema = z.object({
  placeId: z.string(),
  label: z.string(),
  subLabel: z.string(),
})
export type AutocompleteSuggestion = z.infer<typeof autocompleteSuggestionsResponseSchema>

/**
 * `partial()` makes each part optional, so an empty object passes. A part without a value has to
 * be left out, since null fails.
 */
const addressComponentsSchema = z
  .object({
    number: z.string(),
    street: z.string(),
    unit: z.string(),
    sublocality: z.string(),
    city: z.string(),
    state: z.string(),
    stateCode: z.string(),
    country: z.string(),
    countryCode: z.string(),
    postal: z.string(),
  })
  .partial()
export type PlaceAddressComponents = z.infer<typeof addressComponentsSchema>

/**
 * Only `placeId` is certain to be there after parsing.
 */
export const placeDetailsResponseSchema = z.object({
  placeId: z.string(),
  name: z.string().optional(),
  location: placesLocationSchema.optional(),
  address: z.string().optional(),
  addressComponents: addressComponentsSchema.optional(),
})
export type PlaceDetails = z.infer<typeof placeDetailsResponseSchema>

/** The place at a position. */
export const reverseGeocodeResponseSchema = z.object({
  placeId: z.string().optional(),
  address: z.string().optional(),
  addressComponents: addressComponentsSchema.optional(),
})
export type ReverseGeocodeResult = z.infer<typeof reverseGeocodeResponseSchema>

/** The position of an address. */
export const geocodeResponseSchema = z.object({
  location: placesLocationSchema.optional(),
  placeId: z.string().optional(),
  error: z.enum(GoogleMapsError).optional(),
  /** Only a part of the address was found. */
  partialMatch: z.boolean().optional(),
  locationType: z.enum(GeocodeLocationType).optional(),
})
/**
 * No field depends on another here: a result can parse with neither `location` nor `error`, so
 * test `location` itself before using it.
 */
export type GeocodeResult = z.infer<typeof geocodeResponseSchema>
