import { z } from 'zod'

export const IAddressSchema = z.object({
  version: z.number(),
  company: z.string().optional(),
  firstName: z.string().optional(),
  lastName: z.string().optional(),
  address1: z.string(),
  address2: z.string(),
  city: z.string(),
  /** The code of one of the country's zones. */
  province: z.string().optional(),
  zip: z.string(),
  /** The country's code. */
  country: z.string(),
  phone: z.string().optional(),
})
export type IAddress = z.infer<typeof IAddressSchema>
