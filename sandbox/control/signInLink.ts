import { NotFoundError } from '@quillon/error-types/NotFoundError'

import { apiHostOf, buildToken } from '../core/session'
import type { World } from '../core/World'

/**
 * A page address that signs the organisation's first rider in without a code. It wraps an address
 * of the older link form, which the app reads from its own page address.
 */
export function buildSignInLink(
  world: World,
  origin: string,
  linkBase: string,
  organizationId?: string,
) {
  const agency = organizationId ? world.agency(organizationId) : world.agencies[0]!
  const [rider] = agency.riders.all
  if (!rider) throw new NotFoundError('rider', {}, 'Nobody has an account in this world yet')

  const session = new URLSearchParams({
    token: buildToken(world, agency, rider),
    apiHost: apiHostOf(agency, origin),
  })
  return `${origin}/?${new URLSearchParams({ link: `${linkBase}/auth?${session}` })}`
}
