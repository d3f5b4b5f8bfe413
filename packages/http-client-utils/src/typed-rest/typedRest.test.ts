/*
 * Runs the contract client against a test server, through an agent built for its host, and
 * compares what arrives there with what the contract says. Two tests call `api` of the adapter
 * directly, to reach input that the typed operations would not produce. The table at the end needs
 * no server: it parses values with the shared query schemas.
 */
import { z } from 'zod'

import { HttpAgentBuilder } from '../HttpAgent'
import { buildContractClient } from './buildContractClient'
import type { Contract } from './contract'
import {
  baseListQuerySchema,
  zArrayParam,
  zArrayParamRequired,
  zBooleanQueryParamSchema,
} from './schemas'
import { TypedRestClientBuilder } from './TypedRestClientBuilder'
import { setUpTestServer } from '../testing/testServer'

const tripSchema = z.object({ id: z.string() })

/**
 * `as const` keeps paths and methods as literal types. From them the client's types work out that
 * `post` needs a `tripId`, and that `list` takes no `params`.
 */
const contract = {
  trips: {
    list: {
      method: 'GET',
      path: '/trips',
      query: z.object({ from: z.number(), to: z.number().optional() }),
      responses: { 200: z.array(tripSchema) },
      summary: 'The trips of a period',
    },
    notes: {
      post: {
        method: 'POST',
        path: '/trips/:tripId/notes',
        body: z.object({ text: z.string() }),
        responses: { 201: tripSchema },
        summary: 'Adds a note to a trip',
      },
    },
  },
} as const satisfies Contract

/**
 * Tests read `server.requests` from its first entry or expect it to be empty, so they count on a
 * fresh list each time.
 */
const server = setUpTestServer()
const buildArgs = () =>
  TypedRestClientBuilder.buildClientArgs(HttpAgentBuilder.build({ host: server.host }))

test('an operation sends its route and gives status, body and headers', async () => {
  const client = buildContractClient(contract, buildArgs())
  // The statuses must be those that the routes list, or the call would fail. The body needn't fit:
  // the POST gets an array where its schema has one object, and nothing parses it.
  server.answer = ({ method }) => ({ status: method === 'GET' ? 200 : 201, body: [{ id: 'a' }] })

  // `to` is given but undefined, and must be missing from the address below.
  const answer = await client.trips.list({ query: { from: 5, to: undefined } })
  expect(answer).toMatchObject({ status: 200, body: [{ id: 'a' }] })
  expect(answer.headers.get('content-type')).toBe('application/json')

  await client.trips.notes.post({ params: { tripId: 'a/b' }, body: { text: 'late' } })
  // "/v1" stands neither in the contract nor in the empty base URL; it is added further down, on
  // the agent's side. The GET line ends in a space because its body is empty.
  expect(server.requests.map(({ method, url, body }) => `${method} ${url} ${body}`)).toEqual([
    'GET /v1/trips?from=5 ',
    'POST /v1/trips/a%2Fb/notes {"text":"late"}',
  ])
})

test('an answer whose status the route does not list is a failure', async () => {
  server.answer = () => ({ status: 202 })
  const call = buildContractClient(contract, buildArgs()).trips.list({ query: { from: 5 } })
  await expect(call).rejects.toMatchObject({ name: 'BadResponseError', metadata: { status: 202 } })
})

test('a body that arrives as text is sent as the record it holds', async () => {
  // The adapter parses the text to a record and the agent writes it out again, so the server sees
  // the same JSON, with the content type to match.
  await buildArgs().api({ path: 'x', method: 'PUT', body: '{"a":1}' })
  expect(server.requests[0]).toMatchObject({ method: 'PUT', body: '{"a":1}' })
  expect(server.requests[0]?.headers['content-type']).toBe('application/json')
})

test('a method outside the contract is refused before anything is sent', async () => {
  // `api` is async, so the refusal arrives as a rejected promise and not as a throw at this call.
  const call = buildArgs().api({ path: 'x', method: 'HEAD' })
  await expect(call).rejects.toThrow('Unsupported method: HEAD')
  expect(server.requests).toEqual([])
})

/**
 * A value of its own for "refused", since undefined is a proper result: the optional list parses
 * undefined to undefined.
 */
const invalid = Symbol('invalid')
// The limits are tried on both sides: 500 passes and 501 fails, 10000 passes and 10001 fails. The
// text 'false' has a row because plain coercion would make it true, as it does any text that isn't
// empty.
test.each<[string, z.ZodType, unknown, unknown]>([
  ['list query', baseListQuerySchema, {}, { skip: 0, limit: 10 }],
  ['list query', baseListQuerySchema, { limit: '500', skip: 10000 }, { skip: 10000, limit: 500 }],
  ['list query', baseListQuerySchema, { limit: 0 }, invalid],
  ['list query', baseListQuerySchema, { limit: 501 }, invalid],
  ['list query', baseListQuerySchema, { skip: 10001 }, invalid],
  ['list', zArrayParam(z.string()), 'a', ['a']],
  ['list', zArrayParam(z.string()), ['a', 'b'], ['a', 'b']],
  ['list', zArrayParam(z.string()), undefined, undefined],
  ['required list', zArrayParamRequired(z.string()), undefined, invalid],
  ['boolean', zBooleanQueryParamSchema(), 'false', false],
  ['boolean', zBooleanQueryParamSchema(), true, true],
  ['boolean', zBooleanQueryParamSchema(), 'yes', invalid],
])('the %s parameter %#', (_name, schema, value, expected) => {
  const { success, data } = schema.safeParse(value)
  expect(success ? data : invalid).toEqual(expected)
})
