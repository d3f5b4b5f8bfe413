/*
 * Signs riders in by phone, by email or with a test login. The first two take two calls: one sends
 * a code to the number or address, the other redeems it. All of them end in the same function,
 * which finds or adds the rider and builds the token, and which other ways of signing in can call
 * as well.
 */
import { z } from 'zod'

import type { RiderMeResponse } from '@quillon/api-client/records/rider'
import { CreatedInterface } from '@quillon/api-client/vocabulary/createdInterface'
import { VerificationMethod } from '@quillon/api-client/vocabulary/user'
import { ArchivedUserError, UnauthorizedError } from '@quillon/error-types/accessErrors'
import { BadRequestError } from '@quillon/error-types/requestErrors'

import { openAnswer } from '../core/answer'
import { sendCode, redeemCode } from '../core/codes'
import { buildToken } from '../core/session'
import type { Agency, World } from '../core/World'
import { addRider } from '../worlds/builders/rider'

const organizationId = z.uuid()
const phoneNumber = z.e164()
const email = z.email().toLowerCase()

type Identity = Partial<Pick<RiderMeResponse, 'phoneNumber' | 'email'>>

/**
 * Throws only if the agency prevents new sign-ups and none of its riders has this identity.
 */
function refuseNewcomer(agency: Agency, identity: Identity) {
  if (agency.signIn.preventNewSignups && !agency.riders.where(identity).length) {
    throw new BadRequestError(`${agency.organization.name} has no account for you`)
  }
}

/** The session of the rider with this number or address, who is new if nobody has it yet. */
export function signIn(world: World, agency: Agency, identity: Identity) {
  // Adding a rider is a side effect of the first sign-in, so call this only once the identity is
  // proved.
  const rider = agency.riders.where(identity)[0] ?? addRider(world, agency, identity)
  // Comes before the token is built, so an archived rider gets an error that differs from the one
  // for a wrong code.
  if (rider.status === 'archived') throw new ArchivedUserError('This account is archived')
  return { userId: rider.id, token: buildToken(world, agency, rider) }
}

export const signingIn = [
  openAnswer('POST /auth/rider/phone/request', {
    body: {
      phoneNumber,
      organizationId,
      verificationMethod: z.enum(VerificationMethod).optional(),
      createdInterface: z.enum(CreatedInterface).optional(),
      appHash: z.string().optional(),
    },
    status: 200,
    reply({ world, body }) {
      const agency = world.agency(body.organizationId)
      // Has to come before the code is sent, or a newcomer would get a code for an account that
      // cannot be opened.
      refuseNewcomer(agency, { phoneNumber: body.phoneNumber })
      sendCode(world, agency, body.phoneNumber, body.appHash)
    },
  }),

  openAnswer('POST /auth/rider/phone/verify', {
    body: { phoneNumber, organizationId, code: z.string() },
    reply({ world, body }) {
      const agency = world.agency(body.organizationId)
      // The result is not looked at: a code that is refused must throw here, since the next line
      // signs the rider in.
      redeemCode(world, agency, body.phoneNumber, body.code)
      return signIn(world, agency, { phoneNumber: body.phoneNumber })
    },
  }),

  openAnswer('POST /auth/rider/email/request', {
    body: { email, organizationId },
    status: 200,
    reply({ world, body }) {
      const agency = world.agency(body.organizationId)
      refuseNewcomer(agency, { email: body.email })
      sendCode(world, agency, body.email)
    },
  }),

  openAnswer('POST /auth/rider/email/verify', {
    body: { email, organizationId, code: z.string() },
    reply({ world, body }) {
      const agency = world.agency(body.organizationId)
      redeemCode(world, agency, body.email, body.code)
      return signIn(world, agency, { email: body.email })
    },
  }),

  openAnswer('POST /auth/rider/test/login', {
    body: { username: z.string(), password: z.string().max(1024), organizationId },
    reply({ world, body }) {
      const agency = world.agency(body.organizationId)
      const { testLogin } = agency.signIn
      // An agency without a test login fails the first comparison, as undefined never equals the
      // body's text, so the password of a missing login is not read.
      if (testLogin?.username !== body.username || testLogin.password !== body.password) {
        throw new UnauthorizedError('Wrong user name or password')
      }
      // The address is fixed, so all test logins of an agency share one rider, who is added at the
      // first of them.
      return signIn(world, agency, { email: 'reviewer@example.org' })
    },
  }),
]
