import type { StopQuery } from '@quillon/api-client/client/stops'
import { ServiceStatus, ServiceType } from '@quillon/api-client/vocabulary/service'
import { OrderDirection } from '@quillon/http-client-utils/OrderDirection'

import { ServiceStore } from '../stores/ServiceStore'

/** Asks for the stops that riders can book from, where a question doesn't say otherwise. */
export const getStopsDefaultParams = <Params extends StopQuery>(params?: Params) => ({
  ...(params as Params),
  serviceType: params?.serviceType ?? [ServiceType.OnDemand],
  serviceStatus: params?.serviceStatus ?? ServiceStatus.Enabled,
  orderBy: params?.orderBy ?? 'code',
  orderDirection: params?.orderDirection ?? OrderDirection.Ascending,
  serviceIds: params?.serviceIds ?? [...ServiceStore.servicesMap.keys()],
  isVisibleToRiderApp: params?.isVisibleToRiderApp ?? true,
  hideGroupRestrictedStops: params?.hideGroupRestrictedStops ?? true,
})
