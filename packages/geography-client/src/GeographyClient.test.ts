/*
 * Runs the client against a local test server that records each request and lets a test choose the
 * answer. The tests check the paths, queries and bodies sent, the multipart upload, and how a 404
 * is treated compared with other failures.
 */
import { setUpTestServer } from '@quillon/http-client-utils/testing/testServer'

import { GeographyClient } from './index'

const server = setUpTestServer()
/**
 * Reads server.host when called, inside a test, and not while the module loads.
 */
const build = () => GeographyClient.build({ host: server.host, token: 'token' })

test('each rule belongs to its geography', async () => {
  const client = build()
  await client.wayFilters('g').post({ operation: 'exists', key: 'highway' })
  await client.wayOverrides('g').list({ isValid: false })
  await client.turnRules('g').delete('r')
  await client.geographies.postRoutingData('g', { avoidTolls: true })
  // join() writes a missing body as nothing, which is why the GET and DELETE lines end in a space.
  expect(server.requests.map(({ method, url, body }) => [method, url, body].join(' '))).toEqual([
    'POST /v1/geographies/g/wayFilters {"operation":"exists","key":"highway"}',
    'GET /v1/geographies/g/wayOverrides?isValid=false ',
    'DELETE /v1/geographies/g/turnRules/r ',
    'POST /v1/geographies/g/routingData {"avoidTolls":true}',
  ])
})

test('a change set travels as a file', async () => {
  await build().geographies.uploadChangeSet(new Blob(['<osmChange/>']))
  const [request] = server.requests
  expect(request?.headers['content-type']).toContain('multipart/form-data; boundary=')
  // [^]* matches line breaks too, which a dot would not; the file's content follows the part
  // headers on later lines.
  expect(request?.body).toMatch(/name="upload"[^]*<osmChange\/>/)
})

test('routing data that is not there is nothing, other failures stay failures', async () => {
  const { geographies, routingData } = build()
  // This answer holds for both calls below: the single lookup turns the 404 into null, the list
  // into an empty page.
  server.answer = () => ({ status: 404, body: { name: 'NotFoundError' } })
  expect(await geographies.getRoutingData('g', '5.27.1')).toBeNull()
  expect(await routingData.list({ geographyIds: ['g'] })).toEqual({
    data: [],
    total: 0,
    limit: 0,
    skip: 0,
  })
  // A 500 must still reject, or an outage would look like a geography without data.
  server.answer = () => ({ status: 500 })
  await expect(geographies.getRoutingData('g', '5.27.1')).rejects.toThrow()
})
