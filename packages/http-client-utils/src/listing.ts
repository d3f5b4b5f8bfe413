import { z } from 'zod'

import { OrderDirection } from './OrderDirection'

export const OrderDirectionSchema = z.enum(OrderDirection)

/** The query that every list accepts; a resource adds its own filters. */
export const IListModelQueryParamValuesSchema = z.object({
  limit: z.number().optional().describe('The maximum number of items to return (page size)'),
  skip: z.number().optional().describe('The number of items to skip (used for pagination)'),
  fromCreatedAt: z.number().optional().describe('Filter by created date, greater than or equal to'),
  toCreatedAt: z.number().optional().describe('Filter by created date, less than or equal to'),
  orderBy: z.string().optional().describe('The field to order by'),
  orderDirection: OrderDirectionSchema.optional().describe('The direction to order by'),
  ids: z.array(z.string()).optional().describe('Filter by a list of ids'),
})
export type ListQuery = z.infer<typeof IListModelQueryParamValuesSchema>

/** The fields that every stored record carries. */
export const IModelJsonValuesSchema = z.object({
  id: z.string().describe('The unique identifier for this object'),
  createdAt: z.number().describe('When this object was created, in Unix seconds'),
  updatedAt: z.number().describe('When this object was last updated, in Unix seconds'),
  deletedAt: z.number().optional().describe('When this object was deleted, in Unix seconds'),
})

/** One page of a list. */
export type ListResponse<Row> = {
  /** How many records match on the server. */
  total: number
  limit: number
  skip: number
  data: Row[]
}
