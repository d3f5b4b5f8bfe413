import type { z } from 'zod'

export type ContractMethod = 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE'

/** One operation of a service. Path parameters are written as a colon and a name. */
export type ContractRoute = {
  method: ContractMethod
  path: string
  query?: z.ZodType
  body?: z.ZodType
  /** The answer's schema for each status; any other status is a failure. */
  responses: Readonly<Record<number, z.ZodType>>
  summary: string
}

/** A service as a tree of named routes; write it `as const satisfies Contract`. */
export type Contract = { readonly [name: string]: ContractRoute | Contract }

/** A client with one operation per route, reached by the route's names in the tree. */
export type ContractClient<Tree> = {
  [Name in keyof Tree]: Tree[Name] extends ContractRoute
    ? (input: RouteInput<Tree[Name]>) => Promise<RouteAnswer<Tree[Name]>>
    : ContractClient<Tree[Name]>
}

export type RouteInput<Route extends ContractRoute> = Given<'params', PathParams<Route['path']>> &
  (Route extends { query: infer Query extends z.ZodType } ? { query: z.input<Query> } : unknown) &
  (Route extends { body: infer Body extends z.ZodType } ? { body: z.input<Body> } : unknown)

export type RouteAnswer<Route extends ContractRoute> = {
  [Status in keyof Route['responses'] & number]: {
    status: Status
    body: z.output<Route['responses'][Status]>
    headers: Headers
  }
}[keyof Route['responses'] & number]

type Given<Key extends string, Names extends string> = [Names] extends [never]
  ? unknown
  : Record<Key, Record<Names, string>>

type PathParams<Path extends string> = Path extends `${string}:${infer Name}/${infer Rest}`
  ? Name | PathParams<Rest>
  : Path extends `${string}:${infer Name}`
    ? Name
    : never
