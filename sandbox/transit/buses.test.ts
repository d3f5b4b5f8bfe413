import { buildTestClient } from '../testClient'
import { toMetres } from '../town'
import { distance } from '../town/plane'

const client = buildTestClient({ world: 'many-ways-to-travel' })
const { ask, getWorld } = client
beforeAll(() => client.signIn())

/** Buses tell their positions every 15 seconds. */
const drivenSinceLastReport = 15 * 11

test('a bus is at its stops when the timetable and its delay say so', async () => {
  const { clock } = getWorld()
  const at = 'gtfs/stops/ferrow:market-hall'
  const wait = (departure: { serviceDay: number; realtimeDeparture: number }) =>
    clock.advance(departure.serviceDay + departure.realtimeDeparture - clock.now())

  const [next] = (await ask(`GET /v1/${at}`)).body.departures
  wait(next)

  const trip = (await ask(`GET /v1/gtfs/trips/${next.tripId}`)).body
  expect(trip.departures[next.stopPosition]).toMatchObject({ stopId: 'ferrow:market-hall' })
  const [bus] = (await ask(`GET /v1/gtfs/realtime/vehiclePositions?tripId=${trip.gtfsId}`)).body
  const { latitude, longitude } = trip.stops[next.stopPosition]
  const away = distance(
    toMetres([bus.position.longitude, bus.position.latitude]),
    toMetres([longitude, latitude]),
  )
  expect(away).toBeLessThan(drivenSinceLastReport)

  const update = `tripId=${trip.gtfsId}&stopId=${next.stopId}`
  const { body: updates } = await ask(`GET /v1/gtfs/realtime/tripUpdates?${update}`)
  expect(updates).toEqual([expect.objectContaining({ stopId: next.stopId, delay: next.delay })])

  clock.advance(3600)
  const gone = await ask(`GET /v1/gtfs/realtime/vehiclePositions?tripId=${trip.gtfsId}`)
  expect(gone.body).toEqual([])
})
