/*
 * Validates payment methods and the automatic wallet top-up that one may carry. Both build on the
 * shared listing schema, and the top-up schema comes first because the payment method schema
 * embeds it as soon as the module loads.
 */
import { z } from 'zod'

import { PaymentMethodBrand } from '@quillon/domain-logic/payment'
import { IModelJsonValuesSchema } from '@quillon/http-client-utils/listing'

import { CreatedInterface } from './createdInterface'
import { ConnectedAccountType, PaymentFlow, PaymentMethodStatus } from './paymentMethod'
import { riderExportStubSchema } from './userSchemas'

export const walletAutoTopUpResponseSchema = IModelJsonValuesSchema.extend({
  amount: z.number(),
  triggerAmount: z.number(),
  walletId: z.string(),
  userId: z.string(),
  paymentMethodId: z.string().nullable(),
  hasRiderAgreed: z.boolean(),
  createdInterface: z.enum(CreatedInterface),
  creatorId: z.string().nullable(),
})

/**
 * Nullable fields must still be present: null passes, a missing key fails. `last4Digits` is a
 * string so that leading zeros survive, as in `0042`, while `externalData` accepts any value.
 */
export const paymentMethodResponseSchema = IModelJsonValuesSchema.extend({
  status: z.enum(PaymentMethodStatus),
  connectedAccountId: z.string(),
  connectedAccountType: z.enum(ConnectedAccountType),
  paymentMethodTypeId: z.string(),
  default: z.boolean(),
  externalId: z.string(),
  userId: z.string(),
  brand: z.enum(PaymentMethodBrand),
  last4Digits: z.string().nullable(),
  expiryMonth: z.number().nullable(),
  expiryYear: z.number().nullable(),
  supportedPaymentFlows: z.array(z.enum(PaymentFlow)),
  balance: z.number().nullable(),
  externalData: z.any(),
  walletAutoTopUp: walletAutoTopUpResponseSchema.nullable(),
  user: riderExportStubSchema.nullable(),
})
