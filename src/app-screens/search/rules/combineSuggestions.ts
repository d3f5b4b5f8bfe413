import { SuggestionType, type LocationSuggestion } from './LocationSuggestion'

/** Stops stand before all that the platform's search has found. */
export function combineSuggestions(
  suggestions: readonly LocationSuggestion[],
  stops: readonly LocationSuggestion[],
): LocationSuggestion[] {
  const first = suggestions.findIndex(({ type }) => type === SuggestionType.PlacesPrediction)
  const end = first < 0 ? suggestions.length : first
  return [...suggestions.slice(0, end), ...stops, ...suggestions.slice(end)]
}

/**
 * Several stops may share a name, and mean one place to whoever only wants to remember it. The first stays
 * where it is, however many the next pages bring.
 */
export function dropSameNames(stops: readonly LocationSuggestion[]): LocationSuggestion[] {
  const names = new Set<string>()
  return stops.filter(({ name }) => !names.has(name) && names.add(name))
}
