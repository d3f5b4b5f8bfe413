/*
 * Drives the real API client against a sandbox that listens on a port of its own. One long test
 * signs a rider in by e-mail and then uses that session for lists, an upload, an error and a
 * cancelled call. Each step builds on what the earlier ones returned, so their order matters.
 * Meanwhile a watch gathers every exchange it is handed, to be judged at the end.
 */
import { RiderApiClient } from '@quillon/api-client/client/RiderApiClient'
import { CreatedInterface } from '@quillon/api-client/vocabulary/createdInterface'

import { ConformanceWatch } from './conformance/ConformanceWatch'
import type { Message } from './core/World'
import { startSandbox, type RunningSandbox } from './index'
import { MOBILE_APP_ID } from './worlds'

const watch = new ConformanceWatch()
const messages: Message[] = []
let sandbox: RunningSandbox
beforeAll(async () => {
  // Port 0 leaves the choice of a free port to the operating system, so the clients take their
  // host from `sandbox.url`.
  sandbox = await startSandbox({
    port: 0,
    // Sent messages land here instead of in a mailbox, which is how the test gets at the sign-in
    // code.
    onMessage: (message) => messages.push(message),
    onExchange: watch.onExchange,
  })
})
afterAll(() => sandbox.close())

test('the client and the sandbox understand each other, from the sign-in on', async () => {
  const stranger = RiderApiClient.build({ host: sandbox.url })
  const { linkedOrganizations } = await stranger.global.getGlobalApp(MOBILE_APP_ID)
  const who = { email: 'robin@example.org', organizationId: linkedOrganizations[0]!.id }
  await stranger.auth.emailLoginRequest(who)
  const { token } = await stranger.auth.emailLoginVerify({ ...who, code: messages[0]!.code! })
  const client = RiderApiClient.build({ host: sandbox.url, token })
  expect(await client.users.getMeRider()).toMatchObject({ email: who.email })

  const { favoriteLocations } = client
  const { total } = await favoriteLocations.list({})
  const location = { type: 'Point' as const, coordinates: [-74.2, 45.36] as [number, number] }
  // Fills up to 23 places whatever the world begins with: if it has 2, this adds 21.
  for (let count = total; count < 23; count++) {
    await favoriteLocations.post({ type: 'other', address: `${count} Main Street`, location })
  }
  const places = await favoriteLocations.list({}, true)
  // The set drops repeated ids, so a place that came twice in another's stead would leave fewer
  // than 23.
  expect(new Set(places.data.map(({ id }) => id)).size).toBe(23)

  const uri = `data:text/plain;base64,${Buffer.from('hello').toString('base64')}`
  expect(await client.upload.file({ uri, name: 'note.txt', type: 'text/plain' })).toMatchObject({
    name: 'note.txt',
    size: 5,
    format: 'text/plain',
  })

  // The id is well formed but belongs to a place, so no vehicle is found under it.
  const id = places.data[0]!.id
  await expect(client.vehicles.get(id)).rejects.toMatchObject({
    name: 'NotFoundError',
    metadata: { id },
    response: { status: 404 },
  })

  const aborter = new AbortController()
  const call = client.organizations.getDisplayZones(
    who.organizationId,
    CreatedInterface.Rider,
    undefined,
    true,
    undefined,
    undefined,
    aborter.signal,
  )
  // The call is aborted before it is awaited, so the answer has had no chance to arrive.
  aborter.abort()
  await expect(call).rejects.toMatchObject({ code: 'ERR_CANCELED' })
  // This stands last so that the exchanges of the steps above are covered.
  watch.expectNoDrift()
})
