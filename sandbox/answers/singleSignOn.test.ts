/*
 * Walks the whole single sign-on route as a browser and an app would, from the start address to a
 * session.
 */
import { buildTestClient } from '../testClient'

const redirectURI = 'http://localhost/v1/identity/workos/riderRedirect'

test('the identity service sends riders back with a code that signs in once', async () => {
  const { app, ask, useToken, getWorld } = buildTestClient()
  const organizationId = getWorld().agencies[0]!.organization.id
  const state = JSON.stringify({
    mobileAppId: getWorld().mobileAppId,
    redirectUri: 'ferrow://auth',
  })
  const start = (domain: string) =>
    ask('POST /v1/identity/workos/auth', { domain, redirectURI, state })
  expect((await start('elsewhere.example')).status).toBe(400)

  // Puts the path of the form's target in front of the query, so that the request acts as if the
  // rider had already chosen an address on the page.
  const page = (await start('ferrow.example')).body.authorizationUrl.replace('?', '/sign-in?')
  const chosen = await app.request(`${page}&email=robin%40example.org`)
  // The redirects are followed by hand, since the last one leads to the app's own scheme.
  const back = await app.request(chosen.headers.get('Location')!)
  const address = new URL(back.headers.get('Location')!)
  expect(address.href).toMatch(/^ferrow:\/\/auth\?code=/)

  const signIn = () =>
    ask('POST /v1/identity/workos/callback/rider', {
      code: address.searchParams.get('code'),
      organizationId,
    })
  useToken((await signIn()).body.token)
  expect((await ask('GET /v1/users/me/rider')).body.firstName).toBe('Robin')
  // The first exchange has deleted the code.
  expect((await signIn()).status).toBe(401)
})
