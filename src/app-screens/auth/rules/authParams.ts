import type { LinkedOrganization } from '@quillon/api-client/records/mobileApp'

import type { RouteParams } from '@/app-core/routing/navigation'

/** The organisation as addresses carry it. What it lacks is left out: it would arrive as a text. */
export const toAuthParams = (organization: LinkedOrganization) =>
  Object.fromEntries(
    Object.entries(organization).filter(([, value]) => value !== null && value !== undefined),
  ) as RouteParams<'Auth'>
