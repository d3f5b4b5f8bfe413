import type { z } from 'zod'

/** A screen's name, its place in the route tree and how its text parameters are read. */
export type RouteDefinition<
  Name extends string = string,
  Schema extends z.ZodType<object> = z.ZodType<object>,
> = {
  readonly name: Name
  readonly path: string
  /** Absent where the screen takes no parameters. */
  readonly schema?: Schema
}

type NoParameters = z.ZodObject<Record<never, never>>

export const defineRoute = <
  const Name extends string,
  Schema extends z.ZodType<object> = NoParameters,
>(
  name: Name,
  path: string,
  schema?: Schema,
): RouteDefinition<Name, Schema> => ({ name, path, schema })
