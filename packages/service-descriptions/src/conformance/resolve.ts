import type { ApiDocument, Reference } from '../builders/openapi'

/** The value itself, or what it refers to in the document. */
export function resolve<Value extends object>(
  document: ApiDocument,
  value: Value | Reference,
): Value {
  if (!('$ref' in value)) return value
  const steps = value.$ref.split('/').slice(1)
  return steps.reduce<unknown>(
    (place, step) => (place as Record<string, unknown>)[step],
    document,
  ) as Value
}
