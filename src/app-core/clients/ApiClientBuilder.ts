import { RiderApiClient } from '@quillon/api-client/client/RiderApiClient'

import { ClientBuilderHelper, type ClientConfiguration } from './ClientBuilderHelper'

export type ApiClient = RiderApiClient

/**
 * Builds the platform's client. Build one right before each call, so that it carries the host, login
 * and language of that moment: `await ApiClientBuilder.build().requests.get(id)`.
 */
export const ApiClientBuilder = {
  build: (config?: ClientConfiguration, encodeParams = false): ApiClient =>
    new RiderApiClient(ClientBuilderHelper.buildAgent(config, encodeParams)),
}
