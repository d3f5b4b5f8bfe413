import { GtfsClient } from '@quillon/gtfs-client/GtfsClient'

import { ClientBuilderHelper, type ClientConfiguration } from './ClientBuilderHelper'

/** Builds the client of the transit-data service, right before each call. */
export const GtfsClientBuilder = {
  build: (config?: ClientConfiguration, encodeParams = false) =>
    new GtfsClient(ClientBuilderHelper.buildAgent(config, encodeParams)),
}
