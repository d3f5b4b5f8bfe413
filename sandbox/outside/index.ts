/*
 * Gathers the routes of the outside services in one list. Signing in takes two of them: the first
 * shows the people to choose from, and the second stores a code for the chosen one and leads the
 * browser back to the app with it.
 */
import { z } from 'zod'

import { botCheckScript } from './botCheck'
import { cardProcessor } from './card-processor'
import { guidePicture } from './guidePictures'
import { identities, identityPage } from './identityPage'
import { openAnswer, type Answer } from '../core/answer'

/**
 * In seconds of the sandbox's clock: a code made at 1000 expires at 1300.
 */
const codeLifetime = 5 * 60

const ofType = (type: string, content: string) =>
  new Response(content, { headers: { 'Content-Type': type } })

/**
 * Shared by both steps, as the page passes these values on in hidden fields.
 */
const authorization = { redirectUri: z.url(), state: z.string() }

/** The outside services that the app sends its riders to, or loads something from. */
export const outsideServices: Answer[] = [
  openAnswer('GET /sandbox/identity', {
    query: authorization,
    reply: ({ query }) => ofType('text/html; charset=utf-8', identityPage(query)),
  }),

  openAnswer('GET /sandbox/identity/sign-in', {
    query: { ...authorization, email: z.enum(identities.map(({ email }) => email)) },
    reply({ world, query: { redirectUri, state, email } }) {
      const code = world.draws.uuid()
      world.identityCodes.set(code, { email, expires: world.clock.now() + codeLifetime })
      return Response.redirect(`${redirectUri}?${new URLSearchParams({ code, state })}`)
    },
  }),

  openAnswer('GET /sandbox/bot-check.js', {
    query: { render: z.string() },
    reply: ({ query }) => ofType('text/javascript', botCheckScript(query.render)),
  }),

  openAnswer('GET /sandbox/guide/:page', {
    // `parseInt` ignores what follows the digits, so "3.svg" gives the third picture.
    reply: ({ params }) => ofType('image/svg+xml', guidePicture(parseInt(params.page, 10))),
  }),
  ...cardProcessor,
]
