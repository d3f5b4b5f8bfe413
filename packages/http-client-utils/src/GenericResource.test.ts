/*
 * Tests the operations that `GenericResource` builds, by sending them to a local server and
 * comparing the requests it recorded. A small `StopResource` installs the operations, `serveStops`
 * imitates a paged list, and the last tests cover how ids become path segments.
 */
import { GenericResource, HttpAgentBuilder, pathTo } from './index'
import { setUpTestServer } from './testing/testServer'

type Stop = { id: string }

class StopResource extends GenericResource {
  readonly get = this.buildGet<Stop>()
  readonly list = this.buildList<Stop>()
  readonly post = this.buildPost<Stop>()
  readonly patch = this.buildPatch<Stop>()
  readonly del = this.buildDel()
  readonly archive = this.buildArchive<Stop>()
}

const server = setUpTestServer()
/**
 * A function, so that `server.host` is read when a test runs and not while the file loads. The
 * empty base path makes the urls start at `/stops`.
 */
const buildStops = () =>
  new StopResource('stops', HttpAgentBuilder.build({ host: server.host, basePath: '' }))

/** Answers as the platform does, which has `count` stops. */
function serveStops(count: number, { claimedTotal = count } = {}) {
  // Without a query it serves 10 rows from the start, so a client that forgets `limit` shows up in
  // the number of requests. `claimedTotal` can promise more rows than exist.
  server.answer = ({ url }) => {
    const query = new URL(url, server.host).searchParams
    const skip = Number(query.get('skip') ?? 0)
    const limit = Number(query.get('limit') ?? 10)
    const rows = Array.from({ length: count }, (_, index) => ({ id: String(index) }))
    return { body: { total: claimedTotal, skip, limit, data: rows.slice(skip, skip + limit) } }
  }
}

test('each operation has its request', async () => {
  const stops = buildStops()
  server.answer = () => ({ body: { id: 'a:1' } })
  expect(await stops.get('a:1')).toEqual({ id: 'a:1' })
  await stops.get('1', { language: 'fr' })
  await stops.list({})
  await stops.post({ id: '2' })
  await stops.patch('2', { id: '3' })
  await stops.del('2')
  await stops.archive('2')
  // A request without a body leaves a trailing space in these strings, while archiving sends an
  // empty object.
  expect(server.requests.map(({ method, url, body }) => `${method} ${url} ${body}`)).toEqual([
    'GET /stops/a:1 ',
    'GET /stops/1?language=fr ',
    'GET /stops ',
    'POST /stops {"id":"2"}',
    'PATCH /stops/2 {"id":"3"}',
    'DELETE /stops/2 ',
    'POST /stops/2/archive {}',
  ])
})

test('fetching all walks through the pages in a fixed order', async () => {
  serveStops(123)
  // The `skip` of 40 has no effect: the fetcher sets its own after spreading the caller's query,
  // and so starts at 0.
  const page = await buildStops().list({ skip: 40 }, true)
  expect(page).toMatchObject({ total: 123, limit: 123, skip: 0 })
  expect(page.data.map(({ id }) => id)).toEqual(Array.from({ length: 123 }, (_, i) => String(i)))
  expect(server.requests.map(({ url }) => url)).toEqual([
    '/stops?limit=50&orderBy=createdAt&orderDirection=ASC&skip=0',
    '/stops?limit=50&orderBy=createdAt&orderDirection=ASC&skip=50',
    '/stops?limit=50&orderBy=createdAt&orderDirection=ASC&skip=100',
  ])
})

// A hundred rows end with the second page, as 50 + 50 reaches the total. With 62 of a claimed 99,
// the pages bring 50, 12 and 0 rows, and only the empty third page stops the loop.
test.each([
  { count: 0, claimedTotal: 0, requests: 1 },
  { count: 100, claimedTotal: 100, requests: 2 },
  { count: 62, claimedTotal: 99, requests: 3 },
])('fetching $count of $claimedTotal rows takes $requests requests', async (list) => {
  serveStops(list.count, list)
  expect((await buildStops().list({}, true)).data).toHaveLength(list.count)
  expect(server.requests).toHaveLength(list.requests)
})

// An empty `ids` is answered locally, even when fetching all, because absent values vanish from a
// query and the server would see no filter. The caller's `limit` and `skip` are echoed, with 50
// and 0 as defaults.
test('looking up no ids asks nothing', async () => {
  const stops = buildStops()
  expect(await stops.list({ ids: [] }, true)).toEqual({ limit: 50, skip: 0, total: 0, data: [] })
  expect(await stops.list({ ids: [], limit: 5, skip: 10 })).toMatchObject({ limit: 5, skip: 10 })
  expect(server.requests).toEqual([])
})

// URL parsers read a backslash as a slash, drop tabs and treat `%2e` as a dot. Unencoded, the last
// three ids could therefore climb out of their path.
test.each([
  ['a:b@c;d,e+f=g&h$i', 'a:b@c;d,e+f=g&h$i'],
  ['../../users?x#y', '..%2F..%2Fusers%3Fx%23y'],
  ['%2e%2e', '%252e%252e'],
  ['..\\x', '..%5Cx'],
  ['.\t.', '.%09.'],
])('the id %j stays one segment of the path', (id, segment) => {
  expect(pathTo('requests', id, 'tip')).toBe(`requests/${segment}/tip`)
})

// These can't be rescued by encoding: an empty id would address the list itself, and dots are
// resolved away.
test.each(['', '.', '..'])('the id %j is refused before anything is sent', async (id) => {
  await expect(buildStops().get(id)).rejects.toThrow("can't be part of a path")
  expect(server.requests).toEqual([])
})
