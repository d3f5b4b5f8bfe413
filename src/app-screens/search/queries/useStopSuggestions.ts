import { useMemo } from 'react'

import type { Stop } from '@quillon/api-client/records/stop'

import { usePaginatedStops } from './usePaginatedStops'
import { SuggestionType, type LocationSuggestion } from '../rules/LocationSuggestion'

const toSuggestion = ({ id, name, code, description, location }: Stop): LocationSuggestion => ({
  type: SuggestionType.Stop,
  key: id,
  name: name || code,
  address: null,
  description,
  location,
})

export function useStopSuggestions(search: string, { enabled = true } = {}) {
  const { stops, ...paging } = usePaginatedStops({ search, enabled })
  return { ...paging, suggestions: useMemo(() => stops.map(toSuggestion), [stops]) }
}
