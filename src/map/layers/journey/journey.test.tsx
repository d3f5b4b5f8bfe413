/*
 * Checks how a journey is turned into the form of a ride and what its legs draw on the map. The
 * first tests call buildSimpleJourneyRoute alone, and the later ones render JourneyLegsMap through
 * draw and read the result back through drawn. Legs are built from four points in a row, and the
 * order of the lists matters, since it is the order in which things are drawn.
 */
import { render, screen, waitFor } from '@testing-library/react-native'

import { LegMode } from '@quillon/api-client/vocabulary/journey'
import { buildLineString, buildPoint, type Position } from '@quillon/geometry/geoJson'
import { PolylineUtils } from '@quillon/geometry/PolylineUtils'

import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { QueryCache } from '@/testing/QueryCache'
import { signIn } from '@/testing/signIn'
import { startPlatform } from '@/testing/startPlatform'
import { getTrips } from '@/testing/worldRecords'

import { JourneyLegsMap } from './JourneyLegsMap'
import { buildSimpleJourneyRoute, type MapLeg } from './journeyRoute'

// Jest lifts this call above the imports, so that the components already get the test map when
// they load.
jest.mock('@/device/map-view', () => jest.requireActual('@/testing/mapView'))

const platform = startPlatform()
signIn(platform)

/**
 * Longitude comes first. Each point lies 0.01 degrees west of the one before, on the same
 * latitude.
 */
const [home, stop, market, shop] = [
  buildPoint(-74, 45),
  buildPoint(-74.01, 45),
  buildPoint(-74.02, 45),
  buildPoint(-74.03, 45),
]
const encode = (...line: Position[]) => PolylineUtils.encodeLineString(buildLineString(line))

const walk: MapLeg = {
  mode: LegMode.Walk,
  duration: 3,
  polyline: encode(home.coordinates, stop.coordinates),
}
const bus: MapLeg = {
  mode: LegMode.Bus,
  pickupLocation: stop,
  dropoffLocation: market,
  routeColor: '008844',
  polyline: encode(stop.coordinates, market.coordinates),
}
/**
 * The two ends test both choices: without a scheduled pickup the requested stop counts, while the
 * scheduled market wins over the requested shop.
 */
const ride: MapLeg = {
  mode: LegMode.OnDemand,
  requestedPickupLocation: stop,
  scheduledPickupLocation: null,
  requestedDropoffLocation: shop,
  scheduledDropoffLocation: market,
}
const journeyOf = (...legs: MapLeg[]) => ({
  requestedStartLocation: home,
  requestedEndLocation: shop,
  legs,
})

test.each([
  // The walk to a bus counts as part of the way, the one from it doesn't.
  [[walk, bus, walk], home, market],
  [[bus], stop, market],
  [[walk, ride, walk], stop, market],
  [[walk], null, null],
])('a journey is framed like a ride', (legs, pickup, dropoff) => {
  // Only the four listed fields are compared. The walking durations and lines are left unchecked.
  expect(buildSimpleJourneyRoute(journeyOf(...legs))).toMatchObject({
    requestedPickupLocation: home,
    scheduledPickupLocation: pickup,
    scheduledDropoffLocation: dropoff,
    requestedDropoffLocation: shop,
  })
})

test.each([[[]], [[walk, walk]]])('a journey without a vehicle can’t be framed', (legs) => {
  expect(() => buildSimpleJourneyRoute(journeyOf(...legs))).toThrow(/for journey$/)
})

/**
 * The route is built from the bus alone, whatever legs are drawn, so that legs which can't be
 * framed can be drawn too. The pins don't change by this, as they use only the requested ends,
 * home and shop.
 */
function draw(legs: MapLeg[], props: Partial<Parameters<typeof JourneyLegsMap>[0]> = {}) {
  const journey = journeyOf(...legs)
  render(
    <QueryCache>
      <JourneyLegsMap
        simpleJourneyRoute={buildSimpleJourneyRoute(journeyOf(bus))}
        selectedJourney={journey}
        {...props}
      />
    </QueryCache>,
  )
}
/**
 * Seven characters keep the # and six digits of a colour and drop an opacity behind them. A bus
 * line appears twice in this list, a walk once.
 */
const drawn = () => [
  screen.queryAllByTestId('polyline').map(({ props }) => props.strokeColor.slice(0, 7)),
  screen.queryAllByTestId(/marker/).map(({ props }) => props.testID),
]
const pins = ['start-marker', 'end-marker']

test('walks are dotted, the bus has its colour, and the pins of both ends come last', () => {
  draw([walk, bus, walk])
  const dots = ThemeColors.contentPrimary
  expect(drawn()).toEqual([
    [dots, '#008844', '#008844', dots],
    ['fixed-leg-marker', 'fixed-leg-marker', ...pins],
  ])
  // The whole way isn't asked for by default, so that the shape's query stays disabled.
  expect(platform.requests).toEqual([])
})

test('a leg with a broken line is missing alone', () => {
  jest.spyOn(console, 'error').mockImplementation()
  // The decoded line is read before the encoded one, and an object without coordinates makes the
  // conversion throw while WalkingLeg renders. The boundary around it catches this, and the bus
  // and pins remain. React logs such errors, hence the silenced console.
  const broken = { ...walk, polyline: undefined, polylineDecoded: {} as never }
  draw([broken, bus])
  expect(drawn()).toEqual([
    ['#008844', '#008844'],
    ['fixed-leg-marker', 'fixed-leg-marker', ...pins],
  ])
})

test('while no vehicle is found only the ends are certain', () => {
  draw([walk, ride], { isRequestProcessing: true })
  expect(drawn()).toEqual([[], pins])
})

test('the whole way of a bus lies under the rider’s part once it has loaded', async () => {
  draw([{ ...bus, tripGtfsId: getTrips()[0]!.id }], { showEntireFixedRoutePolyline: true })
  // At first there is only the rider's part, which makes two entries. The loaded shape adds two
  // more, and the last two must still be the rider's part, as what is drawn later lies on top.
  expect(drawn()[0]).toHaveLength(2)
  await waitFor(() => expect(drawn()[0]).toHaveLength(4))
  expect(drawn()[0]!.slice(2)).toEqual(['#008844', '#008844'])
})
