import { buildPoint } from '@quillon/geometry/geoJson'
import { Logger } from '@quillon/logging/Logger'

import { AddressValidator, isRecord } from './AddressValidator'
import { asyncPool } from './asyncPool'

type GeocodeResult = {
  location?: readonly number[] | null
  partialMatch?: boolean | null
  locationType?: string | null
}
type Geocode = (address: string) => Promise<GeocodeResult>
type Metadata = Readonly<Record<string, unknown>>

const GEOCODED_FIELDS = ['address1', 'city', 'province', 'zip', 'country']
const ROOFTOP = 'ROOFTOP'

const logger = Logger.build('AddressMetadataEnricher')

/** Adds the places of the addresses in a record, as far as they can be found precisely. */
export const AddressMetadataEnricher = {
  buildAddressStringForGeocode(address: Metadata): string {
    return GEOCODED_FIELDS.map((name) => address[name])
      .filter(AddressValidator.isNonEmptyString)
      .map((text) => text.trim())
      .join(', ')
  },

  async enrichMetadataWithGeocodedAddresses(
    metadata: Metadata,
    keys: readonly string[],
    geocode: Geocode,
  ): Promise<Record<string, unknown>> {
    const selected = keys.filter(
      (key) =>
        !hasLocation(metadata[key]) && AddressValidator.hasMinimumRequiredFields(metadata[key]),
    )
    const enriched = await asyncPool(selected, async (key) => [
      key,
      await addLocation(metadata[key], geocode),
    ])
    return { ...metadata, ...Object.fromEntries(enriched) }
  },
}

async function addLocation(value: unknown, geocode: Geocode): Promise<unknown> {
  const address = AddressValidator.extractAddress(value)
  if (!address) return value
  try {
    const result = await geocode(AddressMetadataEnricher.buildAddressStringForGeocode(address))
    const [latitude, longitude, ...rest] = result.location ?? []
    if (latitude === undefined || longitude === undefined || rest.length > 0) return value
    if (!isPreciseMatch(result)) {
      const { partialMatch, locationType } = result
      logger.info('Skipping imprecise geocode match', { partialMatch, locationType })
      return value
    }
    const location = buildPoint(longitude, latitude)
    return address === value ? { address, location } : { ...(value as Metadata), location }
  } catch (error) {
    logger.warn('Error geocoding address', { error })
    return value
  }
}

function hasLocation(value: unknown): boolean {
  const location = isRecord(value) ? value.location : undefined
  const coordinates = isRecord(location) ? location.coordinates : undefined
  return (
    Array.isArray(coordinates) &&
    coordinates.length === 2 &&
    coordinates.every((coordinate) => typeof coordinate === 'number')
  )
}

function isPreciseMatch({ partialMatch, locationType }: GeocodeResult): boolean {
  return !partialMatch && (!locationType || locationType === ROOFTOP)
}
