import { z } from 'zod'

import { UnauthorizedError } from '@quillon/error-types/accessErrors'
import { BadRequestError } from '@quillon/error-types/requestErrors'

import { signIn } from './signIn'
import { openAnswer } from '../core/answer'
import { json } from '../core/query'
import { SSO_DOMAIN } from '../outside/identityPage'

const stateSchema = z.strictObject({ mobileAppId: z.uuid(), redirectUri: z.url() })

/**
 * Text that is not JSON or has the wrong shape leaves data undefined, which differs from the app's
 * id too, so one comparison covers every bad state.
 */
function readState(text: string, mobileAppId: string) {
  const { data } = json.pipe(stateSchema).safeParse(text)
  if (data?.mobileAppId !== mobileAppId) throw new BadRequestError('The state is not valid')
  return data
}

/** Signing in through the identity service. */
export const singleSignOn = [
  openAnswer('POST /identity/workos/auth', {
    body: { domain: z.string(), redirectURI: z.url(), state: z.string() },
    reply({ world, origin, body: { domain, redirectURI, state } }) {
      if (domain !== SSO_DOMAIN) throw new BadRequestError(`Nobody signs in at "${domain}"`)
      if (redirectURI !== `${origin}/v1/identity/workos/riderRedirect`) {
        throw new BadRequestError('The redirect address is not registered')
      }
      // Called only for its error; the state goes on unchanged as text.
      readState(state, world.mobileAppId)
      const { port } = new URL(origin)
      const query = new URLSearchParams({ redirectUri: redirectURI, state })
      return { authorizationUrl: `http://localhost:${port}/sandbox/identity?${query}` }
    },
  }),

  openAnswer('GET /identity/workos/riderRedirect', {
    query: { code: z.uuid(), state: z.string() },
    reply({ world, query: { code, state } }) {
      const { redirectUri } = readState(state, world.mobileAppId)
      return Response.redirect(`${redirectUri}?${new URLSearchParams({ code })}`)
    },
  }),

  openAnswer('POST /identity/workos/callback/rider', {
    body: { code: z.string(), organizationId: z.uuid() },
    reply({ world, body }) {
      const agency = world.agency(body.organizationId)
      // The code is deleted before its expiry is checked, so any attempt uses it up, even one that
      // fails. A code that expires at this very second is already too late.
      const identity = world.identityCodes.get(body.code)
      world.identityCodes.delete(body.code)
      if (!identity || identity.expires <= world.clock.now()) {
        throw new UnauthorizedError('The code is wrong or has expired')
      }
      return signIn(world, agency, { email: identity.email })
    },
  }),
]
