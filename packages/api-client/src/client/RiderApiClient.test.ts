/*
 * Runs a real `RiderApiClient` against a local test server and checks both directions: the method,
 * address, headers and body that arrive, and what the caller gets back. The tests share `server`,
 * which records requests in `server.requests` and replies with whatever a test assigns to
 * `server.answer`. Several expectations compare the whole list of requests, so they rely on each
 * test starting with an empty one.
 */
import { HttpAgentBuilder } from '@quillon/http-client-utils/HttpAgent'
import { isHttpClientError } from '@quillon/http-client-utils/HttpClientError'
import { setUpTestServer } from '@quillon/http-client-utils/testing/testServer'

import type { BookingOptionsQuery } from './estimates'
import { RiderApiClient } from './RiderApiClient'
import { CreatedInterface } from '../vocabulary/createdInterface'

const server = setUpTestServer()
const buildClient = (token?: string) =>
  new RiderApiClient(HttpAgentBuilder.build({ host: server.host, token, basePath: '' }))

test('each client speaks with its own token', async () => {
  const [first, second] = [buildClient('one'), buildClient('two')]
  await Promise.all([first.requests.get('1'), second.requests.get('1'), first.users.getMeRider()])
  // The three calls run at once and may arrive in any order, hence the sort. "Bearer one" is
  // expected twice because `requests` and `users` of the first client share its agent.
  expect(server.requests.map(({ headers }) => headers.authorization).sort()).toEqual([
    'Bearer one',
    'Bearer one',
    'Bearer two',
  ])
})

// The first string of each row is both the test's title and the expected request, written as
// method, address and body. In the last row the caller passes `id` but `clientId` must arrive: the
// operation sets that field itself.
test.each<[request: string, call: (client: RiderApiClient) => Promise<unknown>]>([
  ['GET /supportedClients/rider', ({ supportedClients }) => supportedClients.get('rider')],
  [
    'GET /organizations/1/displayZones?type=riderInterface&riderId=r&shouldMerge=true',
    ({ organizations }) => organizations.getDisplayZones('1', CreatedInterface.Rider, 'r'),
  ],
  [
    'GET /places/reverseGeocode?location[]=52.5&location[]=13.4&language=de',
    ({ places }) => places.reverseGeocode.get({ location: [52.5, 13.4], language: 'de' }),
  ],
  [
    'DELETE /paymentMethods/wallet/autoTopUp/1',
    ({ walletAutoTopUp }) => walletAutoTopUp.delete('1'),
  ],
  ['DELETE /fleets/1/userFleetAgreements', (client) => client.userFleetAgreements.deleteAll('1')],
  ['DELETE /requests {"ids":["1","2"]}', ({ requests }) => requests.bulkDelete(['1', '2'])],
  [
    'POST /requests/1/slots/2/complete {"a":1}',
    (client) => client.requests.slotsComplete('1', '2', { a: 1 }),
  ],
  [
    'GET /global/mobileApps?fields=clientId',
    (client) => client.global.listGlobalAppClientIds({ fields: 'id' }),
  ],
])('%s', async (request, call) => {
  await call(buildClient())
  // Decoding makes `location%5B%5D` readable as `location[]`. A missing body joins as an empty
  // string, and `trim` removes the space it leaves behind.
  expect(
    server.requests.map(({ method, url, body }) =>
      [method, decodeURIComponent(url), body].join(' ').trim(),
    ),
  ).toEqual([request])
})

test('an answer is unwrapped as far as its operation says', async () => {
  // One body serves three operations, so each shows what it picks out: the `announcements` key,
  // the `data` key, or nothing at all.
  server.answer = () => ({ body: { announcements: ['a'], data: ['b'], userId: 'c' } })
  const client = buildClient()
  expect(await client.announcements.listActive({ latitude: 1, longitude: 2 })).toEqual(['a'])
  expect(await client.public.listMobileApps()).toEqual(['b'])
  expect(await client.auth.emailLoginRequest({ email: 'e', organizationId: 'o' })).toBeUndefined()
})

test('an id never leads a call elsewhere', async () => {
  const { requests } = buildClient()
  // The slash and the question mark must be escaped, so that the whole id stays one segment of the
  // path and `/tip` still follows it.
  await requests.getTip('../users?x')
  await requests.getInsights('../users?x')
  expect(server.requests.map(({ url }) => url)).toEqual([
    '/requests/..%2Fusers%3Fx/tip',
    '/requests/..%2Fusers%3Fx/insights',
  ])
  // Escaping leaves `..` as it is, and an empty id would drop out of the path, so both have to be
  // refused.
  await expect(requests.getTip('..')).rejects.toThrow()
  await expect(requests.getInsights('')).rejects.toThrow()
  // Still the two requests from above: the refused ids failed before anything was sent.
  expect(server.requests).toHaveLength(2)
})

test('a refused purchase is sent once and fails with its name', async () => {
  server.answer = () => ({ status: 400, body: { name: 'PaymentMethodError', message: 'Declined' } })
  const option = { name: 'Adult', key: 'adult' }
  const purchase = buildClient().ticketInstance.post({
    riderId: 'r',
    expiryOption: { ...option, type: 'calendar' },
    riderOption: option,
    ticketOption: option,
    paymentMethodId: 'p',
    createdInterface: CreatedInterface.Rider,
  })
  await expect(purchase).rejects.toMatchObject({ name: 'PaymentMethodError', message: 'Declined' })
  // A second request here would mean that the purchase was retried after the 400.
  expect(server.requests).toHaveLength(1)
})

test('a running call can be cancelled', async () => {
  const aborter = new AbortController()
  // Aborting from within the answer ensures that the request has already reached the server when
  // it is cancelled.
  server.answer = () => void aborter.abort()
  const query = { createdInterface: CreatedInterface.Rider } as BookingOptionsQuery
  const call = buildClient().estimates.getBookingOptions(query, aborter.signal)
  // Turns a rejection into a value. Should the call succeed instead, `isHttpClientError` gives
  // false and the expectation fails.
  const failure = await call.catch((error: unknown) => error)
  expect(isHttpClientError(failure) && failure.code).toBe('ERR_CANCELED')
})

test('a photo is uploaded with its options', async () => {
  server.answer = () => ({ body: { url: 'u' } })
  // A data address lets `fetch` in `appendFile` read the contents without a file or a further
  // server.
  const photo = { uri: 'data:image/png;base64,aGVsbG8=', name: 'me.png', type: 'image/png' }
  expect(await buildClient().upload.photo(photo)).toEqual({ url: 'u' })
  const [request] = server.requests
  expect(request?.headers['content-type']).toMatch(/^multipart\/form-data; boundary=/)
  expect(request?.body).toMatch(
    /name="upload"; filename="me.png"\r\nContent-Type: image\/png\r\n\r\nhello\r\n/,
  )
  // The call passes no options, so `resizePhoto` is the default.
  expect(request?.body).toContain('name="options"\r\n\r\n{"resizePhoto":true}\r\n')
})
