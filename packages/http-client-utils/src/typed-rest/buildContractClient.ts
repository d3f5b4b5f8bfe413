/*
 * Turns a tree of routes into a tree of async functions under the same names. A call fills in the
 * path, adds the query, hands the request to the `api` function of the arguments and checks the
 * status of what comes back. The route's schemas are not run here: callers are held to them by the
 * types alone, and an answer's body is passed on as it came.
 */
import { BadResponseError } from '@quillon/error-types/serverErrors'

import { encodeSegment } from '../pathTo'
import type { Contract, ContractClient, ContractRoute } from './contract'

export type ContractRequest = { path: string; method: string; body?: unknown }

export type ContractAnswer = { status: number; body: unknown; headers: Headers }

export type ContractClientArgs = {
  baseUrl: string
  throwOnUnknownStatus: boolean
  /** Sends a request and gives its answer. */
  api: (request: ContractRequest) => Promise<ContractAnswer>
}

export function buildContractClient<Tree extends Contract>(
  contract: Tree,
  args: ContractClientArgs,
): ContractClient<Tree> {
  const members = Object.entries(contract).map(([name, part]) => [
    name,
    isRoute(part) ? buildOperation(part, args) : buildContractClient(part, args),
  ])
  return Object.fromEntries(members) as ContractClient<Tree>
}

/**
 * Asks for a string and not just for the name, so that a group may have a member called `method`.
 */
const isRoute = (part: ContractRoute | Contract): part is ContractRoute =>
  typeof part.method === 'string'

type Input = {
  params?: Record<string, string>
  query?: Record<string, unknown>
  body?: unknown
}

function buildOperation(route: ContractRoute, args: ContractClientArgs) {
  return async ({ params = {}, query = {}, body }: Input) => {
    // Encoding keeps a value within its segment: with tripId "a/b", "/trips/:tripId/notes" becomes
    // "/trips/a%2Fb/notes".
    const path = route.path.replace(/:(\w+)/g, (_, name: string) =>
      encodeSegment(params[name] ?? ''),
    )
    const answer = await args.api({
      path: args.baseUrl + path + writeQuery(query),
      method: route.method,
      body,
    })
    // The error names the route's pattern, not the path with its values filled in.
    if (args.throwOnUnknownStatus && !(answer.status in route.responses)) {
      throw new BadResponseError({ status: answer.status, path: route.path })
    }
    return answer
  }
}

function writeQuery(query: Record<string, unknown>): string {
  // Without this, an optional parameter given as undefined would travel as the text "undefined".
  const given = Object.entries(query).filter(([, value]) => value !== undefined)
  const text = new URLSearchParams(given.map(([name, value]) => [name, String(value)])).toString()
  // An empty query gives an empty string, so that no lone "?" ends the path.
  return text && `?${text}`
}
