import { buildPoint, type Point } from '@quillon/geometry/geoJson'

import type { PartialPlanTripParams } from '@/app-core/routing/planTripParams'
import { SearchLocationType } from '@/app-core/routing/tripVocabulary'
import { st } from '@/locales'

import { SuggestionType, type LocationSuggestion } from './LocationSuggestion'

/** What the trip remembers of one of its ends. */
export type EndPlace = {
  name?: string
  address?: string
  latitude?: number
  longitude?: number
  notes?: string
}

export const getOtherSearchType = (type: SearchLocationType | undefined) =>
  type === SearchLocationType.Origin ? SearchLocationType.Destination : SearchLocationType.Origin

export const readEnd = (params: PartialPlanTripParams, type: SearchLocationType): EndPlace =>
  type === SearchLocationType.Origin
    ? {
        name: params.pickupName,
        address: params.pickupAddress,
        latitude: params.pickupLat,
        longitude: params.pickupLng,
        notes: params.pickupNotes,
      }
    : {
        name: params.dropoffName,
        address: params.dropoffAddress,
        latitude: params.dropoffLat,
        longitude: params.dropoffLng,
        notes: params.dropoffNotes,
      }

/** The fields of the planned trip that say all of an end: what it doesn't have is cleared. */
export const writeEnd = (
  type: SearchLocationType,
  { name, address, latitude, longitude, notes }: EndPlace,
): PartialPlanTripParams =>
  type === SearchLocationType.Origin
    ? {
        pickupName: name,
        pickupAddress: address,
        pickupLat: latitude,
        pickupLng: longitude,
        pickupNotes: notes,
      }
    : {
        dropoffName: name,
        dropoffAddress: address,
        dropoffLat: latitude,
        dropoffLng: longitude,
        dropoffNotes: notes,
      }

export const getAddress = ({ address, name }: LocationSuggestion) => address || name

/** An end of the trip as a choice of the search; nothing when it hasn't been set. */
export function tryBuildSuggestion({
  name,
  address,
  latitude,
  longitude,
  notes,
}: EndPlace): LocationSuggestion | null {
  if (!address) return null
  const location = latitude && longitude ? buildPoint(longitude, latitude) : null
  const kept = { endName: name, locationNotes: notes, location }
  if (address !== st.screens.search.currentLocation()) {
    return { type: SuggestionType.Location, key: address, name: address, address, ...kept }
  }
  // The start of the planning names the rider's position so, until its address is known.
  return (
    location && {
      type: SuggestionType.CurrentLocation,
      key: 'currentLocation',
      name: address,
      ...kept,
    }
  )
}

/** What the trip remembers of a choice, which `location` has been found for. */
export const getChosenEnd = (choice: LocationSuggestion | null, location?: Point): EndPlace =>
  choice
    ? {
        name: choice.endName,
        address: getAddress(choice),
        latitude: location?.coordinates[1],
        longitude: location?.coordinates[0],
        notes: choice.locationNotes ?? undefined,
      }
    : {}
