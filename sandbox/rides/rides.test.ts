/*
 * Follows one booked ride from acceptance to completion. Nothing but the world's clock is moved
 * between the requests, so the status and the vehicle's place must follow from the time alone.
 */
import { buildTestClient } from '../testClient'
import { toMetres } from '../town'
import { distance } from '../town/plane'

const client = buildTestClient({ world: 'ride-arriving-in-4-minutes' })
const { ask, getWorld } = client
beforeAll(() => client.signIn())

/** How far from the street places may lie. */
const besideTheStreet = 150
const ongoing = 'status=accepted%7Carriving%7CinProgress&orderBy=requestedPickupTs'

test('a vehicle comes, takes its rider along and is done, as the clock moves', async () => {
  const [ride] = (await ask(`GET /v1/requests?${ongoing}`)).body.data
  // Metres between the vehicle now and the scheduled halt.
  const at = async (pointOfRide: 'Pickup' | 'Dropoff') => {
    const { location } = (await ask(`GET /v1/requests/${ride.id}/vehicleLocation`)).body
    const target = ride[`scheduled${pointOfRide}Location`].coordinates
    return distance(toMetres(location.coordinates), toMetres(target))
  }
  // The minutes add up from call to call: the checks below look at 2, 4, 6 and 21 minutes after
  // the start, with the pickup due at 4, so their order matters.
  const statusAfter = async (minutes: number) => {
    getWorld().clock.advance(minutes * 60)
    return (await ask(`GET /v1/requests/${ride.id}`)).body.status
  }

  expect(ride.status).toBe('accepted')
  expect(Math.round((ride.pickupEta - getWorld().clock.now()) / 60)).toBe(4)
  const faraway = await at('Pickup')
  expect(await statusAfter(2)).toBe('accepted')
  expect(await at('Pickup')).toBeLessThan(faraway - 500)

  expect(await statusAfter(2)).toBe('arriving')
  expect(await at('Pickup')).toBeLessThan(besideTheStreet)
  expect(await statusAfter(2)).toBe('inProgress')
  expect(await statusAfter(15)).toBe('completed')
  expect(await at('Dropoff')).toBeLessThan(besideTheStreet)
  expect((await ask(`GET /v1/requests?${ongoing}`)).body.total).toBe(0)
})
