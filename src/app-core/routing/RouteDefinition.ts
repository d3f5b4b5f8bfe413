import type { z } from 'zod'

import { findRouteArea, type RouteArea, type RoutePath } from './routeAreas'

/** A screen's name, its place in the route tree and how its text parameters are read. */
export type RouteDefinition<
  Name extends string = string,
  Schema extends z.ZodType<object> = z.ZodType<object>,
> = {
  readonly name: Name
  readonly path: string
  readonly area?: RouteArea
  /** Absent where the screen takes no parameters. */
  readonly schema?: Schema
  /** Whether a modal also opens for who isn't signed in. */
  readonly isOpenToAll?: boolean
}

type NoParameters = z.ZodObject<Record<never, never>>

export const defineRoute = <
  const Name extends string,
  Schema extends z.ZodType<object> = NoParameters,
>(
  name: Name,
  path: RoutePath,
  schema?: Schema,
  options?: { isOpenToAll: boolean },
): RouteDefinition<Name, Schema> => ({ name, path, area: findRouteArea(path), schema, ...options })
