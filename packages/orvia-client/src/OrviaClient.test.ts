/*
 * Calls methods of the client and compares the requests that reach a test server, as method,
 * address and body, with the expected ones. The table covers single requests; the tests after it
 * cover reading a list over several pages and sending a file.
 */
import { setUpTestServer } from '@quillon/http-client-utils/testing/testServer'

import { OrviaClient } from './OrviaClient'

const server = setUpTestServer()
const buildClient = () => OrviaClient.build({ host: server.host })
/**
 * A request without a body would end in a space, which `trim` removes.
 */
const sent = () =>
  server.requests.map(({ method, url, body }) => [method, url, body].join(' ').trim())

// The expected request is also the test's name. An id such as "a/b" must stay one segment of the
// path, and applying an action sends an empty object where cancelling sends no body.
test.each<[request: string, call: (client: OrviaClient) => Promise<unknown>]>([
  ['GET /v1/orvia/cases/C/tags?limit=5', (c) => c.caseTags.list({ caseId: 'C', limit: 5 })],
  [
    'PATCH /v1/orvia/caseTypes/a%2Fb/tags/1 {"order":"a"}',
    (c) => c.caseTypeTags.patch('1', { order: 'a' }, { caseTypeId: 'a/b' }),
  ],
  ['GET /v1/orvia/caseTypes/T/links', (c) => c.caseTypeObjectLinks.list({ id: 'T' })],
  [
    'POST /v1/orvia/cases/C/summary/actions/1/apply {}',
    (c) => c.cases.applySuggestedAction('C', '1'),
  ],
  ['POST /v1/orvia/appointments/1/cancel', (c) => c.appointments.cancel('1')],
  [
    'POST /v1/orvia/caseTypeTemplates/incident/activate {"name":"n","key":"k"}',
    (c) => c.caseTypeTemplates.activate('incident', { name: 'n', key: 'k' }),
  ],
])('%s', async (request, call) => {
  await call(buildClient())
  expect(sent()).toEqual([request])
})

test('the tags of a case are asked for page by page, even for no ids', async () => {
  // Each answer takes the next page. After the first, 2 of 3 items are there, so the second
  // request skips 2, not the 50 that were asked for; with 3 of 3 the asking ends.
  const pages = [{ data: ['a', 'b'] }, { data: ['c'] }]
  server.answer = () => ({ body: { total: 3, ...pages.shift() } })
  const tags = await buildClient().caseTags.list({ caseId: 'C', ids: [] }, true)
  // The pages come back as one list, whose limit is 3 and no longer the page size. The empty `ids`
  // must not show in the addresses.
  expect(tags).toEqual({ data: ['a', 'b', 'c'], skip: 0, total: 3, limit: 3 })
  expect(sent()).toEqual([
    'GET /v1/orvia/cases/C/tags?limit=50&orderBy=createdAt&orderDirection=ASC&skip=0',
    'GET /v1/orvia/cases/C/tags?limit=50&orderBy=createdAt&orderDirection=ASC&skip=2',
  ])
})

test('cases are imported into their type as one file', async () => {
  expect(await buildClient().cases.import('T', new Blob(['a,b']))).toBeUndefined()
  const [request] = server.requests
  expect(request?.url).toBe('/v1/orvia/caseTypes/T/import')
  expect(request?.headers['content-type']).toMatch(/^multipart\/form-data; boundary=/)
  // `[^]` also matches line breaks, so the pattern can run over the part's headers to the blank
  // line before the content.
  expect(request?.body).toMatch(/name="file"[^]*\r\n\r\na,b\r\n/)
})
