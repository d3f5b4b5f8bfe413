import type { AxiosResponse } from 'axios'

import type { HttpAgent } from '@quillon/http-client-utils/HttpAgent'
import { pathTo } from '@quillon/http-client-utils/pathTo'

/**
 * Operations told by their routes. `assign: 'POST duties/{id}/assign'` gives `assign(id, body)`,
 * which answers the body; a GET takes a query in place of the body. After an arrow stands what it
 * answers instead: `nothing`, the whole HTTP `answer`, or the named field of the body.
 */
export type Routes = Record<string, `${'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE'} ${string}`>

type Ids<Route extends string> = Route extends `${string}{${string}}${infer Rest}`
  ? [id: string, ...Ids<Rest>]
  : []

type Result<Route extends string> = Route extends `${string} -> nothing`
  ? void
  : Route extends `${string} -> answer`
    ? AxiosResponse<unknown>
    : unknown

export type Operations<Table extends Routes> = {
  [Name in keyof Table]: (
    ...args: [...ids: Ids<Table[Name]>, sent?: object]
  ) => Promise<Result<Table[Name]>>
}

/** Methods for the prototype of a class that has an agent. */
export function operationsOf(routes: Routes) {
  return Object.fromEntries(
    Object.entries(routes).map(([name, route]) => [name, operationOf(route)]),
  )
}

function operationOf(route: string) {
  const [method, template = '', , result] = route.split(' ')
  return async function (this: { agent: HttpAgent }, ...args: unknown[]): Promise<unknown> {
    const [resource = '', ...segments] = template
      .split('/')
      .map((segment) => (segment.startsWith('{') ? String(args.shift()) : segment))
    const [sent] = args
    const answer = await this.agent.request({
      method,
      url: pathTo(resource, ...segments),
      ...(method === 'GET' ? { params: sent } : { data: sent }),
    })
    if (result === 'nothing') return undefined
    if (result === 'answer') return answer
    return result ? answer.data[result] : answer.data
  }
}
