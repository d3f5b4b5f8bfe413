import type { LinkedOrganization } from '@quillon/api-client/records/mobileApp'

import { ApiClientBuilder } from '@/app-core/clients/ApiClientBuilder'
import type { ClientConfiguration } from '@/app-core/clients/ClientBuilderHelper'
import { validateHost } from '@/app-core/clients/hostTrust'
import { busySeconds } from '@/app-core/clients/timeouts'

/** Asks the host of the organisation that the rider is about to enter, as nobody in particular yet. */
export const buildSignInClient = (
  { apiHost }: LinkedOrganization,
  configuration?: ClientConfiguration,
) =>
  ApiClientBuilder.build({
    host: validateHost(apiHost),
    token: undefined,
    timeoutSeconds: busySeconds,
    ...configuration,
  })
