/*
 * Tests the agent against a local server: which headers, urls and bodies it sends, and what a
 * failed call looks like to its caller. Most failure tests set `server.answer`, make a call and
 * pass its promise to `failureOf`, then inspect the error's name, status or code. The timing test
 * replaces the adapter and the clock instead, so it needs no server and no real waiting.
 */
import { AxiosError } from 'axios'

import { BadRequestError } from '@quillon/error-types/requestErrors'

import { HttpAgentBuilder, isHttpClientError, isHttpErrorInRange } from './index'
import type { HttpClientError } from './index'
import { setUpTestServer } from './testing/testServer'

const server = setUpTestServer()

/**
 * Turns an expected rejection into a value. Both handlers sit in one `then` on purpose: with a
 * chained `catch`, the error for a call that succeeded would be caught as well and returned as the
 * failure.
 */
const failureOf = (call: Promise<unknown>) =>
  call.then(
    () => Promise.reject(new Error('the call did not fail')),
    (failure: HttpClientError) => failure,
  )

test('a request carries the token, the language and the headers of its call', async () => {
  // The settings compete here: the token replaces the `authorization` header given beside it, and
  // a header of the single call, `b`, replaces the agent's `a`.
  const agent = HttpAgentBuilder.build({
    host: server.host,
    token: 'secret',
    locale: 'fr',
    headers: { authorization: 'Basic x', 'x-edition': 'a' },
  })
  await agent.post('/auth/request', { phone: '1' }, { headers: { 'x-edition': 'b' } })
  // No leading slash this time, yet the url below has the same `/v1/` prefix. A DELETE takes its
  // body from `data`.
  await agent.delete('requests', { data: { ids: ['1'] } })

  expect(server.requests[0]).toMatchObject({
    method: 'POST',
    url: '/v1/auth/request',
    headers: { authorization: 'Bearer secret', 'accept-language': 'fr', 'x-edition': 'b' },
    body: '{"phone":"1"}',
  })
  expect(server.requests[1]).toMatchObject({
    method: 'DELETE',
    url: '/v1/requests',
    body: '{"ids":["1"]}',
  })
})

// Empty strings count as absent; otherwise a bare `Bearer` header would be sent.
test('without token and language there are no such headers', async () => {
  await HttpAgentBuilder.build({ host: server.host, token: '', locale: '', basePath: '' }).get('x')
  expect(server.requests[0]?.url).toBe('/x')
  expect(server.requests[0]?.headers).not.toHaveProperty('authorization')
  expect(server.requests[0]?.headers).not.toHaveProperty('accept-language')
})

test('lists are written in brackets once, and absent values are left out', async () => {
  // `ids` gains its brackets on the way, while `riders[]` already has them and must not become
  // `riders[][]`. Both undefined and null disappear.
  const params = { ids: ['a', 'b'], 'riders[]': ['{"count":1}'], search: undefined, page: null }
  await HttpAgentBuilder.build({ host: server.host }).get('x', { params })
  const query = new URL(server.requests[0]?.url ?? '', server.host).searchParams
  expect([...query]).toEqual([
    ['ids[]', 'a'],
    ['ids[]', 'b'],
    ['riders[]', '{"count":1}'],
  ])
})

// Only the agent's own host is taken as an absolute address, and then without `/v1`. Other
// addresses become paths below the base path. In the last one the own host is merely the user part
// before the `@`, so comparing the beginning of the string wouldn't be enough.
test('an absolute address reaches only the own host', async () => {
  const agent = HttpAgentBuilder.build({ host: server.host, token: 'secret' })
  await agent.get(server.host, { params: { unique_key: 1 } })
  await agent.get('https://elsewhere.example/x')
  await agent.get('//elsewhere.example/x')
  await agent.get(`${server.host}@elsewhere.example/x`)
  expect(server.requests.map(({ url }) => url)).toEqual([
    '/?unique_key=1',
    '/v1/https://elsewhere.example/x',
    '/v1/elsewhere.example/x',
    `/v1/${server.host}@elsewhere.example/x`,
  ])
})

test('a failure has the name, message and metadata of the error body', async () => {
  // The empty message is deliberate: it must replace the client's own wording, which a mere
  // truthiness check would keep.
  const body = { name: 'NotFoundError', message: '', metadata: { resource: 'tip' } }
  server.answer = () => ({ status: 404, body })
  const failure = await failureOf(HttpAgentBuilder.build({ host: server.host }).get('x'))
  expect(failure).toBeInstanceOf(Error)
  expect(failure).toMatchObject({
    name: 'NotFoundError',
    message: '',
    metadata: { resource: 'tip' },
    response: { status: 404 },
  })
  expect(isHttpErrorInRange(failure, { min: 400, max: 499 })).toBe(true)
  expect(isHttpErrorInRange(failure, { min: 500, max: 599 })).toBe(false)
})

// A numeric name, a null, a plain string and HTML have no usable name or message, so the failure
// keeps those of axios. The response stays attached.
test.each([['{"name":7,"message":{}}'], ['null'], ['"Bad Gateway"'], ['<html>']])(
  'an error body of another shape (%s) leaves the failure its own words',
  async (body) => {
    server.answer = () => ({ status: 502, body })
    const failure = await failureOf(HttpAgentBuilder.build({ host: server.host }).get('x'))
    expect(failure.name).toBe('AxiosError')
    expect(failure.message).toBe('Request failed with status code 502')
    expect(failure.response?.status).toBe(502)
  },
)

test('a call without an answer fails without a response', async () => {
  server.answer = () => undefined
  const aborter = new AbortController()
  // The time limit is 50 ms. The signal belongs to the first call alone, so the second one,
  // started after the first has failed, runs into the limit.
  const agent = HttpAgentBuilder.build({ host: server.host, timeoutSeconds: 0.05 })
  const cancelled = agent.get('x', { signal: aborter.signal })
  aborter.abort()

  for (const failure of [await failureOf(cancelled), await failureOf(agent.get('x'))]) {
    expect(isHttpClientError(failure)).toBe(true)
    expect(failure.response).toBeUndefined()
    // Even a range starting at 0 doesn't match, so a missing status isn't treated as zero.
    expect(isHttpErrorInRange(failure, { min: 0, max: 599 })).toBe(false)
  }
})

// The same `ERR_NETWORK` is read in two ways, depending on the time passed. After 14 of 15 seconds
// it stays a lost connection; at exactly 15 it becomes `ETIMEDOUT`, so the limit itself counts as
// too late.
test.each([
  ['within its time has lost the connection', 14, 'ERR_NETWORK'],
  ['after its time was too slow', 15, 'ETIMEDOUT'],
])('a call that the phone gives up %s', async (_case, seconds, code) => {
  const clock = jest.spyOn(performance, 'now').mockReturnValue(0)
  const agent = HttpAgentBuilder.build({ host: server.host, timeoutSeconds: 15 })
  // Moves the mocked clock forward and fails at once, standing in for a platform that drops the
  // connection by itself.
  agent.defaults.adapter = async (config) => {
    clock.mockReturnValue(seconds * 1000)
    throw new AxiosError('Network Error', AxiosError.ERR_NETWORK, config)
  }
  expect((await failureOf(agent.get('x'))).code).toBe(code)
  clock.mockRestore()
})

test('an error of our own has the status of its class', () => {
  // Equal bounds show that the range includes both ends. This error has no response, so the status
  // comes from the error itself.
  expect(isHttpErrorInRange(new BadRequestError('no'), { min: 400, max: 400 })).toBe(true)
})

test('a logged failure tells where it happened, and no secrets', async () => {
  // The token, the request body, the query and the answer each contain the word `secret`, so the
  // single check at the end covers all four.
  const body = { name: 'UnauthorizedError', hint: 'secret answer' }
  server.answer = () => ({ status: 401, body })
  const agent = HttpAgentBuilder.build({ host: server.host, token: 'secret-token' })
  const failure = await failureOf(
    agent.post('auth/verify', { code: 'secret-code' }, { params: { key: 'secret' } }),
  )
  // Serialised inside an object, as a logger would do it. The `url` keeps the path but not the
  // query.
  const logged = JSON.stringify({ failure })
  expect(JSON.parse(logged).failure).toMatchObject({
    name: 'UnauthorizedError',
    status: 401,
    method: 'post',
    url: 'auth/verify',
  })
  expect(logged).not.toContain('secret')
})

test('hooks added later see the unwrapped failure', async () => {
  server.answer = () => ({ status: 400, body: { name: 'ArchivedUserError' } })
  const agent = HttpAgentBuilder.build({ host: server.host })
  const names: string[] = []
  // Response hooks run in the order they were added, so the agent's own has already put the body's
  // name on the failure. The hook must throw again, or the call would count as successful and
  // `failureOf` would reject.
  agent.interceptors.response.use(undefined, (failure: Error) => {
    names.push(failure.name)
    throw failure
  })
  await failureOf(agent.get('x'))
  expect(names).toEqual(['ArchivedUserError'])
})
