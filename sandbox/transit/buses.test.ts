import { buildTestClient } from '../testClient'
import { toMetres } from '../town'
import { distance } from '../town/plane'
import { addRealTimetable } from '../worlds/lived-in/timetable'

const client = buildTestClient()
const { ask, getWorld } = client
beforeAll(() => {
  // In the evening stops also tell of tomorrow's buses, for which detours are over.
  client.start('many-ways-to-travel', { startTs: Date.parse('2027-05-03T16:00Z') / 1000 })
  client.signIn()
})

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

test('real timetables are told as the platform tells them', async () => {
  const world = getWorld()
  addRealTimetable(world, world.agencies[0]!)
  const read = async (path: string) => (await ask(`GET /v1/gtfs/${path}`)).body

  const [round] = (await read('stops/ferrow:town-hall')).departures.filter(
    ({ routeId }: { routeId: string }) => routeId === 'ferrow:round-trip',
  )
  const calls = await read(`realtime/tripUpdates?tripId=${round.tripId}&stopId=ferrow:town-hall`)
  expect(calls).toHaveLength(2)

  const detour = 'stops/ferrow:community-centre?patternId=alder-hills:1:0'
  const isLeftOut = async () => {
    const { departures } = await read(detour)
    return departures.every(
      ({ realtimeState }: { realtimeState: string }) => realtimeState !== 'UPDATED',
    )
  }
  expect(await isLeftOut()).toBe(true)
  world.clock.advance(24 * 3600)
  expect(await isLeftOut()).toBe(false)

  await read('realtime/vehiclePositions')
  await read('realtime/serviceAlerts')
  await read('fixedRouteShapes')
})
