import { z } from 'zod'

import { OrderDirectionSchema } from '../listing'

/* What the contracts of the platform's typed services share. */

export const DEFAULT_LIMIT = 10
export const MAX_LIMIT = 500
export const DEFAULT_SKIP = 0
export const MAX_SKIP = 10000

/** A number that travels as text in a query. */
export const queryNumber = () => z.coerce.number<number | string>()

export const baseListQuerySchema = z.object({
  skip: queryNumber().min(0).max(MAX_SKIP).default(DEFAULT_SKIP),
  limit: queryNumber().min(1).max(MAX_LIMIT).default(DEFAULT_LIMIT),
  orderBy: z.string().optional(),
  orderDirection: OrderDirectionSchema.optional(),
  ids: z.array(z.string()).optional(),
})

export const listResponseSchema = <Item extends z.ZodType>(item: Item) =>
  z.object({ data: z.array(item), total: z.number(), skip: z.number(), limit: z.number() })

/** The body of every error answer. */
export const errorSchema = z.object({
  name: z.string(),
  message: z.string().optional(),
  metadata: z.record(z.string(), z.unknown()).optional(),
})

export const idSchema = z.object({ id: z.uuid() })

export const timestampsSchema = z.object({ createdAt: z.number(), updatedAt: z.number() })

export const zBooleanQueryParamSchema = () =>
  z
    .union([z.boolean(), z.enum(['true', 'false'])])
    .transform((value) => value === true || value === 'true')

/** A required list parameter; a query with one item may give it alone. */
export const zArrayParamRequired = <Item extends z.ZodType>(item: Item) =>
  z.union([z.array(item), item.transform((single) => [single])])

export const zArrayParam = <Item extends z.ZodType>(item: Item) =>
  zArrayParamRequired(item).optional()
