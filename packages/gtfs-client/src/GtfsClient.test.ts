import { setUpTestServer } from '@quillon/http-client-utils/testing/testServer'

import { GtfsClient, GtfsDirectionType, SuperAdminGtfsClient, gtfsStopSchema } from './index'

const server = setUpTestServer()
const buildClient = () => GtfsClient.build({ host: server.host, token: 'secret' })

test('the calls of the app reach their addresses', async () => {
  const client = buildClient()
  await client.stop.getNearestStops({ latitude: 52.5, longitude: 13.4, numDeparturesPerStop: 8 })
  await client.stop.get('feed:stop 1', { patternId: 'p' })
  await client.trip.get('feed:trip')
  await client.realtime.getServiceAlerts({ routeId: 'r', tripId: undefined })
  await client.realtime.getVehiclePositions({ tripId: 't' })
  await client.realtime.getTripUpdates({ tripId: 't', stopId: 's' })
  await client.fixedRouteShape.getFixedRouteShapes()
  await client.fixedRouteDirectionShape.getFixedRouteDirectionShape({ tripGtfsId: 'a:b c/d' })
  await client.vehicleRentalStation.getStationsByArea({
    searchAreaLatitude: 1,
    searchAreaLatitudeDelta: 2,
    searchAreaLongitude: 3,
    searchAreaLongitudeDelta: 4,
  })
  await client.vehicleRentalStation.get('1')

  expect(server.requests.map(({ method, url }) => `${method} ${url}`)).toEqual([
    'GET /v1/gtfs/stops/nearest?latitude=52.5&longitude=13.4&numDeparturesPerStop=8',
    'GET /v1/gtfs/stops/feed:stop%201?patternId=p',
    'GET /v1/gtfs/trips/feed:trip',
    'GET /v1/gtfs/realtime/serviceAlerts?routeId=r',
    'GET /v1/gtfs/realtime/vehiclePositions?tripId=t',
    'GET /v1/gtfs/realtime/tripUpdates?tripId=t&stopId=s',
    'GET /v1/gtfs/fixedRouteShapes',
    'GET /v1/gtfs/fixedRouteDirectionShapes/a%3Ab%20c%2Fd',
    'GET /v1/gtfs/vehicleRentalStations?searchAreaLatitude=1&searchAreaLatitudeDelta=2&searchAreaLongitude=3&searchAreaLongitudeDelta=4',
    'GET /v1/gtfs/vehicleRentalStations/1',
  ])
})

test('administrators manage graphs on the same server', async () => {
  const client = SuperAdminGtfsClient.build({ host: server.host })
  await client.graphs.listBuilds('g')
  await client.graphs.buildGraph('g', { graphId: 'g' })
  await client.organizationGraphs.delete('o')
  await client.routeShape.getRouteShapes('d')
  expect(server.requests.map(({ method, url }) => `${method} ${url}`)).toEqual([
    'GET /v1/gtfs/graphs/g/builds',
    'POST /v1/gtfs/graphs/g/builds',
    'DELETE /v1/gtfs/organizationGraphs/o',
    'GET /v1/multimodal/distribution/d/routeShape',
  ])
})

test('a feed is uploaded as one file and generated as bytes', async () => {
  const { gtfs } = buildClient()
  await gtfs.post({ file: new Blob(['stops']), fileName: 'feed.zip' })
  const [upload] = server.requests
  expect(upload?.headers['content-type']).toMatch(/^multipart\/form-data; ?boundary=/)
  expect(upload?.body.match(/name="[^;]*/g)).toEqual([
    expect.stringMatching(/^name="gtfs"/),
    expect.stringMatching(/^name="feed.zip"/),
  ])

  server.answer = () => ({ body: '{"not":"parsed"}' })
  const bytes = await gtfs.generateGtfsFlex('o', { removeServiceIds: ['a', 'b'] })
  expect(new TextDecoder().decode(bytes)).toBe('{"not":"parsed"}')
})

test('a direction is known by its number and its name', () => {
  expect(GtfsDirectionType[0]).toBe('INBOUND')
  expect(GtfsDirectionType.IRRELEVANT).toBe(-1)
})

test('a stop may have no departures, but says so', () => {
  const stop = { id: '1', gtfsId: 'f:1', latitude: 1, longitude: 2, name: 'Market' }
  expect(gtfsStopSchema.safeParse({ ...stop, departures: [] }).success).toBe(true)
  expect(gtfsStopSchema.safeParse(stop).success).toBe(false)
})
