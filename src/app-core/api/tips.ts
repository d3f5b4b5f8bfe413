import type { Tip } from '@quillon/api-client/records/tip'

import { ApiClientBuilder } from '../clients/ApiClientBuilder'

export const getTipPolicy = (id: string) => ApiClientBuilder.build().tipPolicies.get(id)

export const retrieveTip = (requestId: string) =>
  ApiClientBuilder.build().requests.getTip(requestId)

export const createTip = (requestId: string, tip: Tip) =>
  ApiClientBuilder.build().requests.postTip(requestId, tip)
