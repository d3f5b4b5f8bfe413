/*
 * Plays sign-in by phone against a test client: ask for a code, read it from the sandbox's
 * messages, trade it for a token. Each test builds a client of its own and moves through these
 * steps in order, as a code can be read only after it was asked for.
 */
import { buildTestClient } from '../testClient'

const phoneNumber = '+15145550123'

async function setUp() {
  const client = buildTestClient()
  const organizationId = client.getWorld().agencies[0]!.organization.id
  return {
    ...client,
    request: () => client.ask('POST /v1/auth/rider/phone/request', { phoneNumber, organizationId }),
    verify: (code: string) =>
      client.ask('POST /v1/auth/rider/phone/verify', { phoneNumber, organizationId, code }),
    // Reads the newest message, so it has to be called after the request whose code is wanted.
    lastCode: async () => (await client.ask('GET /sandbox/messages')).body.at(-1).code as string,
  }
}

test('a code signs in once; a wrong one is refused and spoils nothing', async () => {
  const { ask, useToken, request, verify, lastCode } = await setUp()
  await request()
  const code = await lastCode()

  // The wrong code goes first, to show that the right one still works after it.
  expect(await verify('0')).toMatchObject({ status: 401, body: { name: 'UnauthorizedError' } })
  const { body } = await verify(code)
  useToken(body.token)
  expect(await ask('GET /v1/users/me/rider')).toMatchObject({
    status: 200,
    body: { id: body.userId, firstName: 'Robin', phoneNumber },
  })
  // The same code again, now used up.
  expect((await verify(code)).status).toBe(401)
})

test('a code expires, and a second one takes its place', async () => {
  const { ask, request, verify, lastCode } = await setUp()
  await request()
  const first = await lastCode()
  await request()
  // The second request has replaced the first code, though no time has passed.
  expect((await verify(first)).status).toBe(401)

  // Moves the sandbox's clock instead of waiting; after 600 seconds the newest code is refused
  // too.
  await ask('POST /sandbox/clock', { advanceSeconds: 600 })
  expect((await verify(await lastCode())).status).toBe(401)
})

test('a closed account is told apart from a wrong code, also with an old token', async () => {
  const { ask, signIn, request, verify, lastCode } = await setUp()
  signIn()
  await ask('PATCH /v1/users/me/rider', { status: 'archived', archivedInterface: 'riderInterface' })

  const refused = { status: 400, body: { name: 'ArchivedUserError' } }
  expect(await ask('GET /v1/users/me/rider')).toMatchObject(refused)
  // Asking for a code still succeeds here; the refusal comes only once the code is verified.
  await request()
  expect(await verify(await lastCode())).toMatchObject(refused)
})

test('a session reaches neither another organisation nor another region', async () => {
  const { ask, signIn, getWorld } = buildTestClient({ world: 'two-regions' })
  const [town, hills] = getWorld().agencies
  signIn(hills)
  const own = `GET /v1/organizations/${hills!.organization.id}`

  expect((await ask(own, undefined, 'hills.localhost')).status).toBe(200)
  // Without the third argument the request goes to the default host, where this token is not valid
  // at all. On its own host, below, the token is accepted but the other organisation is forbidden.
  expect((await ask(own)).body.name).toBe('InvalidTokenError')
  const other = `GET /v1/organizations/${town!.organization.id}`
  expect((await ask(other, undefined, 'hills.localhost')).status).toBe(403)
})
