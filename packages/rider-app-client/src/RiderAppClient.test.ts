/*
 * Checks the client's requests against a local test server, and the query and body schemas on
 * their own. The server records each request, so method, address and body can be compared as text.
 */
import { HttpAgentBuilder } from '@quillon/http-client-utils/HttpAgent'
import { setUpTestServer } from '@quillon/http-client-utils/testing/testServer'

import { RiderAppClient, reportsDateRangeQuerySchema, riderLocationBodySchema } from './index'

const server = setUpTestServer()

test('a position and a report each reach their address', async () => {
  const client = RiderAppClient.build(HttpAgentBuilder.build({ host: server.host }))
  server.answer = ({ body }) => ({ body: { total: 0, received: body } })

  const position = { location: { lat: 52.5, lng: 13.4 }, timestamp: 1 }
  // The slash in the id must arrive as `%2F`, or it would split the path into another segment.
  await client.rider.location.post({ params: { requestId: 'r/1' }, body: position })
  const { body } = await client.reports.trips.list({ query: { from: 1, to: 2 } })
  await client.reports.transactions.list({ query: { from: 1 } })

  expect(body.total).toBe(0)
  // The GET lines end in a space because the body after it is empty.
  expect(server.requests.map(({ method, url, body }) => `${method} ${url} ${body}`)).toEqual([
    `POST /v1/riderApp/rider/location/r%2F1 ${JSON.stringify(position)}`,
    'GET /v1/riderApp/reports/trips?from=1&to=2 ',
    'GET /v1/riderApp/reports/transactions?from=1 ',
  ])
})

const from = 1_700_000_000
/**
 * 434 days are 14 months of 31 days, the longest period that passes.
 */
const longest = 434 * 86400
const tooLong = { path: ['from'], message: 'Date range must not exceed 14 months' }

// With `from` at 0 and no `to`, the period runs from 1970 to now and is too long. Without `from`,
// the missing field is the one issue expected.
test.each([
  [{ from: String(from), to: from }, undefined],
  [{ from, to: from + longest }, undefined],
  [{ from, to: from + longest + 1 }, tooLong],
  [{ from: 0 }, tooLong],
  [
    { from, to: from - 1 },
    { path: ['to'], message: '"to" must not be before "from"' },
  ],
  [{ to: from }, { path: ['from'] }],
])('the period %j', (query, issue) => {
  const { error } = reportsDateRangeQuerySchema.safeParse(query)
  // No expected issue leaves `undefined`, which is also what `error?.issues` gives after a
  // successful parse.
  expect(error?.issues).toEqual(issue && [expect.objectContaining(issue)])
})

test.each([
  [{ heading: 360, speed: 0 }, true],
  [{ heading: 361 }, false],
  [{ speed: -1 }, false],
  [{ location: { lat: 91, lng: 0 } }, false],
])('a position with %j is valid: %s', (fields, valid) => {
  const position = { location: { lat: 90, lng: -180 }, timestamp: 1, ...fields }
  expect(riderLocationBodySchema.safeParse(position).success).toBe(valid)
})
