import { ClientType } from '@quillon/api-client/vocabulary/user'

import { ApiClientBuilder } from '../clients/ApiClientBuilder'
import { ClientBuilderHelper } from '../clients/ClientBuilderHelper'

/** Tells the oldest version of the app that the platform still works with. */
export const getSupportedClientVersion = () =>
  ApiClientBuilder.build().supportedClients.get(ClientType.Rider)

export const getServer = (mobileAppId: string) =>
  ApiClientBuilder.build().global.getServer(mobileAppId)

export const getApiBasePath = () => `${ClientBuilderHelper.getClientConfiguration().host}/v1`
