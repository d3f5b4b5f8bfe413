import type { LinkedOrganization } from '@quillon/api-client/records/mobileApp'

import { ApiClientBuilder } from '@/app-core/clients/ApiClientBuilder'
import type { ClientConfiguration } from '@/app-core/clients/ClientBuilderHelper'
import { validateHost } from '@/app-core/clients/hostTrust'

/** Builds a client for the host of the organisation that the rider signs in to, without a login. */
export const buildSignInClient = (
  { apiHost }: LinkedOrganization,
  configuration?: ClientConfiguration,
) =>
  ApiClientBuilder.build({
    host: validateHost(apiHost),
    token: undefined,
    ...configuration,
  })
