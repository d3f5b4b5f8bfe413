import type { Schema } from './openapi'

/** A schema, or the name of one that the document keeps among its own. */
export type Shape = Schema | string

/** A star behind a field's name says that it is required. */
export type Fields = Readonly<Record<string, Shape>>

type Details = {
  nullable?: boolean
  deprecated?: boolean
  /** Only the platform's own clients see it. */
  internal?: boolean
  /** Says of an object with fields that it holds others as well. */
  additionalProperties?: true
  title?: string
  default?: unknown
  pattern?: string
  unique?: boolean
  /** The bounds of a number, of a text's length or of a list's. */
  min?: number
  max?: number
}

/** What more there is to say of a schema. A text describes it. */
type More = readonly (Details | string)[]

export const nullable = true
export const deprecated = true
export const internal = true
export const unique = true

export const str = scalar({ type: 'string' })
export const uuid = scalar({ type: 'string', format: 'uuid' })
/** A calendar day: 2026-03-29. */
export const date = scalar({ type: 'string', format: 'date' })
export const dateTime = scalar({ type: 'string', format: 'date-time' })
export const email = scalar({ type: 'string', format: 'email' })
export const uri = scalar({ type: 'string', format: 'uri' })
export const binary = scalar({ type: 'string', format: 'binary' })
export const num = scalar({ type: 'number' })
export const int = scalar({ type: 'integer' })
export const bool = scalar({ type: 'boolean' })
export const any = scalar({})

/** One of the given values, or of an enumeration's. */
export const choice = (
  values: readonly (string | null)[] | Readonly<Record<string, string>>,
  ...more: More
): Schema => build({ type: 'string', enum: Object.values(values) }, more)

export const list = (items: Shape, ...more: More): Schema =>
  build({ type: 'array', items: toSchema(items) }, more)

/** An object that may hold more than the given fields; without fields, anything. */
export const open = (fields: Fields = {}, ...more: More): Schema =>
  build({ type: 'object', ...toProperties(fields) }, more)

/** An object that holds the given fields and no others. */
export const closed = (fields: Fields, ...more: More): Schema =>
  build({ type: 'object', ...toProperties(fields), additionalProperties: false }, more)

/** An object with keys of any name. */
export const mapOf = (values: Shape, ...more: More): Schema =>
  build({ type: 'object', additionalProperties: toSchema(values) }, more)

export const oneOf = (...shapes: Shape[]): Schema => ({ oneOf: shapes.map(toSchema) })
export const anyOf = (...shapes: Shape[]): Schema => ({ anyOf: shapes.map(toSchema) })
export const allOf = (...shapes: Shape[]): Schema => ({ allOf: shapes.map(toSchema) })

/** Any one of the given sets of fields has to be there. */
export const requiredSets = (...sets: (readonly string[])[]): Pick<Schema, 'oneOf'> => ({
  oneOf: sets.map((required) => ({ required })),
})

/** Another of the document's schemas, with something more to say of it. */
export function ref(name: string, ...more: More): Schema {
  const reference = { $ref: `#/components/schemas/${name}` }
  // Whatever stands beside a "$ref" is ignored.
  return more.length ? build({ allOf: [reference] }, more) : reference
}

export const toSchema = (shape: Shape): Schema => (typeof shape === 'string' ? ref(shape) : shape)

/** The fields with their names freed of the star, and the names that had one. */
export function readFields(fields: Fields) {
  return Object.entries(fields).map(([key, shape]) => ({
    name: key.replace(/\*$/, ''),
    isRequired: key.endsWith('*'),
    schema: toSchema(shape),
  }))
}

/** The same fields with no star: what a partial update may send. */
export const optional = (fields: Fields): Fields =>
  Object.fromEntries(readFields(fields).map(({ name, schema }) => [name, schema]))

/** The same fields, each with a star. */
export const required = (fields: Fields): Fields =>
  Object.fromEntries(readFields(fields).map(({ name, schema }) => [`${name}*`, schema]))

export const without = (fields: Fields, ...names: string[]): Fields =>
  Object.fromEntries(
    Object.entries(fields).filter(([key]) => !names.includes(key.replace(/\*$/, ''))),
  )

function toProperties(fields: Fields): Pick<Schema, 'properties' | 'required'> {
  const properties: Record<string, Schema> = {}
  const required: string[] = []
  for (const { name, isRequired, schema } of readFields(fields)) {
    properties[name] = schema
    if (isRequired) required.push(name)
  }
  return {
    ...(Object.keys(properties).length > 0 && { properties }),
    ...(required.length > 0 && { required }),
  }
}

function scalar(schema: Schema) {
  return (...more: More): Schema => build(schema, more)
}

function build(schema: Schema, more: More): Schema {
  if (more.length === 0) return schema
  const [least, most] = boundsOf(schema)
  const built: Record<string, unknown> = { ...schema }
  for (const each of more) {
    if (typeof each === 'string') {
      built.description = each
      continue
    }
    const { min, max, unique, internal, ...rest } = each
    Object.assign(built, rest)
    if (min !== undefined) built[least] = min
    if (max !== undefined) built[most] = max
    if (unique) built.uniqueItems = true
    if (internal !== undefined) built['x-internal'] = internal
  }
  return built
}

function boundsOf({ type }: Schema): readonly [string, string] {
  if (type === 'string') return ['minLength', 'maxLength']
  if (type === 'array') return ['minItems', 'maxItems']
  return ['minimum', 'maximum']
}
