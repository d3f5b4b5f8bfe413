import { z } from 'zod'

/** The notice that a rider is to be charged. */
export const ChargeRiderNotificationSchema = z.object({
  id: z.string(),
  amount: z.number(),
  userId: z.string(),
  organizationId: z.string(),
})
