import { keepPreviousData, useQuery } from '@tanstack/react-query'
import { useMemo } from 'react'

import { settleWithin } from '@quillon/time/settleWithin'

import { st } from '@/locales'

import { LocationSuggester } from './LocationSuggester'
import { ReverseGeocoder } from './ReverseGeocoder'
import {
  buildSetOnMap,
  fetchRecentAddresses,
  findPlaces,
  patience,
  readFrom,
} from './suggestionBuilders'
import { useSettledText } from './useSettledText'
import { useStopSuggestions } from './useStopSuggestions'
import { dropSameNames } from '../rules/combineSuggestions'
import { SuggestionType, type LocationSuggestion } from '../rules/LocationSuggestion'

const none: LocationSuggestion[] = []

async function buildCurrentLocation(): Promise<LocationSuggestion[]> {
  const location = await LocationSuggester.getUserLocation({ mustBeExact: true })
  if (!location) return none
  const place = await settleWithin(patience, () => ReverseGeocoder.reverseGeocode(location), null)
  return [
    {
      type: SuggestionType.CurrentLocation,
      key: 'currentLocation',
      name: st.screens.search.currentLocation(),
      address: place?.address,
      location,
    },
  ]
}

async function findRecent(term: string) {
  const recent = await fetchRecentAddresses()
  const sought = term.toLocaleLowerCase()
  return recent.filter(({ name }) => name.toLocaleLowerCase().includes(sought))
}

async function suggest(term: string): Promise<LocationSuggestion[]> {
  const near = await LocationSuggester.getUserLocation()
  const [current, recent, places] = await Promise.all([
    buildCurrentLocation(),
    readFrom(() => findRecent(term), 'Error while getting recently used locations'),
    term ? readFrom(() => findPlaces(term, near), 'Error while getting places suggestions') : none,
  ])
  const fixed = [buildSetOnMap(), ...current]
  return term ? [...recent, ...places, ...fixed] : [...fixed, ...recent]
}

/** The places to choose from when one is to be kept, not travelled to. */
export function useAutoSuggestions(text: string, { enabled }: { enabled: boolean }) {
  const term = useSettledText(text).trim()
  const { data = none, isFetching } = useQuery({
    queryKey: ['autoSuggestions', term],
    queryFn: () => suggest(term),
    placeholderData: keepPreviousData,
    enabled,
    networkMode: 'always',
    refetchOnWindowFocus: false,
  })
  const { suggestions: stops, isLoading, ...paging } = useStopSuggestions(term, { enabled })
  return {
    ...paging,
    suggestions: useMemo(
      () => (term ? [...dropSameNames(stops), ...data] : [...data, ...dropSameNames(stops)]),
      [term, data, stops],
    ),
    isLoading: isFetching || isLoading,
  }
}
