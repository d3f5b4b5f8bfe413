import { render, screen } from '@testing-library/react-native'

import { buildLineString, buildPoint } from '@quillon/geometry/geoJson'
import { destination } from '@quillon/geometry/measures'
import { PolylineUtils } from '@quillon/geometry/PolylineUtils'

import { queryClient } from '@/app-core/queries/queryClient'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { QueryCache } from '@/testing/QueryCache'

import { RouteShapePolyline, RouteShapeType } from './RouteShapePolyline'

jest.mock('@/device/map-view', () => jest.requireActual('@/testing/mapView'))
afterAll(() => queryClient.clear())

const start = buildPoint(8, 47)
const away = (meters: number, bearing: number) => destination(start, meters, bearing)
const lineTo = (end: { coordinates: [number, number] }) =>
  PolylineUtils.encodeLineString(buildLineString([start.coordinates, end.coordinates]))

test.each([
  ['FF8800', '#FF8800'],
  ['#FF8800', '#FF8800'],
  ['FFFFFF', ThemeColors.contentSecondary],
  [' ', ThemeColors.contentSecondary],
])('a route of the colour "%s" is drawn in %s', (routeColor, drawn) => {
  const polylines = [lineTo(away(500, 0)), lineTo(away(500, 90))]
  render(<RouteShapePolyline routeId="1" routeColor={routeColor} polylines={polylines} />)
  const edges = screen.getAllByTestId('polyline').filter(({ props }) => props.strokeWidth === 4)
  expect(edges.map(({ props }) => props.strokeColor)).toEqual([drawn, drawn])
})

test('stops stand on the line, and those of the rider’s part stand out', async () => {
  const stopAt = (id: string, meters: number) => {
    // Ten metres beside the line, as at a kerb.
    const [stopLon, stopLat] = destination(away(meters, 0), 10, 90).coordinates
    return { id, stopLon, stopLat }
  }
  const complain = jest.spyOn(console, 'error')
  const stops = [stopAt('on it', 50), stopAt('at its end', 109), stopAt('beyond', 112)]
  render(
    <QueryCache>
      <RouteShapePolyline
        routeId="1"
        polylines={[lineTo(away(500, 0))]}
        // A round trip comes back to where it began.
        stops={[...stops, stops[0]!]}
        shapeType={RouteShapeType.DirectionRoute}
        activeLegPolyline={lineTo(away(100, 0))}
      />
    </QueryCache>,
  )
  expect(await screen.findAllByTestId('fixed-leg-marker')).toHaveLength(3)
  expect(screen.getAllByTestId('transparent-marker')).toHaveLength(1)
  expect(complain).not.toHaveBeenCalled()
})
