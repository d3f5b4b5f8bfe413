import type { StopQuery } from '@quillon/api-client/client/stops'

import { ApiClientBuilder } from '../clients/ApiClientBuilder'
import { readSeconds } from '../clients/timeouts'

export const listStops = (query: StopQuery) =>
  ApiClientBuilder.build({ timeoutSeconds: readSeconds }).stops.list(query)
