import type { Schema } from '../builders/openapi'
import { mapValues } from '../common/mapValues'

export type JsonSchema = Readonly<Record<string, unknown>>

/** Under this id the validator knows the document's own schemas. */
export const DOCUMENT = 'document'

/**
 * A schema of OpenAPI 3.0 in the words of JSON Schema, and stricter in one way: an object with
 * fields holds no others, so that a misspelt field shows even where the platform may add some.
 * `isPart` says that another schema tells further fields of the same object.
 */
export function toJsonSchema(schema: Schema, isPart = false): JsonSchema {
  const { nullable, ...rest } = withoutNullType(schema)
  const translated = translate(rest, isPart)
  return nullable ? { if: { type: 'null' }, else: translated } : translated
}

function translate(schema: Schema, isPart: boolean): JsonSchema {
  const { $ref, properties, items, additionalProperties, allOf, anyOf, oneOf, ...rest } = schema
  const isWhole = !isPart && !allOf && !anyOf && !oneOf
  const each = (schemas: readonly Schema[], areParts: boolean) =>
    schemas.map((one) => toJsonSchema(one, areParts))

  return {
    ...rest,
    ...($ref && { $ref: DOCUMENT + $ref }),
    ...(properties && {
      properties: mapValues(properties, (field) => toJsonSchema(field)),
      additionalProperties: !isWhole,
    }),
    ...(additionalProperties !== undefined && {
      additionalProperties:
        typeof additionalProperties === 'object'
          ? toJsonSchema(additionalProperties)
          : additionalProperties,
    }),
    ...(items && { items: toJsonSchema(items) }),
    ...(allOf && { allOf: each(allOf, true) }),
    ...(anyOf && { anyOf: each(anyOf, Boolean(properties)) }),
    ...(oneOf && { oneOf: each(oneOf, Boolean(properties)) }),
  }
}

/** "One of X and NullType" says only that X may be null, which X may say of itself as well. */
function withoutNullType(schema: Schema): Schema {
  const alternatives = schema.oneOf ?? schema.anyOf ?? []
  const isNullType = ({ $ref }: Schema) => Boolean($ref?.endsWith('/NullType'))
  const other = alternatives.find((each) => !isNullType(each))
  return alternatives.some(isNullType) ? { ...other, nullable: true } : schema
}
