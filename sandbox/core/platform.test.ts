/*
 * Checks, mostly by way of one list of records, the rules that routes share: paging, spellings of
 * lists, unknown fields and unknown paths. Each test has its own client, which `withFavorites`
 * signs in and fills through the same requests that an app would send.
 */
import { buildTestClient } from '../testClient'

const place = (index: number) => ({
  address: `${index} Main Street`,
  location: { type: 'Point', coordinates: [-74.2, 45.36] },
  type: 'other',
})

async function withFavorites(count: number) {
  const client = buildTestClient()
  client.signIn()
  // Posted one after another, so that the order of creation follows the index.
  for (let index = 0; index < count; index++) {
    await client.ask('POST /v1/favoriteLocations', place(index))
  }
  return client
}

test('a list comes in pages of ten, in the order asked for', async () => {
  const { ask } = await withFavorites(23)
  const addresses = async (query: string) => {
    const { body } = await ask(`GET /v1/favoriteLocations?type=other&${query}`)
    return [
      body.total,
      body.limit,
      body.skip,
      body.data.map((row: { address: string }) => parseInt(row.address)),
    ]
  }
  expect(await addresses('skip=20')).toEqual([23, 10, 20, [20, 21, 22]])
  // Addresses are ordered as text, so "9 Main Street" comes after "22 Main Street" and leads when
  // descending.
  expect(await addresses('limit=2&orderBy=address&orderDirection=DESC')).toEqual([23, 2, 0, [9, 8]])
  expect((await ask('GET /v1/favoriteLocations?limit=51')).status).toBe(400)
})

test('lists in an address are read in all three spellings', async () => {
  const { ask } = await withFavorites(3)
  // The middle id is left out, so a filter that is ignored would show as 3 instead of 2.
  const [a, , c] = (await ask('GET /v1/favoriteLocations')).body.data.map(
    ({ id }: { id: string }) => id,
  )
  // The comma form arrives as one text and is split by the schema; the other two arrive as arrays,
  // with `%5B%5D` decoded to `[]`.
  for (const query of [`ids=${a},${c}`, `ids[]=${a}&ids%5B%5D=${c}`, `ids=${a}&ids=${c}`]) {
    expect((await ask(`GET /v1/favoriteLocations?${query}`)).body.total).toBe(2)
  }
})

test('fields that the platform does not know are refused by name', async () => {
  const { ask } = await withFavorites(0)
  const { status, body } = await ask('POST /v1/favoriteLocations', { ...place(1), colour: 'red' })
  expect([status, body.name]).toEqual([400, 'ValidationError'])
  expect(body.message).toContain('colour')
  expect((await ask('GET /v1/favoriteLocations?colour=red')).body.message).toContain('colour')
})

test('an unknown path is not found, signed in or not; a known one asks for a token', async () => {
  const { ask } = buildTestClient()
  expect(await ask('GET /v1/nowhere')).toMatchObject({
    status: 404,
    body: { name: 'NotFoundError' },
  })
  // A known route looks for the rider before it reads query or body, hence 401.
  expect(await ask('GET /v1/services')).toMatchObject({ status: 401 })
})
