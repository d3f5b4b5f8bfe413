import { Slot } from 'expo-router'
import { act, renderRouter } from 'expo-router/testing-library'
import { useEffect } from 'react'

import {
  HomeRoute,
  PointOfInterestFavoriteRoute,
  PointOfInterestRoute,
  PointOfInterestStopRoute,
} from '@/app-core/routing/mapRoutes'
import { useRouterReadiness } from '@/app-core/routing/routerReadiness'
import { routeScreen } from '@/design-system/screen/routeScreen'
import { HomeMap, type HomeMapProps } from '@/map/layers/home/HomeMap'
import { MapPinProvider, useMapPinContext, type MapPin } from '@/map/pin/MapPinProvider'

import { PointMap } from './PointMap'
import { openPoint, PointOfInterestType } from './pointSelection'
import { useSelectPoint } from './useSelectPoint'

let mockSelect: NonNullable<HomeMapProps['onPointSelected']>
let pin: MapPin | undefined

jest.mock('@/map/layout/useLayoutMap', () => ({ useLayoutMap: () => ({ current: null }) }))
jest.mock('@/map/layers/home/HomeMap', () => ({
  HomeMap({ onPointSelected }: HomeMapProps) {
    mockSelect = onPointSelected!
    return null
  },
}))

function PinWatcher() {
  const { mapPin } = useMapPinContext()
  useEffect(() => {
    pin = mapPin
  }, [mapPin])
  return null
}
function Layout() {
  useRouterReadiness()
  return (
    <MapPinProvider>
      <PinWatcher />
      <Slot />
    </MapPinProvider>
  )
}
function Home() {
  const select = useSelectPoint(openPoint)
  return <HomeMap onPointSelected={(point) => point && select(point)} />
}
const { Stop, Favorite } = PointOfInterestType

test('one point takes another’s place, so that one step back leads home', async () => {
  const app = renderRouter(
    {
      _layout: () => <Slot />,
      '(map)/_layout': Layout,
      '(map)/index': routeScreen(HomeRoute, Home),
      '(map)/poi/index': routeScreen(PointOfInterestRoute, () => <PointMap />),
      '(map)/poi/stop/[id]': routeScreen(PointOfInterestStopRoute, () => <PointMap type={Stop} />),
      '(map)/poi/favorite/[id]': routeScreen(PointOfInterestFavoriteRoute, () => (
        <PointMap type={Favorite} />
      )),
    },
    { initialUrl: '/' },
  )
  const select = async (point: Parameters<typeof mockSelect>[0]) => {
    await act(async () => mockSelect(point))
    return app.getPathnameWithParams()
  }
  const coordinates: [number, number] = [45.36, -74.2]

  expect(await select({ coordinates, stopId: 'a' })).toBe('/poi/stop/a')
  expect(pin).toEqual({ latitude: 45.36, longitude: -74.2, objectId: 'a', type: 'stop' })
  expect(await select({ coordinates, stopId: 'b' })).toBe('/poi/stop/b')
  expect(await select({ coordinates, favoriteId: 'c' })).toBe('/poi/favorite/c')
  // The platform knows no such favourite yet.
  expect(await select({ coordinates, favoriteId: 'temp-1' })).toBe(
    '/poi?latitude=45.36&longitude=-74.2',
  )
  expect(await select({ coordinates: [45.37, -74.3] })).toBe('/poi?latitude=45.37&longitude=-74.3')
  expect(pin).toEqual({ latitude: 45.37, longitude: -74.3 })
  expect(await select(undefined)).toBe('/')
})
