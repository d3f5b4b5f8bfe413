import { render, screen } from '@testing-library/react-native'
import * as insets from 'react-native-safe-area-context'

import { buildPoint } from '@quillon/geometry/geoJson'

import { queryClient } from '@/app-core/queries/queryClient'
import type { TripOptionRecord } from '@/app-screens/plan-trip/rules/TripOptionRecord'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { QueryCache } from '@/testing/QueryCache'

import { MapPaddingProvider } from './MapPaddingProvider'
import { PlanTripMap } from './PlanTripMap'
import { MapLayoutContext, type MapLayout } from '../../layout/MapLayoutContext'

jest.mock('@/device/map-view', () => jest.requireActual('@/testing/mapView'))
jest.mock('../../service-areas/MapServiceAreas', () => ({ MapServiceAreas: () => null }))
jest.mock('expo-router', () => ({ useFocusEffect: jest.fn() }))

const fitToCoordinates = jest.fn()
const layout = { mapControllerRef: { current: { fitToCoordinates } } } as unknown as MapLayout

const params = { pickupLat: 45, pickupLng: -74, dropoffLat: 45.1, dropoffLng: -74.1 }
const door = buildPoint(-74, 45)
const shop = buildPoint(-74.1, 45.1)
const estimate = {
  requestedPickupLocation: door,
  scheduledPickupLocation: door,
  requestedDropoffLocation: shop,
  scheduledDropoffLocation: shop,
}

const optionOf = (fields: object) => ({ ...fields }) as TripOptionRecord

type Sheet = Partial<Parameters<typeof MapPaddingProvider>[0]>

const draw = (option?: TripOptionRecord, sheet: Sheet = {}, height = 400) => (
  <MapLayoutContext.Provider value={layout}>
    <MapPaddingProvider applyExtraPadding bottomSheetHeight={{ get: () => height }} {...sheet}>
      <QueryCache>
        <PlanTripMap params={params} option={option} />
      </QueryCache>
    </MapPaddingProvider>
  </MapLayoutContext.Provider>
)
const padding = () => {
  const { top, right, bottom, left } = fitToCoordinates.mock.lastCall[1].edgePadding
  return [top, right, bottom, left]
}

afterAll(() => queryClient.clear())
beforeEach(() => {
  jest.clearAllMocks()
  jest.spyOn(insets, 'useSafeAreaInsets').mockReturnValue({ top: 24, right: 0, bottom: 0, left: 0 })
})

test.each([
  [optionOf({ estimate }), {}, [336, 64, 232, 64]],
  [optionOf({ estimate }), { applyExtraPadding: false }, [280, 32, 232, 32]],
  [optionOf({ estimate: { ...estimate, scheduledPickupRadius: 9 } }), {}, [354, 82, 250, 82]],
  [undefined, { minBottomSheetHeight: 500 }, [386, 64, 282, 64]],
])('the trip is shown clear of the header and the sheet', (option, sheet, expected) => {
  render(draw(option, sheet))
  expect(padding()).toEqual(expected)
})

test('options that are loaded anew leave the camera still; a sheet that rests elsewhere moves it', () => {
  render(draw(optionOf({ estimate }), { bottomSheetPosition: 0 }))
  const moved = { ...estimate, requestedPickupLocation: buildPoint(-74.00000001, 45) }
  screen.rerender(draw(optionOf({ estimate: moved }), { bottomSheetPosition: 0 }, 400))
  expect(fitToCoordinates).toHaveBeenCalledTimes(1)
  screen.rerender(draw(optionOf({ estimate: moved }), { bottomSheetPosition: 1 }, 600))
  expect(fitToCoordinates).toHaveBeenCalledTimes(2)
})

test('a journey that can’t be drawn leaves the map alone, and the next one is drawn', () => {
  jest.spyOn(console, 'error').mockImplementation()
  const journeyOf = (id: string, legs: object[]) =>
    optionOf({
      journeyOption: { id, legs, requestedStartLocation: door, requestedEndLocation: shop },
    })
  render(draw(journeyOf('empty', [])))
  expect(screen.queryAllByTestId(/marker/)).toEqual([])
  const bus = { mode: 'bus', pickupLocation: door, dropoffLocation: shop }
  screen.rerender(draw(journeyOf('bus', [bus])))
  expect(screen.getAllByTestId(/marker/)).toHaveLength(4)
  expect(screen.getAllByTestId('polyline')[0]!.props.strokeColor).toBe(ThemeColors.contentSecondary)
})
