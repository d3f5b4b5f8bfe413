import type { Schema } from '../builders/openapi'

/** The named schemas of another document, and all that they refer to. */
export function withReferences(names: readonly string[], library: Record<string, Schema>) {
  const found: Record<string, Schema> = {}
  const add = (name: string) => {
    const schema = library[name]
    if (!schema || found[name]) return
    found[name] = schema
    for (const [, next] of JSON.stringify(schema).matchAll(/#\/components\/schemas\/(\w+)/g)) {
      add(next!)
    }
  }
  names.forEach(add)
  return found
}
