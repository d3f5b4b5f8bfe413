import { useEffect, useState } from 'react'

import { ReverseGeocoder } from './queries/ReverseGeocoder'
import { SuggestionType, type LocationSuggestion } from './rules/LocationSuggestion'
import type { SearchState } from './rules/searchState'

/**
 * A trip from where the rider is starts without an address. Looks for it as the search opens, and
 * gives the choice for as long as it waits.
 */
export function useUnnamedPosition(
  { origin, destination }: SearchState,
  onNamed: (unnamed: LocationSuggestion, address: string) => void,
) {
  const [unnamed] = useState(() =>
    [origin.choice, destination.choice].find(
      (choice) => choice?.type === SuggestionType.CurrentLocation,
    ),
  )
  const [isLookedFor, setLookedFor] = useState(Boolean(unnamed))
  useEffect(() => {
    if (!unnamed?.location) return
    void ReverseGeocoder.reverseGeocode(unnamed.location).then((place) => {
      if (place?.address) onNamed(unnamed, place.address)
      setLookedFor(false)
    })
  }, [unnamed, onNamed])
  const isChosen = origin.choice === unnamed || destination.choice === unnamed
  return isLookedFor && isChosen ? unnamed : undefined
}
