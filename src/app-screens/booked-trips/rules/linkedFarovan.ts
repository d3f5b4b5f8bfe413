import type { Request } from '@quillon/api-client/records/request'
import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

import { Constants } from '@/app-core/configuration/Constants'

/** Outside firms whose cars carry some of the rides. */
export const LinkedFarovanProvider = defineEnum(['Lyft', 'Uber'])
export type LinkedFarovanProvider = EnumValue<typeof LinkedFarovanProvider>

/** The firm on whose pages the ride can be followed. */
export function getLinkedFarovanProvider({ externalUrl }: Pick<Request, 'externalUrl'>) {
  const domains = { Lyft: Constants.LYFT_DOMAIN, Uber: Constants.UBER_DOMAIN }
  return Object.values(LinkedFarovanProvider).find((provider) => {
    const domain = domains[provider]
    return domain && externalUrl?.includes(domain)
  })
}
