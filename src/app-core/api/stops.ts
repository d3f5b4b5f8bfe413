import type { StopQuery } from '@quillon/api-client/client/stops'

import { ApiClientBuilder } from '../clients/ApiClientBuilder'

export const listStops = (query: StopQuery) => ApiClientBuilder.build().stops.list(query)
