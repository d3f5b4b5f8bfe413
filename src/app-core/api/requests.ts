import type { RequestCancellation, RequestQuery } from '@quillon/api-client/client/requests'

import { ApiClientBuilder } from '../clients/ApiClientBuilder'

export const getRequest = (id: string) => ApiClientBuilder.build().requests.get(id)

export const listRequests = (query: RequestQuery) => ApiClientBuilder.build().requests.list(query)

export const getCurrentRoute = (requestId: string) =>
  ApiClientBuilder.build().requests.getCurrentRoute(requestId)

export const getLastVehicleLocation = (requestId: string) =>
  ApiClientBuilder.build().requests.getVehicleLocation(requestId)

export const getRequestInsights = (requestId: string) =>
  ApiClientBuilder.build().requests.getInsights(requestId)

export const cancelRequest = (requestId: string, cancellation: RequestCancellation) =>
  ApiClientBuilder.build().requests.cancel(requestId, cancellation)
