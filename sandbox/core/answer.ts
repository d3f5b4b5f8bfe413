import { parseBody } from 'hono/utils/body'
import { z } from 'zod'

import type { RiderMeResponse } from '@quillon/api-client/records/rider'
import { ValidationError } from '@quillon/error-types/requestErrors'

import { readQuery } from './query'
import { whoAsks } from './session'
import type { Agency, World } from './World'

/** One request as the server hands it on. */
export type Call = {
  world: World
  request: Request
  /** The path's own parts, such as an id. */
  params: Record<string, string>
}

/** How the sandbox answers one method on one path. */
export type Answer = { method: string; path: string; handle: (call: Call) => Promise<Response> }

type Fields = z.ZodRawShape
type Sent<Shape extends Fields> = z.output<z.ZodObject<Shape>>

type ParameterOf<Path extends string> = Path extends `${string}:${infer Name}/${infer Rest}`
  ? Name | ParameterOf<`/${Rest}`>
  : Path extends `${string}:${infer Name}`
    ? Name
    : never

export type Question<Path extends string, Query extends Fields, Body extends Fields> = {
  world: World
  /** Scheme, host and port by which the caller reached the sandbox. */
  origin: string
  params: Record<ParameterOf<Path>, string>
  query: Sent<Query>
  body: Sent<Body>
}

type Rider = { agency: Agency; rider: RiderMeResponse }

/** Who asks in which world. */
export type Asked = Rider & { world: World }

type Definition<Path extends string, Query extends Fields, Body extends Fields, Who> = {
  /** The parameters that the address may carry. */
  query?: Query
  /** The fields that may be sent; any other is refused. */
  body?: Body
  /** The body comes as a multipart form. */
  isForm?: boolean
  /** 200 unless given, or 204 for a reply without a value. */
  status?: number
  reply: (question: Question<Path, Query, Body> & Who) => unknown
}

type Method = 'GET' | 'POST' | 'PATCH' | 'DELETE'

/** An answer for signed-in riders. The reply's own type says which record it is. */
export function answer<
  Path extends string,
  Query extends Fields = Record<never, never>,
  Body extends Fields = Record<never, never>,
>(route: `${Method} ${Path}`, definition: Definition<Path, Query, Body, Rider>): Answer {
  return build(route, definition, ({ world, request }) =>
    whoAsks(world, request.headers.get('Authorization'), new URL(request.url).hostname),
  )
}

/** An answer for anyone. */
export function openAnswer<
  Path extends string,
  Query extends Fields = Record<never, never>,
  Body extends Fields = Record<never, never>,
>(route: `${Method} ${Path}`, definition: Definition<Path, Query, Body, unknown>): Answer {
  return build(route, definition, () => ({}))
}

function build<Path extends string, Query extends Fields, Body extends Fields, Who>(
  route: `${Method} ${Path}`,
  { query, body, isForm, status, reply }: Definition<Path, Query, Body, Who>,
  identify: (call: Call) => Who,
): Answer {
  const [method, path] = route.split(' ') as [Method, Path]
  const querySchema = z.strictObject(query ?? ({} as Query))
  const bodySchema = z.strictObject(body ?? ({} as Body))

  return {
    method,
    path,
    async handle(call) {
      const who = identify(call)
      const { world, request, params } = call
      const url = new URL(request.url)
      const result = await reply({
        ...who,
        world,
        origin: url.origin,
        params: params as Question<Path, Query, Body>['params'],
        query: check(querySchema, readQuery(url.searchParams)),
        body: check(bodySchema, await (isForm ? readForm(request) : readJson(request))),
      })
      if (result instanceof Response) return result
      if (result === undefined) return new Response(null, { status: status ?? 204 })
      return Response.json(result, { status })
    },
  }
}

function check<Schema extends z.ZodType>(schema: Schema, value: unknown): z.output<Schema> {
  const { data, error } = schema.safeParse(value)
  if (error) throw new ValidationError(z.prettifyError(error), { issues: error.issues })
  return data as z.output<Schema>
}

async function readJson(request: Request): Promise<unknown> {
  const text = await request.text()
  if (!text) return {}
  try {
    return JSON.parse(text)
  } catch {
    throw new ValidationError('The body is not JSON')
  }
}

async function readForm(request: Request): Promise<unknown> {
  try {
    return await parseBody(request)
  } catch {
    throw new ValidationError('The body is not a multipart form')
  }
}
