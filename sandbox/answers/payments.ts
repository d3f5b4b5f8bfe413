import { z } from 'zod'

import { CreatedInterface } from '@quillon/api-client/vocabulary/createdInterface'
import {
  PaymentMethodStatus,
  PaymentMethodTypeStatus,
} from '@quillon/api-client/vocabulary/paymentMethod'

import { listAnswer } from '../core/list'

export const payments = [
  listAnswer('GET /paymentMethods', {
    filters: { status: z.enum(PaymentMethodStatus).optional() },
    rows: ({ agency, rider, query: { status } }) =>
      agency.paymentMethods.where({ userId: rider.id, status }),
  }),

  listAnswer('GET /paymentMethodTypes', {
    filters: {
      status: z.enum(PaymentMethodTypeStatus).optional(),
      availableToInterface: z.enum(CreatedInterface).optional(),
    },
    rows: ({ agency, query: { status, availableToInterface } }) =>
      agency.paymentMethodTypes.all.filter(
        ({ availableToInterfaces }) =>
          status !== 'archived' &&
          (!availableToInterface || availableToInterfaces.includes(availableToInterface)),
      ),
  }),
]
