import { z } from 'zod'

import { Currency } from '@quillon/currency/Currency'

export const priceSchema = z.object({ currency: z.enum(Currency), amount: z.number() })

export const serviceBrandSchema = z.object({
  name: z.string(),
  externalName: z.string().nullable(),
  photoUrl: z.string(),
})

export const estimatedRangeSchema = z.object({
  minTs: z.number(),
  ts: z.number(),
  maxTs: z.number(),
})

/** The service at the end of a trip. */
export const estimateServiceToSchema = z.object({
  serviceId: z.string(),
  serviceBrand: serviceBrandSchema,
})

/** The service at the start of a trip, with its pickup. */
export const estimateServiceFromSchema = estimateServiceToSchema.extend({
  estimatedPickupTime: estimatedRangeSchema,
})
