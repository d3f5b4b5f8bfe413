import { Hono } from 'hono'
import { cors } from 'hono/cors'

import { ApiError } from '@quillon/error-types/ApiError'
import { NotFoundError } from '@quillon/error-types/NotFoundError'
import { InternalServerError } from '@quillon/error-types/serverErrors'

import type { Answer } from './answer'
import { answerWithFault, type Faults } from './faults'
import type { World } from './World'

/** One request to the platform; `status` is null until it is answered. `at` is in Unix seconds. */
export type LogEntry = { method: string; path: string; status: number | null; at: number }

export type PageHandler = (path: string, query: string) => Response | undefined

/** What the app asked and what it was told, each to be read by whoever listens. */
export type Exchange = { request: Request; response: Response }

type Parts = {
  /** Served under "/v1". */
  platform: readonly Answer[]
  /** Served as they are, and never struck by faults. */
  control: readonly Answer[]
  world: () => World
  faults: Faults
  log: LogEntry[]
  page?: PageHandler
  onExchange?: (exchange: Exchange) => Promise<void>
}

/** The sandbox as one web application. */
export function buildApp({ platform, control, world, faults, log, page, onExchange }: Parts): Hono {
  const app = new Hono()

  app.use(
    cors({
      origin: '*',
      allowMethods: ['GET', 'POST', 'PATCH', 'PUT', 'DELETE'],
      allowHeaders: ['Authorization', 'Accept-Language', 'Content-Type', 'tavro-client-route'],
      maxAge: 600,
    }),
  )
  // Not exposed to pages of other origins: the platform isn't known to do so.
  app.use(async ({ res }, next) => {
    res.headers.set('Date', new Date(world().clock.now() * 1000).toUTCString())
    await next()
  })
  app.onError((error) => failure(error))
  app.notFound(() => failure(new NotFoundError('url')))

  /** Logs a request of the app and answers it, unless a fault strikes. */
  const answered = async (request: Request, answer: () => Promise<Response>) => {
    const { pathname: path } = new URL(request.url)
    const entry: LogEntry = { method: request.method, path, status: null, at: world().clock.now() }
    log.push(entry)
    const fault = faults.take(request.method, path)
    const listened = onExchange && !fault && request.clone()
    const response = await (fault ? answerWithFault(fault, answer) : answer())
    entry.status = response.status
    if (listened) await onExchange({ request: listened, response: response.clone() })
    return response
  }

  const mount = (prefix: string, { method, path, handle }: Answer) => {
    app.on(method, prefix + path, (context) => {
      const { raw: request } = context.req
      // What was sent twice is read twice.
      const answer = () =>
        handle({ world: world(), request: request.clone(), params: context.req.param() }).catch(
          failure,
        )
      return prefix ? answered(request, answer) : answer()
    })
  }
  control.forEach((each) => mount('', each))
  platform.forEach((each) => mount('/v1', each))

  app.all('/v1/*', ({ req }) =>
    answered(req.raw, () => Promise.resolve(failure(new NotFoundError('url')))),
  )
  app.get('*', async (context, next) => {
    const { raw: request, path } = context.req
    // The app asks for the root with this parameter to learn whether it is online.
    if (path === '/' && context.req.query('unique_key')) {
      return answered(request, () => Promise.resolve(new Response(null, { status: 204 })))
    }
    const found = path.startsWith('/sandbox/')
      ? undefined
      : page?.(path, new URL(request.url).search)
    return found ?? next()
  })
  return app
}

/** The platform's form of a failure. */
function failure(error: unknown): Response {
  if (!(error instanceof ApiError)) console.error(error)
  const { name, message, metadata, status } =
    error instanceof ApiError ? error : new InternalServerError(String(error))
  return Response.json({ name, message, metadata }, { status })
}
