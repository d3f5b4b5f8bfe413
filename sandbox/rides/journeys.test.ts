/*
 * Plans journeys through the API in a world with several ways to travel, then books and cancels
 * one of them. All tests share one client and its world, so what one test plans or books is still
 * there for the next.
 */
import type { MultimodalJourney } from '@quillon/api-client/records/journey'
import type { JourneyOption } from '@quillon/api-client/records/journeyOption'
import { moment } from '@quillon/time/moment'

import { buildTestClient } from '../testClient'
import { buildNewJourney } from '../worlds/builders/journey'
import { placeOf } from '../worlds/builders/ride'

const client = buildTestClient({ world: 'many-ways-to-travel' })
const { ask, getWorld } = client
beforeAll(() => client.signIn())

/**
 * The start of the day after tomorrow in Toronto, so that twelve hours earlier is noon tomorrow,
 * which is still to come whenever the tests run.
 */
const midnight = moment().tz('America/Toronto').add(2, 'day').startOf('day').unix()
const noon = midnight - 12 * 3600

async function plan(
  from: string,
  to: string,
  ts = noon,
  arriveBy = false,
): Promise<JourneyOption[]> {
  const [startLongitude, startLatitude] = placeOf(from).position
  const [endLongitude, endLatitude] = placeOf(to).position
  const query = new URLSearchParams(
    Object.entries({
      riderId: getWorld().agencies[0]!.riders.all[0]!.id,
      createdInterface: 'riderInterface',
      numRiders: 1,
      ts,
      arriveBy,
      startLongitude,
      startLatitude,
      endLongitude,
      endLatitude,
    }).map(([name, value]) => [name, String(value)]),
  )
  return (await ask(`GET /v1/journeyOptions?${query}`)).body.data
}

const modesOf = ({ legs }: JourneyOption) => legs.map(({ mode }) => mode)

// The last case asks at 23:34. With 20 minutes reckoned for the ride to the stop and 2 for the
// change, the search for a bus begins at 23:56, just before the day turns.
test.each([
  ['from noon', noon, false],
  ['until noon', noon, true],
  ['to the first bus after midnight', midnight - 26 * 60, false],
])(
  'journeys follow the timetable, one leg after the other, %s',
  async (_name, askedTs, arriveBy) => {
    const options = await plan('Sports Arena', 'Harbour Books', askedTs, arriveBy)
    expect(options.map(modesOf)).toContainEqual(['onDemand', 'bus', 'walk'])
    for (const { legs, scheduledStartTs, scheduledEndTs } of options) {
      const times = legs.flatMap(({ startTs, endTs }) => [startTs, endTs])
      // Sorting changes nothing only if no leg ends before it starts or begins before the one
      // ahead of it is over.
      expect(times).toEqual(times.toSorted((a, b) => a - b))
      expect(
        arriveBy ? askedTs - scheduledEndTs : scheduledStartTs - askedTs,
      ).toBeGreaterThanOrEqual(0)
    }
  },
)

test('a journey is booked and cancelled together with its rides', async () => {
  const options = await plan('Sports Arena', 'Harbour Books')
  const option = options.find(({ legs }) => legs.length === 3 && legs[0]?.mode === 'onDemand')!
  const [rider] = getWorld().agencies[0]!.riders.all
  const body = buildNewJourney(option, rider!.id, rider!.defaultPaymentMethodId)
  const booked = await ask('POST /v1/journeys', body)
  expect(booked).toMatchObject({ status: 201, body: { legs: [{ status: 'accepted' }, {}, {}] } })
  // The same body a second time is refused, as its ride is already booked.
  expect(await ask('POST /v1/journeys', body)).toMatchObject({ status: 409 })

  const { id, legs } = booked.body as MultimodalJourney
  // The id of the ride's leg is also that of its request, by which the journey can be found.
  const list = await ask(`GET /v1/journeys?requestId=${legs[0]!.id}&listType=scheduled`)
  expect(list.body.data).toMatchObject([{ id, requestIds: [legs[0]!.id] }])

  const cancellation = { cancelledBy: 'rider', cancellationReason: 'other' }
  const cancelled = await ask(`PATCH /v1/journeys/${id}`, cancellation)
  expect(cancelled.body).toMatchObject({ ...cancellation, legs: [{ status: 'cancelled' }, {}, {}] })
  // Cancelling works once; a repeat is a conflict.
  expect(await ask(`PATCH /v1/journeys/${id}`, cancellation)).toMatchObject({ status: 409 })
})
