import type { NewRequestRecurrence } from '@quillon/api-client/client/requestRecurrences'
import { OrderDirection } from '@quillon/http-client-utils/OrderDirection'

import { ApiClientBuilder } from '@/app-core/clients/ApiClientBuilder'
import { doOnce } from '@/app-core/clients/doOnce'
import { busySeconds, readSeconds } from '@/app-core/clients/timeouts'

import { isSameSeries } from '../rules/newRecurrence'

const newestFirst = { orderBy: 'createdAt', orderDirection: OrderDirection.Descending, limit: 10 }

/** Repeats a ride on certain days, once. */
export const createRecurrence = (series: NewRequestRecurrence) =>
  doOnce('create a recurring trip', {
    send: () =>
      ApiClientBuilder.build({ timeoutSeconds: busySeconds }).requestRecurrences.post(series),
    async look() {
      const { requestRecurrences } = ApiClientBuilder.build({ timeoutSeconds: readSeconds })
      const { data } = await requestRecurrences.list(newestFirst)
      return data.find((each) => isSameSeries(each, series))
    },
  })
