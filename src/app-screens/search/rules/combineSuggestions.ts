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
