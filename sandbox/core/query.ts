import { z } from 'zod'

/**
 * The parameters of an address. Lists come in three spellings: `x=a,b`, `x[]=a&x[]=b` and
 * `x=a&x=b`; the first one stays a text here, and `listOf` splits it.
 */
export function readQuery(parameters: URLSearchParams): Record<string, string | string[]> {
  const names = [...new Set(parameters.keys())]
  return Object.fromEntries(
    names.map((name) => {
      const values = parameters.getAll(name)
      const isList = name.endsWith('[]') || values.length > 1
      return [name.replace(/\[\]$/, ''), isList ? values : values[0]!]
    }),
  )
}

export const number = z.coerce.number()
export const latitude = number.pipe(z.number().min(-90).max(90))
export const longitude = number.pipe(z.number().min(-180).max(180))

export const flag = z.stringbool({ truthy: ['true'], falsy: ['false'] })

/** A value that is sent as a text of its own. */
export const json = z.string().transform((text, context): unknown => {
  try {
    return JSON.parse(text)
  } catch {
    context.addIssue('Not JSON')
    return z.NEVER
  }
})

export const listOf = <Item extends z.ZodType>(item: Item) =>
  z.preprocess(
    (value) => (typeof value === 'string' ? value.split(/[,|]/).filter(Boolean) : value),
    z.array(item),
  )

/** How places are asked for: [latitude, longitude], the other way round than in records. */
export const latitudeLongitude = listOf(number).pipe(z.tuple([z.number(), z.number()]))
