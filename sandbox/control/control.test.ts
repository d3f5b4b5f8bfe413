/*
 * Checks the controls that start worlds, move the clock and make sign-in links. The tests act
 * through requests and compare the answers with the world object behind them. `getWorld` has to be
 * called again after a start, since a new world replaces the old one.
 */
import { buildTestClient } from '../testClient'
import { worlds } from '../worlds'

test('a world started afresh forgets what happened, and keeps the ids of its seed', async () => {
  const { ask, getWorld, signIn } = buildTestClient()
  // Holds on to the old world, whose ids and clock are compared with the new one's further down.
  const before = getWorld()
  signIn()
  await ask('PATCH /v1/users/me/rider', { firstName: 'Sam' })
  await ask('POST /sandbox/clock', { advanceSeconds: 86400 })
  await ask('POST /sandbox/faults', { kind: 'error' })

  // An unknown name is refused before anything is started.
  expect((await ask('POST /sandbox/worlds/nowhere')).status).toBe(404)
  await ask('POST /sandbox/worlds/town')
  expect((await ask('GET /sandbox/log')).body).toEqual([])
  // The same session still works because the same seed gave the rider the same id, while the
  // changed first name is back to what it was.
  expect(await ask('GET /v1/users/me/rider')).toMatchObject({
    status: 200,
    body: { firstName: 'Robin', id: before.agencies[0]!.riders.all[0]!.id },
  })
  // The old clock is 86400 seconds ahead and the new one isn't. The 400 seconds of slack are for
  // time that passes during the test.
  expect(before.clock.now() - getWorld().clock.now()).toBeGreaterThan(86000)

  // `Date.parse` gives milliseconds, the sandbox counts in seconds.
  const startTs = Date.parse('2030-06-05T10:00:00Z') / 1000
  await ask('POST /sandbox/worlds/many-trips', { startTs })
  const { now } = (await ask('GET /sandbox/clock')).body
  expect(now - startTs).toBeLessThan(60)
  expect(getWorld().agencies[0]!.requests.all.at(-1)!.createdAt - startTs).toBeLessThan(60)
})

test('who has signed in is known in every world with riders', async () => {
  const { ask, signIn } = buildTestClient()
  signIn()
  for (const name of Object.keys(worlds).filter((each) => each !== 'first-start')) {
    await ask(`POST /sandbox/worlds/${name}`)
    // The name stands beside the status so that a failure tells which world it was.
    expect([name, (await ask('GET /v1/users/me/rider')).status]).toEqual([name, 200])
  }
})

test('the sign-in link wraps a session that works', async () => {
  const { ask, useToken, getWorld } = buildTestClient()
  const { organization } = getWorld().agencies[1]!
  const { body } = await ask(`GET /sandbox/sign-in-link?organizationId=${organization.id}`)
  // The address is wrapped twice: the outer one carries the real link as its `link` parameter,
  // decoded by `get`.
  const link = new URL(new URL(body.url).searchParams.get('link')!)

  expect(link.pathname).toBe('/auth')
  expect(link.searchParams.get('apiHost')).toBe('http://localhost')
  const token = link.searchParams.get('token')!
  // The payload is the middle one of the token's parts, which are separated by dots.
  const payload = JSON.parse(Buffer.from(token.split('.')[1]!, 'base64url').toString())
  expect(payload).toMatchObject({ organizationId: organization.id, expires: expect.any(Number) })
  useToken(token)
  expect((await ask(`GET /v1/organizations/${organization.id}`)).body.name).toBe(organization.name)
})
