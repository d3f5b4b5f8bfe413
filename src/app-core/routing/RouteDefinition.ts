import type { z } from 'zod'

import { findRouteArea, type RouteArea, type RoutePath } from './routeAreas'

type Options = {
  /** Whether a modal also opens for who isn't signed in. */
  readonly isOpenToAll?: boolean
  /**
   * Whether the open screen goes on with other parameters, because it changes them itself or is handed a
   * choice by them. Every other screen begins anew: a link may bring it another ride.
   */
  readonly goesOn?: boolean
}

/** A screen's name, its place in the route tree and how its text parameters are read. */
export type RouteDefinition<
  Name extends string = string,
  Schema extends z.ZodType<object> = z.ZodType<object>,
> = Options & {
  readonly name: Name
  readonly path: string
  readonly area?: RouteArea
  /** Absent where the screen takes no parameters. */
  readonly schema?: Schema
}

type NoParameters = z.ZodObject<Record<never, never>>

/** The router takes these for its own when it opens a screen inside a group, and ends the app. */
type RoutersOwn = 'initial' | 'merge' | 'params' | 'path' | 'pop' | 'screen' | 'state'
type KeysOfAny<Params> = Params extends object ? keyof Params : never
type Free<Schema extends z.ZodType<object>> = [
  Extract<KeysOfAny<z.output<Schema>>, RoutersOwn>,
] extends [never]
  ? unknown
  : never

export const defineRoute = <
  const Name extends string,
  Schema extends z.ZodType<object> = NoParameters,
>(
  name: Name,
  path: RoutePath,
  schema?: Schema & Free<Schema>,
  options?: Options,
): RouteDefinition<Name, Schema> => ({ name, path, area: findRouteArea(path), schema, ...options })
