import { GenericResource } from '@quillon/http-client-utils/GenericResource'
import type { HttpAgent } from '@quillon/http-client-utils/HttpAgent'
import type { ListQuery } from '@quillon/http-client-utils/listing'

import { operationsOf, type Operations, type Routes } from './routes'
import type { StoredRecord } from '../records/storedRecord'

/** A record, query or body of the operators' consoles, which this package doesn't describe. */
type Fields = Record<string, unknown>

const buildGenerics = (resource: GenericResource) => ({
  get: resource.buildGet<StoredRecord & Fields, Fields>(),
  list: resource.buildList<StoredRecord & Fields, ListQuery & Fields>(),
  post: resource.buildPost<StoredRecord & Fields, Fields>(),
  patch: resource.buildPatch<StoredRecord & Fields, Fields>(),
  del: resource.buildDel<unknown>(),
  delete: resource.buildDel<unknown>(),
})

type Generics = ReturnType<typeof buildGenerics>

/**
 * The base of a resource class: the generic operations that its server offers, and those of its own
 * that a table tells well enough.
 */
export function defineResource<
  const Name extends keyof Generics,
  const Table extends Routes = Record<never, never>,
>(generics: readonly Name[], routes?: Table) {
  class Resource extends GenericResource {
    constructor(resource: string, agent: HttpAgent) {
      super(resource, agent)
      const built = buildGenerics(this)
      for (const name of generics) Object.assign(this, { [name]: built[name] })
    }
  }
  Object.assign(Resource.prototype, operationsOf(routes ?? {}))
  return Resource as new (
    resource: string,
    agent: HttpAgent,
  ) => GenericResource & Pick<Generics, Name> & Operations<Table>
}

/** The same for classes whose operations stand on paths of their own. */
export function defineOperations<const Table extends Routes = Record<never, never>>(
  routes?: Table,
) {
  class AgentResource {
    constructor(readonly agent: HttpAgent) {}
  }
  Object.assign(AgentResource.prototype, operationsOf(routes ?? {}))
  return AgentResource as new (agent: HttpAgent) => AgentResource & Operations<Table>
}

/** A list on a path of its own, with the page or all pages as every list. */
export function listAt(path: string, agent: HttpAgent) {
  return buildGenerics(new GenericResource(path, agent)).list
}
