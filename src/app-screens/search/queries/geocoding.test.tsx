import { renderHook, waitFor } from '@testing-library/react-native'

import { buildPoint } from '@quillon/geometry/geoJson'

import { QueryCache } from '@/testing/QueryCache'
import { signIn } from '@/testing/signIn'
import { startPlatform } from '@/testing/startPlatform'

import { useGeocodeLocation } from './useGeocodeLocation'
import { useReverseGeocode } from './useReverseGeocode'
import type { LocationSuggestion } from '../rules/LocationSuggestion'

const platform = startPlatform()
const stop = signIn(platform).agency.stops.all.find(({ name }) => name === 'Town Library')!
const [longitude, latitude] = stop.location.coordinates

test('a point is named by its address, and a prediction leads back to the point', async () => {
  const here = { latitude, longitude, fetchAddressName: true }
  const { result: place } = renderHook(() => useReverseGeocode(here), { wrapper: QueryCache })
  await waitFor(() => expect(place.current.data).toBeDefined())
  const { placeId, address, addressName } = place.current.data!
  expect(address).toContain(addressName)

  const prediction = { type: 'placesPrediction', key: placeId!, name: addressName! } as const
  const { result: located } = renderHook(() => useGeocodeLocation(prediction), {
    wrapper: QueryCache,
  })
  await waitFor(() => expect(located.current.data).toBeDefined())
  const [foundLongitude, foundLatitude] = located.current.data!.coordinates
  expect(foundLongitude).toBeCloseTo(longitude, 3)
  expect(foundLatitude).toBeCloseTo(latitude, 3)
})

test('a point keeps its address when its name can’t be had', async () => {
  await platform.spoil({ kind: 'error', status: 404, path: '/v1/places/placeDetails', times: 1 })
  const there = { latitude, longitude: longitude + 0.001, fetchAddressName: true }
  const { result: place } = renderHook(() => useReverseGeocode(there), { wrapper: QueryCache })
  await waitFor(() => expect(place.current.data?.address).toBeTruthy())
})

test('where the rider is now is never taken from an earlier choice', () => {
  const here = (east: number): LocationSuggestion => ({
    type: 'currentLocation',
    key: 'currentLocation',
    name: 'Current location',
    location: buildPoint(east, 45),
  })
  const { result, rerender } = renderHook(useGeocodeLocation, {
    wrapper: QueryCache,
    initialProps: here(1),
  })
  rerender(here(2))
  expect(result.current.data).toEqual(buildPoint(2, 45))
})
