/*
 * Describes four GET look-ups that turn text into places and positions into addresses.
 * Autocomplete answers with a `placeId` for each suggestion, and placeDetails takes such an id to
 * give the position and address. The two geocoding operations need no earlier call: one goes from
 * a position to an address, the other from an address to a position. Answers are written inline,
 * so `Error` is the only named schema.
 */
import { describeService, securitySchemes } from '../builders/document'
import { get } from '../builders/operations'
import { reserved, standardParameters } from '../builders/parameters'
import { bool, internal, list, num, open, str } from '../builders/schemas'
import { errorRecord } from '../common/errorRecord'

/**
 * Shared by the answers of placeDetails and reverseGeocode, so a field added or renamed here
 * changes both. Reverse geocoding has the query switch `includeAddressComponents`, whose default
 * is false; placeDetails has no such switch, and geocode does not answer with these parts.
 */
const addressComponents = open({
  number: str(),
  street: str(),
  sublocality: str(),
  city: str(),
  state: str(),
  country: str(),
  postal: str(),
})

/** Finding places by name, and addresses by position. */
export const PlacesSpec = describeService({
  info: { title: 'Tavro Places API', version: 'v1' },
  operations: [
    get('/places/autocomplete', 'GET-autocomplete', {
      internal,
      summary: 'Suggestions while the user types an address or place',
      query: [
        {
          search: reserved(str('the text typed so far')),
          location: list(num(), 'a position that biases the results'),
          language: str(),
          useStrictBounds: bool(),
          radius: num('the radius to search within'),
        },
      ],
      200: list(open({ placeId: str(), label: str(), subLabel: str() })),
    }),
    get('/places/placeDetails', 'GET-placeDetails', {
      internal,
      summary: 'The position, name and address of a place found by autocomplete',
      query: [{ placeId: str(), language: str('the language of the answer') }],
      200: open({
        placeId: str(),
        name: str(),
        location: list(num()),
        address: str(),
        addressComponents,
      }),
    }),
    get('/places/reverseGeocode', 'GET-reverseGeocode', {
      internal,
      summary: 'The address at a position',
      query: [
        {
          location: list(num(), 'the position to look up'),
          language: str(),
          includeAddressComponents: bool({ default: false }),
        },
      ],
      200: open({
        placeId: str(),
        address: str(),
        addressComponents,
      }),
    }),
    get('/places/geocode', 'GET-geocode', {
      internal,
      summary: 'The position of an address',
      query: [{ address: reserved(str('the address to look up')), language: str() }],
      200: open({ placeId: str(), location: list(num()) }),
    }),
  ],
  schemas: { Error: errorRecord },
  parameters: standardParameters,
  securitySchemes,
})
