import type { Tip } from '@quillon/api-client/records/tip'

import { ApiClientBuilder } from '../clients/ApiClientBuilder'
import type { ClientConfiguration } from '../clients/ClientBuilderHelper'

export const getTipPolicy = (id: string) => ApiClientBuilder.build().tipPolicies.get(id)

export const retrieveTip = (requestId: string) =>
  ApiClientBuilder.build().requests.getTip(requestId)

export const createTip = (requestId: string, tip: Tip, config?: ClientConfiguration) =>
  ApiClientBuilder.build(config).requests.postTip(requestId, tip)
