/*
 * Each test drives a fresh sandbox over real HTTP, since a broken connection or a taken port shows
 * only on a socket. Faults are set through a control path, which they never strike, and the
 * requests that follow run into them.
 */
import { startSandbox, type RunningSandbox } from '../index'

let sandbox: RunningSandbox
beforeEach(async () => (sandbox = await startSandbox({ port: 0 })))
afterEach(() => sandbox.close())

const post = (path: string, body: unknown) =>
  fetch(sandbox.url + path, { method: 'POST', body: JSON.stringify(body) })

const clients = () => fetch(`${sandbox.url}/v1/supportedClients/rider`)

test('a fault strikes as often as it was told, and only where it was told', async () => {
  await post('/sandbox/faults', {
    path: '/v1/supportedClients/*',
    kind: 'error',
    status: 503,
    times: 2,
  })
  // The path `/` has fewer segments than the pattern, so this request uses up neither of the two
  // strikes.
  expect((await fetch(`${sandbox.url}/?unique_key=1`)).status).toBe(204)
  // Each call is awaited before the next: `times` falls from 2 to 1 to 0, the fault is removed,
  // and the third call gets 200.
  const statuses = [await clients(), await clients(), await clients()].map(({ status }) => status)
  expect(statuses).toEqual([503, 503, 200])
})

test('a lost answer has taken effect, once', async () => {
  const { linkedOrganizations } = await (
    await fetch(`${sandbox.url}/v1/global/mobileApps/3f8a5c1e-7b42-4d96-a0c3-5e91d27f6b48`)
  ).json()
  await post('/sandbox/faults', { method: 'POST', kind: 'lost' })
  const request = { email: 'new@example.org', organizationId: linkedOrganizations[0].id }

  // Status and headers do arrive, so `fetch` resolves; reading the text fails, as one byte comes
  // of the 1000 announced.
  await expect(
    post('/v1/auth/rider/email/request', request).then((response) => response.text()),
  ).rejects.toThrow()
  const messages = await (await fetch(`${sandbox.url}/sandbox/messages`)).json()
  expect(messages).toMatchObject([{ to: 'new@example.org' }])
})

test('a hanging answer ends only with the sandbox', async () => {
  await post('/sandbox/faults', { kind: 'hang' })
  // Caught at once, so that the rejection on closing is never unhandled.
  const outcome = clients().catch(() => 'broken off')
  const aWhile = new Promise((resolve) => setTimeout(resolve, 50, 'still waiting'))
  expect(await Promise.race([outcome, aWhile])).toBe('still waiting')

  await sandbox.close()
  expect(await outcome).toBe('broken off')
  // Gives `afterEach` an open sandbox to close.
  sandbox = await startSandbox({ port: 0 })
})

test('a taken port is told by its code', async () => {
  await expect(startSandbox({ port: sandbox.port })).rejects.toMatchObject({ code: 'EADDRINUSE' })
})
