import { OrviaClient } from '@quillon/orvia-client/OrviaClient'

import { ClientBuilderHelper, type ClientConfiguration } from './ClientBuilderHelper'

/** Builds the client of the case-management service, right before each call. */
export const OrviaClientBuilder = {
  build: (config?: ClientConfiguration, encodeParams = false) =>
    new OrviaClient(ClientBuilderHelper.buildAgent(config, encodeParams)),
}
