import {
  HttpAgentBuilder,
  type HttpAgent,
  type HttpAgentOptions,
} from '@quillon/http-client-utils/HttpAgent'

/** How each member of a client is made. */
export type Members = Record<string, (agent: HttpAgent) => object>

export type ClientOf<Table extends Members> = {
  readonly [Name in keyof Table]: ReturnType<Table[Name]>
}

/** A member whose paths begin with `path`. */
export function at<Resource>(
  path: string,
  ResourceClass: new (path: string, agent: HttpAgent) => Resource,
) {
  return (agent: HttpAgent) => new ResourceClass(path, agent)
}

/**
 * The base of a client class. All members share its agent, and each is made when it is first used:
 * the app builds a client for nearly every call.
 */
export function defineClient<Table extends Members>(members: Table) {
  class LazyClient {
    constructor(readonly agent: HttpAgent) {}

    static build<Client>(this: new (agent: HttpAgent) => Client, options: HttpAgentOptions) {
      return new this(HttpAgentBuilder.build(options))
    }
  }
  for (const [name, make] of Object.entries(members)) {
    Object.defineProperty(LazyClient.prototype, name, {
      enumerable: true,
      get(this: LazyClient) {
        const value = make(this.agent)
        Object.defineProperty(this, name, { value })
        return value
      },
    })
  }
  return LazyClient as unknown as {
    new (agent: HttpAgent): ClientOf<Table>
    build: typeof LazyClient.build
  }
}
