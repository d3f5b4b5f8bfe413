/*
 * Answers GET requests of signed-in riders with one page of a list. Paging fields and the route's
 * own filters form one strict query schema, so an unknown parameter is refused before `rows` runs.
 * What `rows` returns is then narrowed by id and creation time, ordered, counted and cut to the
 * page.
 */
import { z } from 'zod'

import type { RiderMeResponse } from '@quillon/api-client/records/rider'
import { ValidationError } from '@quillon/error-types/requestErrors'

import { answer, type Question } from './answer'
import { listOf, number } from './query'
import type { Agency } from './World'

type Page<Row> = { total: number; limit: number; skip: number; data: Row[] }

/**
 * A limit above `maxLimit` is refused, not lowered. A limit of 0 is allowed and gives the total
 * without records.
 */
const pageFields = (maxLimit: number) => ({
  limit: number.pipe(z.int().min(0).max(maxLimit)).default(10),
  skip: number.pipe(z.int().min(0)).default(0),
  orderBy: z.string().default('createdAt'),
  orderDirection: z.enum(['ASC', 'DESC']).default('ASC'),
  ids: listOf(z.string()).optional(),
  fromCreatedAt: number.optional(),
  toCreatedAt: number.optional(),
})

type PageFields = ReturnType<typeof pageFields>
type PageQuery = z.output<z.ZodObject<PageFields>>

/** A list for signed-in riders, answered page by page. `rows` gives all that pass the filters. */
export function listAnswer<
  Path extends string,
  Row extends { id: string },
  Filters extends z.ZodRawShape = Record<never, never>,
>(
  route: `GET ${Path}`,
  {
    filters,
    maxLimit = 50,
    rows,
  }: {
    filters?: Filters
    maxLimit?: number
    rows: (
      question: Question<Path, Filters, Record<never, never>> & {
        agency: Agency
        rider: RiderMeResponse
      },
    ) => Row[]
  },
) {
  const query = { ...pageFields(maxLimit), ...(filters as Filters) }
  return answer(route, {
    query,
    reply: (question): Page<Row> =>
      pageOf(rows(question as Parameters<typeof rows>[0]), question.query as PageQuery),
  })
}

/** All there is, in one page, as lists that have no pages are answered. */
export const wholeList = <Row>(data: Row[]): Page<Row> => ({
  total: data.length,
  limit: data.length,
  skip: 0,
  data,
})

function pageOf<Row extends { id: string }>(rows: Row[], query: PageQuery): Page<Row> {
  const { limit, skip, orderBy, orderDirection, ids, fromCreatedAt, toCreatedAt } = query
  const field = (row: Row, name: string) => (row as Record<string, unknown>)[name]
  const createdAt = (row: Row) => Number(field(row, 'createdAt'))

  // The comparisons are negated so that a record without `createdAt`, which becomes NaN, passes
  // both bounds. The bounds themselves are included.
  const matching = rows.filter(
    (row) =>
      (!ids || ids.includes(row.id)) &&
      !(createdAt(row) < (fromCreatedAt ?? -Infinity)) &&
      !(createdAt(row) > (toCreatedAt ?? Infinity)),
  )
  // Refused only if no record has the field; where just some lack it, they sort as empty text. An
  // empty result accepts any name.
  if (matching.length && matching.every((row) => field(row, orderBy) === undefined)) {
    throw new ValidationError(`Records can't be ordered by "${orderBy}"`)
  }
  const direction = orderDirection === 'ASC' ? 1 : -1
  // The sort is stable, so equal records keep the order of `rows`, in DESC too.
  const ordered = matching.toSorted(
    (a, b) => direction * compare(field(a, orderBy), field(b, orderBy)),
  )
  // `total` counts before the cut: of 23 records, skip 20 and limit 10 give three, with a total of
  // 23.
  return { total: matching.length, limit, skip, data: ordered.slice(skip, skip + limit) }
}

/**
 * Two numbers compare by size, anything else as text, where "10" comes before "9".
 */
const compare = (a: unknown, b: unknown) =>
  typeof a === 'number' && typeof b === 'number'
    ? a - b
    : String(a ?? '').localeCompare(String(b ?? ''))
