import type { Parameter } from '../builders/openapi'

/**
 * The values of an address by parameter. Lists come as the clients write them, `x[]=a&x[]=b`, or as
 * the description says: in one value or with the parameter repeated.
 */
export function readQuery(search: URLSearchParams, parameters: readonly Parameter[]) {
  const names = new Set([...search.keys()].map((key) => key.replace(/\[\]$/, '')))
  return Object.fromEntries(
    [...names].map((name) => {
      const parameter = parameters.find((each) => each.name === name)
      const plain = search.getAll(name)
      const isOneValue = parameter?.schema.type === 'array' && parameter.explode === false
      const values = isOneValue ? plain.flatMap((value) => value.split(/[,|]/)) : plain
      const bracketed = search.getAll(`${name}[]`)
      const isList = parameter?.schema.type === 'array' || bracketed.length > 0 || plain.length > 1
      return [name, isList ? [...values, ...bracketed] : values[0]]
    }),
  )
}
