import { RiderAppClient } from '@quillon/rider-app-client/RiderAppClient'

import { ClientBuilderHelper, type ClientConfiguration } from './ClientBuilderHelper'

/** Builds the client of the rider app's own back end, right before each call. */
export const RiderAppClientBuilder = {
  build: (config?: ClientConfiguration, encodeParams = false) =>
    RiderAppClient.build(ClientBuilderHelper.buildAgent(config, encodeParams)),
}
