import Ajv, { type Options } from 'ajv'
import addFormats from 'ajv-formats'

import { toDepartures } from './departures'
import { DOCUMENT, type JsonSchema, toJsonSchema } from './jsonSchema'
import type { ApiDocument, Operation, Parameter, Schema } from '../builders/openapi'
import { mapValues } from '../common/mapValues'

/** A test asks little of many schemas: reading them takes longer than the checks themselves. */
const quickToBuild: Options = { validateSchema: false, code: { optimize: false } }

/** Checks values against schemas that may refer to the document's own. */
export function buildValidators(document: ApiDocument) {
  const schemas = mapValues(document.components.schemas, (schema) => toJsonSchema(schema))
  const build = (options: Options) =>
    addFormats(
      new Ajv({ ...quickToBuild, strict: false, allErrors: true, verbose: true, ...options }),
    ).addSchema({ components: { schemas } }, DOCUMENT)
  const ajv = build({})
  // What stands in an address is text: "12" passes for a number there.
  const ajvForText = build({ coerceTypes: true })

  const compiled = new Map<object, ReturnType<Ajv['compile']>>()
  const check = (by: Ajv, key: object, toSchema: () => JsonSchema, value: unknown) => {
    const validate = compiled.get(key) ?? by.compile(toSchema())
    compiled.set(key, validate)
    validate(value)
    return toDepartures(validate.errors)
  }

  return {
    checkValue: (schema: Schema, value: unknown) =>
      check(ajv, schema, () => toJsonSchema(schema), value),

    checkParameters: (
      operation: Operation,
      parameters: readonly Parameter[],
      values: Record<string, unknown>,
    ) => check(ajvForText, operation, () => toObjectSchema(parameters), values),
  }
}

const toObjectSchema = (parameters: readonly Parameter[]): JsonSchema => ({
  type: 'object',
  properties: Object.fromEntries(
    parameters.map(({ name, schema }) => [name, toJsonSchema(schema)]),
  ),
  required: parameters.filter(({ required }) => required).map(({ name }) => name),
  additionalProperties: false,
})
