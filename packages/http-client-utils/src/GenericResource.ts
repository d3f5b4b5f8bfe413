import { AllPageFetcher } from './AllPageFetcher'
import type { HttpAgent } from './HttpAgent'
import type { ListQuery, ListResponse } from './listing'
import { pathTo } from './pathTo'

const EMPTY_PAGE_LIMIT = 50

/**
 * A REST resource of a server. A subclass installs the operations that its server offers and adds
 * its own, built on `agent` and `path`:
 *
 *     class TipResource extends GenericResource {
 *       readonly get = this.buildGet<Tip>()
 *
 *       constructor(agent: HttpAgent) {
 *         super('tips', agent)
 *       }
 *     }
 */
export class GenericResource {
  readonly allPageFetcher: AllPageFetcher

  constructor(
    readonly resource: string,
    readonly agent: HttpAgent,
  ) {
    this.allPageFetcher = new AllPageFetcher(agent)
  }

  /** The path of a record or of something below it; every argument becomes one segment. */
  path(...segments: string[]): string {
    return pathTo(this.resource, ...segments)
  }

  buildGet<Row, Params extends object = object>() {
    return async (id: string, params?: Params): Promise<Row> => {
      const { data } = await this.agent.get<Row>(this.path(id), { params })
      return data
    }
  }

  buildList<Row, Params extends ListQuery = ListQuery>() {
    return async (params: Params, fetchAll = false): Promise<ListResponse<Row>> => {
      if (params.ids?.length === 0) {
        const { limit = EMPTY_PAGE_LIMIT, skip = 0 } = params
        return { total: 0, limit, skip, data: [] }
      }
      if (fetchAll) {
        const rows = await this.allPageFetcher.fetch<Row>(this.resource, params)
        return { total: rows.length, limit: rows.length, skip: 0, data: rows }
      }
      const { data } = await this.agent.get<ListResponse<Row>>(this.resource, { params })
      return data
    }
  }

  buildPost<Row, Body = Partial<Row>>() {
    return async (body: Body): Promise<Row> => {
      const { data } = await this.agent.post<Row>(this.resource, body)
      return data
    }
  }

  buildPatch<Row, Body = Partial<Row>>() {
    return async (id: string, body: Body): Promise<Row> => {
      const { data } = await this.agent.patch<Row>(this.path(id), body)
      return data
    }
  }

  buildDel<Result = void>() {
    return async (id: string): Promise<Result> => {
      const { data } = await this.agent.delete<Result>(this.path(id))
      return data
    }
  }

  buildArchive<Row>() {
    return async (id: string): Promise<Row> => {
      const { data } = await this.agent.post<Row>(this.path(id, 'archive'), {})
      return data
    }
  }

  buildUnarchive<Row>() {
    return async (id: string): Promise<Row> => {
      const { data } = await this.agent.post<Row>(this.path(id, 'unarchive'), {})
      return data
    }
  }
}
