import { createHash } from 'node:crypto'

import type { RiderMeResponse } from '@quillon/api-client/records/rider'
import {
  ArchivedUserError,
  InvalidTokenError,
  UnauthorizedError,
} from '@quillon/error-types/accessErrors'

import type { Agency, World } from './World'

const lifetime = 30 * 24 * 3600

type Payload = { organizationId: string; userId: string; expires: number }

/** Not a secret: it only tells the sandbox's own tokens from made-up ones. */
const seal = (payload: string) =>
  createHash('sha256').update(`sandbox.${payload}`).digest('base64url')

/** A token that outlives a restart of the sandbox, as long as its rider does. */
export function buildToken(world: World, agency: Agency, rider: { id: string }) {
  const payload: Payload = {
    organizationId: agency.organization.id,
    userId: rider.id,
    expires: world.clock.now() + lifetime,
  }
  const middle = Buffer.from(JSON.stringify(payload)).toString('base64url')
  return `sandbox.${middle}.${seal(middle)}`
}

/** The rider who asks. `hostname` is where: each region knows only its own organisations. */
export function whoAsks(
  world: World,
  authorization: string | null,
  hostname: string,
): { agency: Agency; rider: RiderMeResponse } {
  const token = /^Bearer (.+)$/.exec(authorization ?? '')?.[1]
  if (!token) throw new UnauthorizedError('A bearer token is needed')

  const [, middle = '', signature] = token.split('.')
  if (signature !== seal(middle)) throw new InvalidTokenError('The token is not valid')
  const payload = JSON.parse(Buffer.from(middle, 'base64url').toString()) as Payload
  if (payload.expires <= world.clock.now()) throw new InvalidTokenError('The token has expired')

  const agency = world.agencies.find(
    ({ organization }) => organization.id === payload.organizationId,
  )
  const rider = agency?.riders.find(payload.userId)
  if (!agency || !rider || !isServedAt(agency, hostname)) {
    throw new InvalidTokenError('The token belongs to another organisation')
  }
  if (rider.status === 'archived') throw new ArchivedUserError('This account is archived')
  return { agency, rider }
}

const isServedAt = ({ region }: Agency, hostname: string) =>
  region ? hostname.startsWith(`${region}.`) : !hostname.includes('.localhost')

/** The address at which the app finds an organisation, given the one that it has asked. */
export function apiHostOf({ region }: Agency, origin: string) {
  if (!region) return origin.replace(/\/\/[^./]+\.localhost/, '//localhost')
  const { protocol, port } = new URL(origin)
  return `${protocol}//${region}.localhost:${port}`
}
