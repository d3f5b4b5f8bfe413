import type { Contract } from '@quillon/http-client-utils/typed-rest/contract'

import { reportsTransactionsRouter, reportsTripsRouter } from './reports'
import { riderLocationRouter } from './riderLocation'

/** The rider app's own back end. */
export const contract = {
  rider: { location: riderLocationRouter },
  reports: { trips: reportsTripsRouter, transactions: reportsTransactionsRouter },
} as const satisfies Contract
