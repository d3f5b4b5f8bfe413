/*
 * Draws the home layers with their real providers against a simulated platform, and reads from the
 * markers' test ids which stops and favourites are on the map. The region is given through the
 * context, as no real map is there to report one, with a zoom level derived from the same span.
 * Covered are the zoom level at which regular stops appear, the choice of one marker for a place,
 * and a layer that fails without the others.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native'

import type { Stop } from '@quillon/api-client/records/stop'

import { recordingReporter } from '@/app-core/logging/SentryHelper'
import { queryClient } from '@/app-core/queries/queryClient'
import { FavoritesProvider } from '@/app-screens/favorites/queries/FavoritesProvider'
import { FavoriteLocationsQueryKey } from '@/app-screens/favorites/queries/useFavoriteLocations'
import { ServiceStore } from '@/app-screens/plan-trip/stores/ServiceStore'
import { MapRegionContext } from '@/map/layout/MapLayoutContext'
import { MapPinProvider } from '@/map/pin/MapPinProvider'
import { QueryCache } from '@/testing/QueryCache'
import { signIn } from '@/testing/signIn'
import { startPlatform } from '@/testing/startPlatform'

import { HomeLayers } from './HomeLayers'
import { getZoomLevel } from '../../camera/regions'

jest.mock('@/device/map-view', () => jest.requireActual('@/testing/mapView'))
jest.mock('expo-router', () => ({ useIsFocused: () => true }))

const platform = startPlatform({ world: 'many-ways-to-travel' })
const { agency } = signIn(platform)
const onSelect = jest.fn()

function open(latitudeDelta: number) {
  const region = { latitude: 45.36, longitude: -74.2, latitudeDelta, longitudeDelta: latitudeDelta }
  render(
    <QueryCache>
      <FavoritesProvider>
        <MapPinProvider>
          <MapRegionContext.Provider value={{ region, zoomLevel: getZoomLevel(latitudeDelta) }}>
            <HomeLayers
              showStops
              showFavorites
              showFixedRouteShapes
              showVehicleRentalStations
              onSelect={onSelect}
            />
          </MapRegionContext.Provider>
        </MapPinProvider>
      </FavoritesProvider>
    </QueryCache>,
  )
}

/**
 * Stops with no importance, or with 0, count as regular.
 */
const isImportant = ({ importance }: Stop) => Boolean(importance)
const markers = () => screen.queryAllByTestId(/^map-(stop|favorite)-marker-/)
/**
 * Stop and favourite markers both end in the record's id, so one search finds either.
 */
const markerOf = ({ id }: { id: string }) =>
  markers().find(({ props }) => props.testID.endsWith(id))
function drawnStops() {
  // Cutting a favourite's test id at this length leaves "ker-" before its id, which matches no
  // stop, so the filter below drops it.
  const drawn = new Set(markers().map(({ props }) => props.testID.slice('map-stop-marker-'.length)))
  return agency.stops.all.filter(({ id }) => drawn.has(id))
}

// The services are loaded once, while cached answers and counted requests start afresh for each
// test.
beforeAll(() => ServiceStore.update())
beforeEach(() => {
  queryClient.clear()
  platform.requests.length = 0
})

// The spans lie on both sides of a rounding edge: 360 / 0.015 is 24000, whose log2 of 14.55 rounds
// to 15; 360 / 0.016 is 22500, whose log2 of 14.46 rounds to 14.
test.each([
  [15, 0.015, true],
  [14, 0.016, false],
])('at zoom level %i regular stops are shown: %s', async (_, delta, areRegularShown) => {
  open(delta)
  await waitFor(() => expect(drawnStops().filter(isImportant)).toHaveLength(3))
  // Below level 15 a single request for stops has gone out, the one that brought the important
  // ones.
  if (areRegularShown) await waitFor(() => expect(drawnStops().length).toBeGreaterThan(50))
  else expect(platform.requests.filter((each) => each.endsWith('/stops'))).toHaveLength(1)
})

test('a place has one marker: its important stop, else its favourite, else its stop', async () => {
  const [important] = agency.stops.all.filter(isImportant)
  const regular = agency.stops.all.find(({ name }) => name === 'Ferrow Museum')!
  const [atImportant, atRegular] = agency.favoriteLocations.all
  // Two favourites are moved onto stops before the map opens: one onto an important stop, which
  // wins, and one onto a regular stop, which gives way.
  atImportant!.location = important!.location
  atRegular!.location = regular.location

  open(0.015)
  const places = [important!, atRegular!, regular, atImportant!]
  await waitFor(() => {
    expect(drawnStops().length).toBeGreaterThan(50)
    expect(places.map((each) => Boolean(markerOf(each)))).toEqual([true, true, false, false])
  })

  fireEvent.press(markerOf(atRegular!)!)
  // Records hold the longitude first, a selection the latitude.
  const [longitude, latitude] = regular.location.coordinates
  const chosen = { coordinates: [latitude, longitude], favoriteId: atRegular!.id }
  expect(onSelect).toHaveBeenLastCalledWith(chosen)
})

test('a record that can’t be drawn costs its own layer', async () => {
  // React also writes errors caught by a boundary to the console.
  jest.spyOn(console, 'error').mockImplementation(() => undefined)
  const [favorite] = agency.favoriteLocations.all
  // Put into the cache before drawing, so the layer fails in the first render and the report can
  // be checked without waiting.
  queryClient.setQueryData(FavoriteLocationsQueryKey, [{ ...favorite!, location: null }])

  open(0.016)
  expect(recordingReporter.events).toMatchObject([{ context: { extra: { layer: 'favourites' } } }])
  await waitFor(() => expect(drawnStops()).not.toHaveLength(0))
})
