import type { Parameter } from './openapi'
import { choice, int, list, type Shape, str, toSchema, uuid } from './schemas'

/** A parameter that is written into the address in a way of its own. */
type Written = Omit<Parameter, 'name' | 'in' | 'required'>

/** A star behind a parameter's name says that it is required. */
export type ParameterFields = Readonly<Record<string, Shape | Written>>

/** A list in one value, split by commas. */
export const commas = (shape: Shape) => written(shape, { style: 'form', explode: false })

/** A list in one value, split by "|". */
export const pipes = (shape: Shape) => written(shape, { style: 'pipeDelimited', explode: false })

/** A list whose items each repeat the parameter. */
export const repeated = (shape: Shape) => written(shape, { style: 'form', explode: true })

/** An object whose fields are written as "settings[host]". */
export const deepObject = (shape: Shape) => written(shape, { style: 'deepObject' })

/** A text that may hold reserved characters as they are. */
export const reserved = (shape: Shape, more: { allowEmptyValue?: boolean } = {}) =>
  written(shape, { allowReserved: true, ...more })

function written(shape: Shape, form: Partial<Written>): Written {
  const { description, deprecated, ...schema } = toSchema(shape)
  return { ...(description && { description }), ...(deprecated && { deprecated }), ...form, schema }
}

export function toParameters(where: Parameter['in'], fields: ParameterFields): Parameter[] {
  return Object.entries(fields).map(([key, field]) => ({
    name: key.replace(/\*$/, ''),
    in: where,
    ...(key.endsWith('*') && { required: true }),
    ...(typeof field === 'object' && 'schema' in field ? field : written(field, {})),
  }))
}

/** The parts of a path in its order: uuids, but for those that are known to be something else. */
export function toPathParameters(path: string, known: ParameterFields): Parameter[] {
  const fields = new Map(
    Object.entries(known).map(([key, field]) => [key.replace(/\*$/, ''), field]),
  )
  const names = [...path.matchAll(/{(\w+)}/g)].map(([, name]) => name!)
  // A slip in a name would leave the part a uuid.
  const stranger = [...fields.keys()].find((name) => !names.includes(name))
  if (stranger) throw new Error(`The path ${path} has no part "${stranger}".`)
  return names.flatMap((name) => toParameters('path', { [`${name}*`]: fields.get(name) ?? uuid() }))
}

/** A parameter that operations refer to by name. */
export const sharedParameter = (name: string, field: Shape | Written): Parameter => ({
  ...toParameters('query', { [name]: field })[0]!,
  required: false,
})

/** The parameters by which every service reads its lists. */
export const listParameters = {
  Limit: sharedParameter(
    'limit',
    int({ max: 50, default: 10 }, 'How many records to return, at most 50'),
  ),
  LimitHigh: sharedParameter(
    'limit',
    int({ max: 20000, default: 50 }, 'How many records to return, at most 20000'),
  ),
  Skip: sharedParameter('skip', int({ min: 0, default: 0 }, 'How many records to skip')),
  SkipHigh: sharedParameter(
    'skip',
    int({ min: 0, max: 50000, default: 0 }, 'How many records to skip, at most 50000'),
  ),
  Ids: sharedParameter('ids', commas(list(str(), 'Only the records with these ids'))),
  FromCreatedAt: sharedParameter(
    'fromCreatedAt',
    int('Only records created at or after it, in Unix seconds'),
  ),
  ToCreatedAt: sharedParameter(
    'toCreatedAt',
    int('Only records created at or before it, in Unix seconds'),
  ),
  OrderBy: sharedParameter('orderBy', str('The field to order by')),
  OrderDirection: sharedParameter(
    'orderDirection',
    choice(['DESC', 'ASC'], 'Given together with "orderBy"'),
  ),
  Search: {
    name: 'search',
    in: 'query',
    allowEmptyValue: true,
    allowReserved: true,
    schema: str(),
  },
  View: sharedParameter('view', choice(['ActionNeeded'], 'Applies a ready-made filter')),
} satisfies Record<string, Parameter>

const { Limit, Skip, Ids, FromCreatedAt, ToCreatedAt, OrderBy, OrderDirection } = listParameters

/** What most services define, whether or not their operations use it. */
export const standardParameters = {
  Limit,
  Skip,
  Ids,
  FromCreatedAt,
  ToCreatedAt,
  OrderBy,
  OrderDirection,
}
