import { act, renderHook } from '@testing-library/react-native'

import { LocationStore } from '@/app-core/location/LocationStore'
import { ServiceStore } from '@/app-screens/plan-trip/stores/ServiceStore'
import { screenReader } from '@/device/screen-reader'
import { st } from '@/locales'
import { hurry } from '@/testing/outcomeOf'
import { QueryCache } from '@/testing/QueryCache'
import { signIn } from '@/testing/signIn'
import { startPlatform } from '@/testing/startPlatform'

import { useSearchAnnouncement } from './useSearchAnnouncement'
import { useAutoSuggestions } from '../queries/useAutoSuggestions'
import { useLocationSuggester } from '../queries/useLocationSuggester'
import { changeSearch, openSearch } from '../rules/searchState'

jest.mock('expo-router', () => ({ useIsFocused: () => true }))

const platform = startPlatform({ world: 'town' })
signIn(platform)

const typed = changeSearch(openSearch({}), { do: 'type', type: 'destination', text: 'library' })
const useTripEnd = () => useLocationSuggester(typed)
const useFavorite = () => useAutoSuggestions('library', { enabled: true })

test.each([
  ['one end of a trip', useTripEnd],
  ['a favourite', useFavorite],
])('a search for %s that fails again and again is told once', async (_for, useSuggestions) => {
  jest.spyOn(LocationStore, 'getCurrentLocationWithPermission').mockResolvedValue(null)
  await act(() => ServiceStore.update())
  const path = '/v1/places/autocomplete'
  await platform.spoil({ kind: 'hang', path, times: 2 })
  await platform.spoil({ kind: 'error', status: 503, path, times: 1 })
  const announce = jest.spyOn(screenReader, 'announce').mockReset()

  hurry()
  const useSearch = () => useSearchAnnouncement(useSuggestions(), { enabled: true })
  const { unmount } = renderHook(useSearch, { wrapper: QueryCache })
  for (let second = 0; second < 200; second++) {
    await act(() => jest.advanceTimersByTimeAsync(1000))
    await act(() => new Promise((resolve) => setImmediate(resolve)))
  }
  expect(announce.mock.calls.flat()).toEqual([
    'Searching...',
    expect.stringContaining(st.errors.errorOccurred()),
    '4 location suggestions found',
  ])
  unmount()
  jest.useRealTimers()
})
